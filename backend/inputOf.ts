import { type graphql } from '#/api/graphql'

/** An input of the contract, without the nulls that `checkVariables` refuses. */
export type InputOf<Name extends Parameters<typeof graphql.scalar>[0]> = WithoutNull<
  ReturnType<typeof graphql.scalar<Name>>
>

type WithoutNull<Value> = Value extends null
  ? never
  : Value extends object
    ? { [Key in keyof Value]: WithoutNull<Value[Key]> }
    : Value

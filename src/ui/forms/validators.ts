import { isEmptyString } from '../isEmptyString'

/** The verdict on one field. Its message is in the current language, and empty without an error. */
interface Validator {
  hasError: boolean
  errorMessage: string
}

/** The result of checking a form. `hasErrors` stays until the next check, whatever is edited. */
export type Validators<Field extends string> = Record<Field, Validator> & { hasErrors: boolean }

/** What is wrong with a field, if anything. */
export type FieldError = string | false | undefined

/** The check that something was entered. */
export const requiredWith =
  (message: string) =>
  (text: string): FieldError =>
    isEmptyString(text) && message

const getValidValidator = (): Validator => ({ hasError: false, errorMessage: '' })

/** The record for what a check has found in each field. */
export function toValidators<Field extends string>(errors: Record<Field, FieldError>) {
  const entries = Object.entries<FieldError>(errors)
  const verdicts = entries.map(([field, error]) => [
    field,
    error ? { hasError: true, errorMessage: error } : getValidValidator(),
  ])
  const hasErrors = entries.some(([, error]) => error)
  return { ...Object.fromEntries(verdicts), hasErrors } as Validators<Field>
}

/** The record of a form that has not been checked yet. */
export function allValid<Field extends string>(fields: readonly Field[]) {
  const errors = Object.fromEntries(fields.map((field) => [field, undefined]))
  return toValidators(errors as Record<Field, undefined>)
}

/** For a field that has been edited. Gives the same record if the field had no error. */
export function withoutError<Field extends string>(
  validators: Validators<Field>,
  field: NoInfer<Field>,
): Validators<Field> {
  return validators[field].hasError ? { ...validators, [field]: getValidValidator() } : validators
}

/** The properties with which an input shows its verdict. */
export const verdictProps = ({ hasError, errorMessage }: Validator) => ({
  isValid: !hasError,
  errorMessage,
})

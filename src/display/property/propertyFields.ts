import { graphql } from '#/api/graphql'

export const CashbackInfoFields = graphql(`
  fragment CashbackInfoFields on GenericPropertyCashbackInfo {
    longText
    shortText
    cashbackPercentCoefficient
    nivoletCoefficient
  }
`)

/** Who sells a property's rooms: the supplier, or the own inventory. */
export type GenericPropertyType = ReturnType<typeof graphql.scalar<'GenericPropertyType'>>

export type VoyaroPropertyType = ReturnType<typeof graphql.scalar<'VoyaroPropertyType'>>

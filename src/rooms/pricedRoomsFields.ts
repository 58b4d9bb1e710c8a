/*
 * Defines the GraphQL fragments for rooms of the own inventory and for supplier offers, and
 * derives the TypeScript types from them. Small fragments for fees, notes and prices are spread
 * into the larger ones, so a field added to one reaches every selection that spreads it, and the
 * derived types follow. Each fragment lists in its second argument the fragments that its text
 * spreads; the two have to be changed together.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { PriceFields } from '#/display/priceFields'

/**
 * The aliases decide the property names in the result: code reads `feeName`, `feeType` and
 * `feeText`, not the schema's `name`, `type` and `text`.
 */
const BookingFeeFields = graphql(
  `
    fragment BookingFeeFields on BookingFee {
      feeName: name
      feeType: type
      amount {
        ...PriceFields
      }
      feeText: text
      includedInPrice
    }
  `,
  [PriceFields],
)

/** A room of the own inventory with its rates, and what their prices are made of. */
export const PricedRoomFields = graphql(
  `
    fragment PricedRoomFields on PricedPropertyRoom2 {
      roomId
      quantity
      room {
        id
        name
        occupancyMax
        occupancyMin
        occupancyStd
        description
        photos {
          url
        }
      }
      rates {
        rate {
          id
          name
          description
          position
        }
        aurelisRole
        price1Data {
          ...PriceFields
        }
        price2Data {
          ...PriceFields
        }
        price3Data {
          ...PriceFields
        }
        price4Data {
          ...PriceFields
        }
        price5Data {
          ...PriceFields
        }
        price6Data {
          ...PriceFields
        }
        netPrice1Data {
          ...PriceFields
        }
        netPrice2Data {
          ...PriceFields
        }
        netPrice3Data {
          ...PriceFields
        }
        netPrice4Data {
          ...PriceFields
        }
        netPrice5Data {
          ...PriceFields
        }
        netPrice6Data {
          ...PriceFields
        }
        fee1 {
          items {
            ...BookingFeeFields
          }
        }
        fee2 {
          items {
            ...BookingFeeFields
          }
        }
        fee3 {
          items {
            ...BookingFeeFields
          }
        }
        fee4 {
          items {
            ...BookingFeeFields
          }
        }
        fee5 {
          items {
            ...BookingFeeFields
          }
        }
        fee6 {
          items {
            ...BookingFeeFields
          }
        }
        currency
      }
    }
  `,
  [BookingFeeFields, PriceFields],
)

/**
 * Used both for the notes on a whole offer and for those on each of its rooms, which lets one
 * component draw either kind.
 */
const ZantorRateNoteFields = graphql(`
  fragment ZantorRateNoteFields on ZantorRateNote {
    validFrom
    validTo
    noteType
    text {
      text
    }
  }
`)

/**
 * Notes are spread here for the single room; the offer's fragment spreads them once more for its
 * `commonNotes`, and so lists the notes fragment itself too.
 */
export const ZantorRoomFields = graphql(
  `
    fragment ZantorRoomFields on ZantorRoom {
      name
      nativeName
      rateId
      roomType
      images
      occupancyChildren
      occupancyAdults
      description
      notes {
        ...ZantorRateNoteFields
      }
    }
  `,
  [ZantorRateNoteFields],
)

/** An offer of the supplier, whole: as it is chosen, verified and booked. */
export const PricedZantorOfferFields = graphql(
  `
    fragment PricedZantorOfferFields on PricedZantorOffer {
      exchangeRateInEURHint
      price {
        ...PriceFields
      }
      dealPrice {
        ...PriceFields
      }
      dealPriceDifference {
        ...PriceFields
      }
      priceExcludingFees {
        ...PriceFields
      }
      cashbackPrice {
        ...PriceFields
      }
      cashbackPointsDisplay
      mealType
      meshId
      masterRateId
      refundType
      provider
      commonNotes {
        ...ZantorRateNoteFields
      }
      rooms {
        ...ZantorRoomFields
      }
      cancelPolicies {
        fromDate
        fromTime
        toDate
        toTime
        price {
          ...PriceFields
        }
      }
      cancelPoliciesText
      cheapestCancelPolicy
      cheapestCancelPolicyFull
      fees {
        items {
          ...BookingFeeFields
        }
      }
    }
  `,
  [ZantorRoomFields, ZantorRateNoteFields, BookingFeeFields, PriceFields],
)

export type BookingFee = ResultOf<typeof BookingFeeFields>
/**
 * `getPersonsEntries` builds the field names from a number: for 2 persons it reads `price2Data`,
 * `netPrice2Data` and `fee2`. Renaming or aliasing one of these fields in the fragment breaks that
 * lookup.
 */
export type PricedRoom = ResultOf<typeof PricedRoomFields>
/**
 * Taken out of the room's result by index, so it has no fragment of its own and changes with
 * `PricedRoomFields`.
 */
export type PropertyRoom = PricedRoom['room']
export type PricedRate = PricedRoom['rates'][number]
export type PricedZantorOffer = ResultOf<typeof PricedZantorOfferFields>
export type ZantorRoom = ResultOf<typeof ZantorRoomFields>
/**
 * `PropertyNotes` picks only `text` from this type, so dropping that field from the fragment
 * breaks the notes there.
 */
export type ZantorRateNote = ResultOf<typeof ZantorRateNoteFields>

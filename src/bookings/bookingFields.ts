import { graphql } from '#/api/graphql'
import { PriceFields } from '#/display/priceFields'

/** What is shown of a booked property, in the list of bookings as on their own pages. */
export const BookedPropertyFields = graphql(`
  fragment BookedPropertyFields on StaticPropertyData {
    address {
      city
      country
      location {
        longitude
        latitude
      }
      street
      zip
    }
    email
    genericPropertyId
    aurelis
    images
    name
    phone
    propertyType
    stars
    checkinTime
    checkoutTime
    partnership
    bonusesCount
    cashbackInfo {
      longText
      shortText
      cashbackPercentCoefficient
      nivoletCoefficient
    }
  }
`)

/** What a booking costs, and what made it cheaper. */
export const PriceCalculationFields = graphql(
  `
    fragment PriceCalculationFields on BookingPriceCalculation {
      clearingInEURHint
      bookingTotalPrice {
        ...PriceFields
      }
      bookingFinalPrice {
        ...PriceFields
      }
      cashbackPrice {
        ...PriceFields
      }
      cashbackPointsDisplay
      bookingDiscount {
        tessarinPrice {
          ...PriceFields
        }
        cashbackPrice {
          ...PriceFields
        }
        evoucherPrice {
          ...PriceFields
        }
        evoucherOnBehalfOfMarketerPrice {
          ...PriceFields
        }
        nivoletsPrice {
          ...PriceFields
        }
        qzVoucherPrice {
          ...PriceFields
        }
        bookingTotalMinusPjPrice {
          ...PriceFields
        }
        bookingTotalMinusQzVoucherPrice {
          ...PriceFields
        }
        bookingTotalMinusPjAndQzVoucherPrice {
          ...PriceFields
        }
        bookingTotalMinusVjAndQzVoucherPrice {
          ...PriceFields
        }
        nivolets
        qzVoucherCode
        dealClient
      }
    }
  `,
  [PriceFields],
)

/** What a supplier has to say about a booking, or about one of its rooms. */
export const RateNoteFields = graphql(`
  fragment RateNoteFields on ZantorRateNote {
    validFrom
    validTo
    noteType
    text {
      text
    }
  }
`)

import { graphql } from '../api/graphql'
import { PriceFields } from '../display/priceFields'

/** The newest 100 bookings of one status group. */
export const GetUserBookingsQuery = graphql(
  `
    query ($status: UserBookingStatus!) {
      user {
        auth {
          bookings(input: { limit: 100, offset: 0, status: $status }) {
            items {
              arrival
              refundType
              cheapestCancelPolicy
              departure
              cashbackPrice {
                ...PriceFields
              }
              cashbackPointsDisplay
              price {
                ...PriceFields
              }
              bookingNumber
              bookingType
              anfrageStatus
              anfrageUrl
              isPast
              isCancelled
              isCancellable
              depositPercent
              staticPropertyData {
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
              bookingPriceCalculation {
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
              qwFlight {
                status
                headerTexts
                images
                legs {
                  departureAirport
                  arrivalAirport
                  segments {
                    transportType
                  }
                }
              }
            }
            count
          }
          current {
            hasCashbackConnection
          }
        }
      }
    }
  `,
  [PriceFields],
)

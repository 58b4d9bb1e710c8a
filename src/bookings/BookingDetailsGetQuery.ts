import { graphql, type ResultOf } from '#/api/graphql'
import { useKeptTrue } from '#/api/keptTrue'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'
import { BookedPropertyFields, PriceCalculationFields, RateNoteFields } from './bookingFields'

/**
 * One booking with everything that the app shows of it. Its records select no id, so that the
 * whole booking lies under its number in the cache and is stored with it for offline reading.
 */
export const BookingDetailsGetQuery = graphql(
  `
    query ($bookingNumber: String!) {
      user {
        auth {
          booking(bookingNumber: $bookingNumber) {
            exchangeRateInEURHint
            invoiceRequestedAt
            arrival
            arrivalTime
            departure
            cashbackPrice {
              ...PriceFields
            }
            cashbackPointsDisplay
            price {
              ...PriceFields
            }
            priceExcludingFees {
              ...PriceFields
            }
            netPrice {
              ...PriceFields
            }
            bookingNumber
            supplierId
            bookingType
            anfrageStatus
            anfrageUrl
            isPast
            adults
            childAges
            isCancelled
            isCancellable
            cancellationDate
            userComment
            hotelComment
            depositPercent
            depositPrice {
              ...PriceFields
            }
            depositRestPrice {
              ...PriceFields
            }
            isDepositPaid
            isFullyPaid
            depositPaymentDueDate
            fullPaymentDueDate
            fees {
              items {
                feeName: name
                feeType: type
                amount {
                  ...PriceFields
                }
                feeText: text
                includedInPrice
              }
            }
            roomsCount
            rooms {
              quantity
              roomText
              rateText
              nativeRoomName
              price {
                ...PriceFields
              }
              position
              adultsCount
              childrenAges
              zantorNotes {
                ...RateNoteFields
              }
              zantorGuests {
                adults {
                  firstName
                  lastName
                }
                children {
                  firstName
                  lastName
                }
              }
            }
            bonuses {
              minimumNumberOfNights
              highValue
              title
              teaserDescription
              description
              photos(input: { limit: 1, includeOriginalPhotos: true }) {
                items {
                  url
                }
              }
            }
            staticPropertyData {
              ...BookedPropertyFields
            }
            zantorNotes {
              ...RateNoteFields
            }
            refundType
            cancelPoliciesText
            cheapestCancelPolicy
            currentCancellationFee {
              ...PriceFields
            }
            cancellationFee {
              ...PriceFields
            }
            refund {
              ...PriceFields
            }
            refundPJDeal
            refundClearingInEURString
            payableBy
            userDataFinal {
              firstName
              lastName
              gender
              zip
              city
              email
              country {
                name
              }
              street
              phoneNumber
              title
              onBehalfEmail
              onBehalfFirstName
              onBehalfLastName
            }
            bookingPriceCalculation {
              ...PriceCalculationFields
            }
            qwFlight {
              status
              headerTexts
              isRoundTrip
              images
              legs {
                baggage {
                  type_: type
                  quantity
                }
                departureAirport
                arrivalAirport
                startDate
                endDate
                segments {
                  pnr
                  cabinClass
                  departureAirport
                  departureAirportName
                  arrivalAirport
                  arrivalAirportName
                  startDate
                  endDate
                  flightNumber
                  flightNumberLong
                  durationInMinutes
                  transportType
                }
              }
              passengers {
                title
                firstName
                lastName
                telephone
                email
              }
            }
          }
          current {
            hasCashbackConnection
          }
        }
      }
    }
  `,
  [PriceFields, BookedPropertyFields, PriceCalculationFields, RateNoteFields],
)

export type Booking = NonNullable<
  ResultOf<typeof BookingDetailsGetQuery>['user']['auth']['booking']
>

/** On a poor connection nobody waits for what the device has kept. */
export const useBookingDetailsGetQuery = (bookingNumber: string) =>
  useKeptTrue(
    useAppQuery(BookingDetailsGetQuery, { variables: { bookingNumber }, showsCachedData: true }),
  )

import { useNavigation } from '@react-navigation/native'
import { graphql, type ResultOf } from '#/api/graphql'
import { useKeptTrue } from '#/api/keptTrue'
import { useAppQuery } from '#/api/useAppQuery'
import { PriceFields } from '#/display/priceFields'
import { BookedPropertyFields, PriceCalculationFields } from './bookingFields'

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
                ...BookedPropertyFields
              }
              bookingPriceCalculation {
                ...PriceCalculationFields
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
  [PriceFields, BookedPropertyFields, PriceCalculationFields],
)

export type ListedBooking = ResultOf<
  typeof GetUserBookingsQuery
>['user']['auth']['bookings']['items'][number]

/**
 * A list that is already known shows at once, and is replaced when the server has answered. Each visit asks
 * anew.
 */
export function useGetUserBookingsQuery(status: 'UPCOMING' | 'PAST_CANCELLED') {
  const navigation = useNavigation()
  return useKeptTrue(
    useAppQuery(GetUserBookingsQuery, { variables: { status }, showsCachedData: true }),
    (outdate) => navigation.addListener('blur', outdate),
  )
}

import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'
import { RefusedOrder } from '#/api/useOrder'

export const CancelBookingQuery = graphql(`
  mutation CancelBooking($bookingNumber: String!) {
    user {
      auth {
        cancelBooking(bookingNumber: $bookingNumber) {
          status
        }
      }
    }
  }
`)

/** Gives a function that is rejected unless the booking is cancelled: a pending one is not. */
export function useCancelBooking() {
  const [mutate] = useAppMutation(CancelBookingQuery)
  return async (bookingNumber: string) => {
    const data = await mutate({ bookingNumber })
    if (!data) throw new Error('Empty response')
    const { status } = data.user.auth.cancelBooking
    if (!status) throw new Error('Empty status')
    if (status !== 'CANCELLED' && status !== 'ALREADY_CANCELLED') throw new RefusedOrder(status)
    return true
  }
}

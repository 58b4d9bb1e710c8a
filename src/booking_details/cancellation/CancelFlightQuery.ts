import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const CancelFlightQuery = graphql(`
  mutation CancelFlight($input: FendralCancellationRequest!) {
    user {
      auth {
        cancelFendralBookingRequest(input: $input) {
          response {
            success
          }
        }
      }
    }
  }
`)

/** Gives a function that is rejected unless the request has been taken. */
export function useCancelFlight() {
  const [mutate] = useAppMutation(CancelFlightQuery)
  return async (input: { userMessage: string; bookingNumber: string }) => {
    const data = await mutate({ input })
    if (!data) throw new Error('Empty response')
    if (!data.user.auth.cancelFendralBookingRequest.response.success) {
      throw new Error('Response not success')
    }
    return true
  }
}

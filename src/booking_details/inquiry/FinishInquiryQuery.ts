import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const FinishInquiryQuery = graphql(`
  mutation FinishInquiryQuery($bookingNumber: String!, $approve: Boolean!) {
    user {
      auth {
        finishAnfrage(bookingNumber: $bookingNumber, approve: $approve) {
          status
        }
      }
    }
  }
`)

/** Gives a function that tells whether the inquiry now stands as the person has decided. */
export function useFinishInquiry() {
  const [mutate] = useAppMutation(FinishInquiryQuery)
  return async (bookingNumber: string, approve: boolean) => {
    const data = await mutate({ bookingNumber, approve })
    if (!data) throw new Error('Empty response')
    const { status } = data.user.auth.finishAnfrage
    return approve
      ? status === 'APPROVED' || status === 'ALREADY_APPROVED'
      : status === 'REJECTED' || status === 'ALREADY_REJECTED' || status === 'ALREADY_CANCELLED'
  }
}

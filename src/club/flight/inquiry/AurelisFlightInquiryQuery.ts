/*
 * Sends a flight inquiry and turns the server's success flag into a resolved or rejected promise,
 * which is how the form's order learns the outcome.
 */
import { graphql, type VariablesOf } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const AurelisFlightInquiryQuery = graphql(`
  mutation AurelisFlightInquiryQuery(
    $userInquiryData: UserInquiryData!
    $flights: [AurelisFlightInput!]!
  ) {
    user {
      auth {
        aurelisFlightInquiry(userInquiryData: $userInquiryData, flights: $flights) {
          success
        }
      }
    }
  }
`)

/** Gives a function that is rejected unless the club has taken the inquiry. */
export function useAurelisFlightInquiryMutation() {
  const [mutate] = useAppMutation(AurelisFlightInquiryQuery)
  return async (inquiry: VariablesOf<typeof AurelisFlightInquiryQuery>) => {
    const data = await mutate(inquiry)
    // Missing data counts as a refusal just like a null or false flag; without the throw, the
    // guest would be thanked for an inquiry nobody took.
    if (!data?.user.auth.aurelisFlightInquiry.success) throw new Error('send - unknown error')
    return true
  }
}

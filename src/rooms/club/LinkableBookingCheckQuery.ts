import { useApolloClient } from '@apollo/client/react'
import { ask } from '#/api/ask'
import { graphql, type VariablesOf } from '#/api/graphql'
import { reportError } from '#/reporting/reportError'

const LinkableBookingCheckQuery = graphql(`
  query LinkableBookingCheckQuery($bookingNumber: String!, $linkableDate: LocalDate!) {
    user {
      auth {
        validBookingReferenceForQOProperty(
          bookingNumber: $bookingNumber
          linkableDate: $linkableDate
        )
      }
    }
  }
`)

/** Asks whether a number is that of the neighbouring booking. A failed check gives no verdict. */
export function useLinkableBookingCheck() {
  const client = useApolloClient()
  return (variables: VariablesOf<typeof LinkableBookingCheckQuery>) =>
    ask(client, LinkableBookingCheckQuery, variables)
      .then((data) => {
        if (!data) throw new Error('Empty response')
        return data.user.auth.validBookingReferenceForQOProperty
      })
      .catch((error: Error) => {
        reportError(error.message, 'HotelDetailsSearchAurelis - LinkableBookingCheckQuery')
        return undefined
      })
}

import { type ApolloClient } from '@apollo/client'
import { graphql, type ResultOf, type VariablesOf } from '#/api/graphql'
import { askingAnew } from '#/api/useLatestAnswer'
import { toPriceInput } from './bookingInput'

/** Whether the user may book this, and in which ways it can be paid. */
export const UserBookingProcessConditionsQuery = graphql(`
  query UserBookingProcessConditionsQuery($input: UserBookingProcessConditionInput!) {
    user {
      auth {
        userBookingProcessConditions(input: $input) {
          allowedToBook
          validationMessage
          availablePaymentMethods
          showCustomerCareLink
          showRebaticaRegistration
          isDepositPaymentPossible
        }
      }
    }
  }
`)

type Input = VariablesOf<typeof UserBookingProcessConditionsQuery>['input']

export type UserBookingProcessConditionResponse = ResultOf<
  typeof UserBookingProcessConditionsQuery
>['user']['auth']['userBookingProcessConditions']

export type PaymentFlow = UserBookingProcessConditionResponse['availablePaymentMethods'][number]

/** Asks once. Gives nothing for an answer without data, and is rejected when the request fails. */
export async function fetchBookingProcessConditions(
  client: ApolloClient,
  { propertyId, arrivalDate, price }: Input,
) {
  const { data } = await client.query({
    query: UserBookingProcessConditionsQuery,
    variables: { input: { propertyId, arrivalDate, price: toPriceInput(price) } },
    ...askingAnew,
  })
  return data?.user.auth.userBookingProcessConditions
}

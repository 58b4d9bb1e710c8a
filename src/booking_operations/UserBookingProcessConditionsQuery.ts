import { type ApolloClient } from '@apollo/client'
import { ask } from '#/api/ask'
import { graphql, type ResultOf, type VariablesOf } from '#/api/graphql'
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
  const data = await ask(client, UserBookingProcessConditionsQuery, {
    input: { propertyId, arrivalDate, price: toPriceInput(price) },
  })
  return data?.user.auth.userBookingProcessConditions
}

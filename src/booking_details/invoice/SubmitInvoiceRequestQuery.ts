import { graphql, type VariablesOf } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const SubmitInvoiceRequestQuery = graphql(`
  mutation SubmitInvoiceRequest($input: RequestBookingInvoiceInput!) {
    user {
      auth {
        requestBookingInvoice(input: $input) {
          status
        }
      }
    }
  }
`)

export type RequestBookingInvoiceInput = VariablesOf<typeof SubmitInvoiceRequestQuery>['input']

/** Gives a function that is rejected unless an invoice has been requested, now or before. */
export function useSubmitInvoiceRequest() {
  const [mutate] = useAppMutation(SubmitInvoiceRequestQuery)
  return async (input: RequestBookingInvoiceInput) => {
    const data = await mutate({ input })
    if (!data) throw new Error('Empty response')
    const { status } = data.user.auth.requestBookingInvoice
    if (status === 'ERROR') throw new Error('Error status')
    return status
  }
}

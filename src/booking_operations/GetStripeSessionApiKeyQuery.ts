import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

/** The publishable key for the card kit. The app holds none of its own. */
const GetStripeSessionApiKeyQuery = graphql(`
  query StripeSessionApiKey {
    user {
      auth {
        payment {
          stripeApiKey
        }
      }
    }
  }
`)

export const useGetStripeSessionApiKeyQuery = () => useAppQuery(GetStripeSessionApiKeyQuery)

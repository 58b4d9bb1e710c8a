import { graphql } from '#/api/graphql'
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

export const useAurelisFlightInquiryMutation = () => useAppMutation(AurelisFlightInquiryQuery)

import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const DeepLinkCreateQuery = graphql(`
  mutation DeepLinkCreateQuery($input: DeepLinkHotelDetailInput!) {
    deepLinkCreateHotelDetail(input: $input) {
      url
    }
  }
`)

export const useDeepLinkCreate = () => useAppMutation(DeepLinkCreateQuery)

import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const UpdateCurrentUserInfo = graphql(`
  mutation CurrentUserInfo($input: UpsertPrimaryUserAddressInput!) {
    user {
      auth {
        upsertPrimaryUserAddress(input: $input) {
          success
        }
      }
    }
  }
`)

export const useUpdateCurrentUserInfo = () => useAppMutation(UpdateCurrentUserInfo)

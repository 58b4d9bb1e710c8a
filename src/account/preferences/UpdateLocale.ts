import { graphql } from '#/api/graphql'
import { useAppMutation } from '#/api/useAppMutation'

const UpdateLocale = graphql(`
  mutation UpdateLocale($locale: Locale!) {
    user {
      auth {
        setLocale(locale: $locale) {
          success
        }
      }
    }
  }
`)

export const useUpdateLocale = () => useAppMutation(UpdateLocale)

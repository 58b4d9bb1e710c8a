import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const GetBonusesQuery = graphql(`
  query GetBonusesQuery($id: String!) {
    genericProperty(id: $id) {
      id
      voyaroProperty {
        id
        bonuses(input: { limit: null }) {
          items {
            id
            iconName
            minimumNumberOfNights
            highValue
            title
            teaserDescription
            description
            photos(input: { limit: 1, includeOriginalPhotos: true }) {
              items {
                url
              }
            }
          }
        }
      }
    }
  }
`)

export const useGetBonusesQuery = (id: string) =>
  useAppQuery(GetBonusesQuery, { variables: { id } })

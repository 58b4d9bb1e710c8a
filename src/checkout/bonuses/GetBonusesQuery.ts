import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { PropertyBonusFields } from '#/display/bonuses/bonusFields'

const GetBonusesQuery = graphql(
  `
    query GetBonusesQuery($id: String!) {
      genericProperty(id: $id) {
        id
        voyaroProperty {
          id
          bonuses(input: { limit: null }) {
            items {
              ...PropertyBonusFields
            }
          }
        }
      }
    }
  `,
  [PropertyBonusFields],
)

export const useGetBonusesQuery = (id: string) =>
  useAppQuery(GetBonusesQuery, { variables: { id } })

import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const StaticContentQuery = graphql(`
  query GraphqlGetStaticContentPages($name: String!) {
    staticPage(input: { name: $name }) {
      locale
      template
      html
      name
    }
  }
`)

/** A document that the backend keeps by name. */
export const useStaticContentQuery = (name: string) =>
  useAppQuery(StaticContentQuery, { variables: { name }, showsCachedData: true })

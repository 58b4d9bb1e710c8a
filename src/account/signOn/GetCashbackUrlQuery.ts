import { graphql } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

const GetCashbackUrlQuery = graphql(`
  query Configuration {
    configuration {
      ssoCashbackUrl
    }
  }
`)

export const useGetCashbackUrlQuery = () => useAppQuery(GetCashbackUrlQuery)

/*
 * Asks a backend within the process for one night in Rome for two adults, and stretches its answer
 * to as many hotels as are wanted.
 */
import { print } from 'graphql'
import { SearchResultsQuery } from '#/results/SearchResultsQuery'
import { createBackend } from '../backend/schema'
import { dayOf, isoDate } from '../backend/world/days'
import { findCity } from '../backend/world/places/cities'

const tomorrow = dayOf(new Date()) + 1

export const searchInRome = {
  from: isoDate(tomorrow),
  to: isoDate(tomorrow + 1),
  rooms: [{ adultsCount: 2, childrenAges: [] }],
  cityIds: [findCity('Rome').id],
  propertyIds: [],
}

/** The text of an answer with Rome's hotels, over and over. */
export async function answerWithResults(count: number) {
  const query = print(SearchResultsQuery)
  const answer = JSON.parse(
    JSON.stringify(await createBackend().execute({ query, variables: searchInRome })),
  )
  const found = answer.data.searchBookableProperties
  const results: { property: object }[] = found.pricedProperties
  found.pricedProperties = Array.from({ length: count }, (_, index) => {
    // Wraps round: with 3 hotels found, index 4 copies the second one as ZT:4. Ids stay distinct,
    // and the search must find at least one hotel.
    const result = results[index % results.length]!
    return { ...result, property: { ...result.property, id: `ZT:${index}` } }
  })
  return JSON.stringify(answer)
}

import { type ApolloClient } from '@apollo/client'
import { ask } from '#/api/ask'
import { DecodeError } from '#/api/decode/prepareDecoder'
import { type Coordinates, type SearchLocation } from '#/display/searchLocation'
import { GraphqlSuggestionsPlaceDetail } from './GraphqlSuggestionsPlaceDetail'

/** Adds to a place of Google its point, its part of the map or its country. */
export async function locatePlace(
  client: ApolloClient,
  row: SearchLocation,
  sessionId: string,
): Promise<SearchLocation> {
  const variables = { placeId: row.id!, sessionId }
  const data = await ask(client, GraphqlSuggestionsPlaceDetail, variables).catch(
    (error: unknown) => {
      if (error instanceof DecodeError) throw new Error('PlaceDetailQuery - response exception')
      throw error
    },
  )
  if (!data) throw new Error('PlaceDetailQuery - empty response')

  const { place } = data.autocompleteSuggestionsPlaceDetail
  if (!place) throw new Error('PlaceDetailQuery - empty place')
  switch (place.__typename) {
    case 'AutocompleteDetailPoi':
      return { ...row, poi: point(place.coordinates) }
    case 'AutocompleteDetailCountry':
      return { ...row, countryCode: place.countryCode }
    case 'AutocompleteDetailViewport':
      return {
        ...row,
        viewport: { northeast: point(place.northeast), southwest: point(place.southwest) },
      }
  }
}

/** Without the name of its type: the point goes back to the backend as an input. */
const point = ({ lat, lng }: Coordinates): Coordinates => ({ lat, lng })

import { type ApolloClient } from '@apollo/client'
import { NoDataError } from '#/api/decode/decodeAnswers'
import { DecodeError } from '#/api/decode/prepareDecoder'
import { type Coordinates, type SearchLocation } from '#/display/searchLocation'
import { GraphqlSuggestionsPlaceDetail } from './GraphqlSuggestionsPlaceDetail'

/** Adds to a place of Google its point, its part of the map or its country. */
export async function locatePlace(
  client: ApolloClient,
  row: SearchLocation,
  sessionId: string,
): Promise<SearchLocation> {
  const { data } = await client
    .query({
      query: GraphqlSuggestionsPlaceDetail,
      variables: { placeId: row.id!, sessionId },
      fetchPolicy: 'no-cache',
    })
    .catch((error: unknown) => {
      if (error instanceof NoDataError) throw new Error('PlaceDetailQuery - empty response')
      if (error instanceof DecodeError) throw new Error('PlaceDetailQuery - response exception')
      throw error
    })

  const place = data?.autocompleteSuggestionsPlaceDetail.place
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

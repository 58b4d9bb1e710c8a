import { neverCached } from '#/api/client/neverCached'
import { graphql, type ResultOf, type VariablesOf } from '#/api/graphql'
import { PriceFields } from '#/display/priceFields'
import { priceOf } from './filterProperties'

export const SearchResultsQuery = graphql(
  `
    query SearchResultsQuery(
      $from: String!
      $to: String!
      $rooms: [RoomInput!]!
      $cityIds: [Long!]
      $includePropertyId: String
      $propertyIds: [String!]!
      $geo: GeoDistance
      $viewport: ViewportInput
      $countryCode: String
      $dealId: Long
      $multiPolygon: String
      $placeProvider: String
      $mealType: String
    ) {
      searchBookableProperties(
        input: {
          arrival: $from
          departure: $to
          rooms: $rooms
          cityIds: $cityIds
          includePropertyId: $includePropertyId
          advancedFilter: { propertyIds: $propertyIds }
          geo: $geo
          viewport: $viewport
          countryCode: $countryCode
          dealId: $dealId
          multiPolygon: $multiPolygon
          placeProvider: $placeProvider
          mealType: $mealType
        }
      ) {
        pricedProperties {
          requestId
          defaultOrder
          cheapestRates {
            pricePerStay {
              ...PriceFields
            }
            dealPricePerStay {
              ...PriceFields
            }
            dealPriceDifferencePerStay {
              ...PriceFields
            }
            pricePerStayExchanged: pricePerStay {
              exchangedValue
            }
            dealPricePerStayExchanged: dealPricePerStay {
              exchangedValue
            }
            cheapestCancelPolicy
            mealType
            refundType
            refundTypeUnknown
          }
          property {
            id
            name
            address {
              city
              country
              location {
                longitude
                latitude
              }
            }
            images(input: { limit: 5 }) {
              items {
                src
              }
            }
            amenities {
              basic {
                name
                iconName
              }
            }
            stars
            propertyType
            reviewsCount
            reviewScore
            reviewScoreDescription
            dealTypes {
              type_: type
              dealPercent
              dealValue
              client
            }
            voyaroProperty {
              id
              bonusesCount
              partnership
            }
          }
        }
      }
    }
  `,
  [PriceFields],
)
neverCached(SearchResultsQuery)

export type SearchVariables = VariablesOf<typeof SearchResultsQuery>

type Answer = ResultOf<typeof SearchResultsQuery>

export type PricedGenericProperty = NonNullable<
  Answer['searchBookableProperties']['pricedProperties'][number]
>

export type Results = readonly PricedGenericProperty[]

/**
 * The highest rank first; equals keep their order. The server's empty entries are no results, and a hotel
 * that comes twice is one, at its lower price.
 */
export function getResults({ searchBookableProperties }: Answer): Results {
  const results = new Map<string, PricedGenericProperty>()
  for (const result of searchBookableProperties.pricedProperties) {
    if (!result) continue
    const { id } = result.property
    const twin = results.get(id)
    if (!twin || isCheaper(result, twin)) results.set(id, result)
  }
  return [...results.values()].sort((one, other) => other.defaultOrder - one.defaultOrder)
}

/** One without a price is sold out. */
const isCheaper = (one: PricedGenericProperty, other: PricedGenericProperty) =>
  (priceOf(one) ?? Infinity) < (priceOf(other) ?? Infinity)

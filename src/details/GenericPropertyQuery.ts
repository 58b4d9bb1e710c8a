/*
 * Asks for one property by its id and derives the types of the answer from the query itself. The
 * query text names the fields, the two types are read off its result, and the hook runs it for a
 * given id. A field added to or taken from the text therefore changes the types with it, and code
 * that reads a removed field no longer compiles.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { PropertyBonusFields } from '#/display/bonuses/bonusFields'
import { PriceFields } from '#/display/priceFields'
import { CashbackInfoFields } from '#/display/property/propertyFields'

/**
 * The list after the text holds the fragments that the text spreads with `...`, so a new spread
 * needs its entry there too. `type_` under `dealTypes` is an alias for the field `type`.
 */
const GenericPropertyQuery = graphql(
  `
    query GenericPropertyQuery($id: String!) {
      genericProperty(id: $id) {
        id
        name
        address {
          street
          city
          country
          location {
            longitude
            latitude
          }
        }
        amenities {
          basic {
            name
            iconName
          }
        }
        images(input: { limit: null }) {
          items {
            src
          }
        }
        texts {
          raw {
            paragraphs {
              text
            }
          }
        }
        stars
        description
        propertyType
        reviewScore
        reviewScoreDescription
        reviewsCount
        aurelis
        isCheckoutEnabled
        wholePropertyMarketingPrice {
          price {
            ...PriceFields
          }
          mode
        }
        cashbackInfo {
          ...CashbackInfoFields
        }
        dealTypes {
          type_: type
          dealPercent
          dealValue
          client
        }
        voyaroPropertyType
        voyaroProperty {
          id
          amenitiesBest {
            name
            iconName
          }
          accommodationTypes {
            name
          }
          additionalLocationInfo
          amenitiesTypes {
            id
            name
            iconName
            amenities {
              id
              name
              iconName
            }
          }
          boniMode
          bonuses(input: { limit: null }) {
            items {
              ...PropertyBonusFields
            }
          }
          bonusesCount
          checkinTime
          checkoutTime
          childAgeGroup {
            type_
            value
            ageFrom
            ageTo
          }
          city {
            regionPolitical {
              id
              name
            }
          }
          customizedHotelDescription
          negotiationFallback
          partnership
          rooms {
            id
            name
            occupancyMax
            occupancyMin
            occupancyStd
            description
            photos {
              url
            }
          }
          zip
        }
      }
    }
  `,
  [CashbackInfoFields, PropertyBonusFields, PriceFields],
)

/**
 * The null that stands for a property not found is taken out here, so code must check the answer
 * for null before it can pass it on under this type.
 */
export type GenericProperty = NonNullable<ResultOf<typeof GenericPropertyQuery>['genericProperty']>

/** What only properties of the own inventory have. */
export type VoyaroProperty = NonNullable<GenericProperty['voyaroProperty']>

/**
 * With `no-cache` the answer is neither read from the cache nor written to it, so a page that is
 * opened anew asks the network again.
 */
export const useGenericPropertyQuery = (id: string) =>
  useAppQuery(GenericPropertyQuery, { variables: { id }, fetchPolicy: 'no-cache' })

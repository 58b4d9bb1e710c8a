/*
 * Asks in one request for the property and for the conditions under which the customer can book
 * it. The arrival date and the price are part of the input, so the conditions belong to one
 * particular stay, and the property id is sent twice, once for each half of the query. The types
 * of the property and the customer are derived from the query itself, so the gate, the form and
 * the snapshot follow any change of its fields.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'
import { type PriceInput, toPriceInput } from '#/booking_operations/bookingInput'
import { PropertyBonusFields } from '#/display/bonuses/bonusFields'
import { PriceFields } from '#/display/priceFields'
import { CashbackInfoFields } from '#/display/property/propertyFields'

/** The property, and on which conditions this user may book it. */
export const GetGenericPropertyQuery = graphql(
  `
    query GetGenericPropertyQuery($id: String!, $input: UserBookingProcessConditionInput!) {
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
        images(input: { limit: 5 }) {
          items {
            src
          }
        }
        stars
        propertyType
        aurelis
        aurelisMaxPersonsPerProperty
        reviewScore
        reviewScoreDescription
        cashbackInfo {
          ...CashbackInfoFields
        }
        dealTypes {
          type_: type
          dealPercent
          dealValue
          client
        }
        voyaroProperty {
          id
          name
          checkinTime
          checkoutTime
          stars
          bonuses(input: { limit: null }) {
            items {
              ...PropertyBonusFields
            }
          }
          bonusesCount
          photos(props: { limit: 5 }) {
            id
            position
            file {
              url
            }
          }
          city {
            name
            regionPolitical {
              name
            }
            country {
              name
            }
          }
          partnership
          accommodationTypes {
            name
          }
        }
      }
      user {
        auth {
          userCashbackStatus {
            isCashbackUser
            directCashbacknfo {
              cashbackTotalPoints
              eVoucherPrice {
                ...PriceFields
              }
            }
          }
          userBookingProcessConditions(input: $input) {
            allowedToBook
            validationMessage
            availablePaymentMethods
          }
        }
      }
    }
  `,
  [CashbackInfoFields, PropertyBonusFields, PriceFields],
)

/**
 * The fragments have to be listed beside the query text for their fields to be typed in here.
 */
type Answer = ResultOf<typeof GetGenericPropertyQuery>
/**
 * The backend can answer with no property, in which case the screen draws nothing. Code that takes
 * this type relies on that check having been made. A top-level field added to the query also
 * reaches the payment step, as the snapshot copies what it does not name.
 */
export type CheckoutProperty = NonNullable<Answer['genericProperty']>
/**
 * Holds balances and conditions only, which is all that the gate and the price deal look at.
 */
export type Customer = Answer['user']['auth']

/**
 * Balances and conditions hold for the moment only. Kept out of the cache, the answer also stays as
 * it is while the connection comes and goes, and the form with it.
 */
export const useCheckoutPropertyQuery = (id: string, arrivalDate: string, price: PriceInput) =>
  useAppQuery(GetGenericPropertyQuery, {
    variables: { id, input: { propertyId: id, arrivalDate, price: toPriceInput(price) } },
    fetchPolicy: 'no-cache',
  })

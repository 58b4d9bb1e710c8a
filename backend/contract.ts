import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { buildSchema, type GraphQLSchema } from 'graphql'

/**
 * Nobody has told us what the operator's server calls these types: their names in schema.graphql are
 * our own. Here they have others, so that an app that rests on one of them fails in the tests and not
 * with the first customer.
 */
const namedByUs = [
  'AurelisFlightInquiryResponse',
  'AutocompletePlaceDetailResponse',
  'BonusAssignedPhoto',
  'CalculationWarning',
  'CancelBookingResponse',
  'ChangedOfferParams',
  'ChildAgeGroup',
  'CreateDirectCheckoutResponse',
  'CreateDirectCheckoutResponseWithStatus',
  'CreateIngenicoCheckoutResponse',
  'CreateKelmoraPspCheckoutResponse',
  'CreateKelmoraPspCheckoutResponseWithStatus',
  'CreatePayPalCheckoutResponse',
  'CreatePayPalCheckoutResponseWithStatus',
  'CreateStripeCheckoutResponse',
  'CreateStripeCheckoutResponseWithStatus',
  'DealType',
  'DirectCashbackInfo',
  'FendralCancellationResult',
  'FetchQWFlightResponse',
  'GenericPropertyAddress',
  'NativeAppConfiguration',
  'PricedRate',
  'PropertyCity',
  'PropertyPhoto',
  'PropertyPhotoFile',
  'PropertyRoom',
  'SmsPinResponse',
  'StaticPropertyAddress',
  'UserContactFormResponse',
  'UserSettingResponse',
]

let schema: GraphQLSchema | undefined

export function contract() {
  schema ??= buildSchema(
    readFileSync(join(__dirname, '../schema.graphql'), 'utf8').replace(
      new RegExp(`\\b(${namedByUs.join('|')})\\b`, 'g'),
      'Foreign$1',
    ),
  )
  return schema
}

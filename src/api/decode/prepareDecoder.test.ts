/*
 * Checks the decoder that prepareDecoder makes of a query, with a booking as the sample. The
 * decoder is prepared once and shared by the tests. decodeBooking wraps a changed booking in a
 * whole answer and gives back the decoded booking alone, so a test states only what differs.
 */
import { parse } from 'graphql'
import { prepareDecoder } from './prepareDecoder'

/**
 * Answers are read by the key they arrive under, so a fault in the aliased `type` names `feeType`.
 * Only cashbackPrice asks for the currency: one type is checked by two selections.
 */
const decode = prepareDecoder(
  parse(`
    query ($bookingNumber: String!) {
      user {
        auth {
          booking(bookingNumber: $bookingNumber) {
            bookingNumber
            bookingType
            arrival
            isPast
            adults
            childAges
            refundType
            depositPercent
            refundPJDeal
            userDataFinal { country { id } }
            fees { items { feeType: type } }
            bonuses { photos(input: { limit: 1 }) { items { url } } }
            price { ...PriceFields }
            cashbackPrice { ...PriceFields currency }
          }
          current { hasCashbackConnection }
        }
      }
    }
    fragment PriceFields on Price { value priceDisplay }
  `),
)

const price = { value: 12.5, currency: 'EUR', priceDisplay: '€ 12.50' }
const booking = {
  bookingNumber: 'V-1',
  bookingType: 'DIRECT',
  arrival: '2027-01-02',
  isPast: false,
  adults: 2,
  childAges: [4],
  refundType: 'NONE',
  depositPercent: 20,
  refundPJDeal: 0,
  userDataFinal: { country: { id: 40 } },
  fees: { items: [{ feeType: 'CITY_TAX' }] },
  bonuses: [{ photos: { items: [null, { url: null }] } }],
  price,
  cashbackPrice: price,
}

function decodeBooking(changes: object) {
  // The decoder writes nulls and cut numbers into the answer itself, so the copy keeps `booking`
  // fit to compare with. Changes replace whole top-level fields and are not merged further down.
  const answer = {
    user: {
      auth: {
        booking: { ...structuredClone(booking), ...changes },
        current: { hasCashbackConnection: true },
      },
    },
  }
  return decode(answer).user.auth.booking
}

test('an answer as agreed comes through unchanged', () => {
  expect(decodeBooking({})).toEqual(booking)
})

test('an optional field that was left out is null, so that the cache holds the whole record', () => {
  expect(decodeBooking({ price: undefined, refundType: undefined })).toEqual({
    ...booking,
    price: null,
    refundType: null,
  })
})

test('whole numbers are cut to their integral part', () => {
  // 2.9 % 1 is not 0, so the value misses the short way in decodeObject and Math.trunc makes it 2.
  // List entries are written back one by one.
  expect(decodeBooking({ adults: 2.9, childAges: [3.2] })).toMatchObject({
    adults: 2,
    childAges: [3],
  })
})

test('dates, raw numbers and ids are handed on as they came', () => {
  const asTheyCame = {
    arrival: null,
    refundPJDeal: null,
    userDataFinal: { country: { id: '40' } },
  }
  expect(decodeBooking(asTheyCame)).toMatchObject(asTheyCame)
})

// `undefined` stands for a field that was left out, which differs from null: refundPJDeal may be
// null but not left out. `typeof` calls an array an object, so `price: []` gets its message from
// the isArray check.
test.each([
  ['Field bookingNumber on type Booking is missing', { bookingNumber: undefined }],
  ['Field refundPJDeal on type Booking is missing', { refundPJDeal: undefined }],
  ['Expected string, got 7', { bookingNumber: 7 }],
  ['Expected boolean, got "no"', { isPast: 'no' }],
  ['Expected int, got "2"', { adults: '2' }],
  ['Expected float, got "20"', { depositPercent: '20' }],
  ['Expected list, got null', { childAges: null }],
  ['Expected int, got null', { childAges: [null] }],
  ['Unknown enum variant for UserBookingType: CRUISE', { bookingType: 'CRUISE' }],
  ['Expected enum value for UserBookingType, got null', { bookingType: null }],
  ['Field feeType on type BookingFee is missing', { fees: { items: [{}] } }],
  ['Expected object of type Price, got null', { cashbackPrice: null }],
  ['Expected object of type Price, got []', { price: [] }],
  ['Unknown enum variant for Currency: eur', { cashbackPrice: { ...price, currency: 'eur' } }],
])('%s', (message, changes) => {
  expect(() => decodeBooking(changes)).toThrow(message)
})

test('a fault tells in which field it lies', () => {
  const faultyPrice = { price: { ...price, value: 'much' } }
  // decodeField sets the cause where the fault is met, and `??=` keeps one already set, so the
  // innermost field stays named.
  expect(() => decodeBooking(faultyPrice)).toThrow(
    expect.objectContaining({ cause: 'Price.value' }),
  )
})

test('an answer without the user fails with the name of the field', () => {
  expect(() => decode({})).toThrow('Field user on type Query is missing')
})

/*
 * Checks that the money lines of a booking agree with each other, by querying the backend as a
 * client would. For one currency at a time, the bookings of each listed user are fetched from a
 * new backend; billOf turns a booking into pairs of a computed sum and the stated amount, and the
 * test compares each pair.
 */
import { graphql, type ResultOf } from '#/api/graphql'
import { createBackend } from '../schema'
import { users } from '../world/users'

const PricesQuery = graphql(`
  query ($status: UserBookingStatus!) {
    user {
      auth {
        bookings(input: { limit: 100, offset: 0, status: $status }) {
          items {
            price {
              value
            }
            priceExcludingFees {
              value
            }
            rooms {
              price {
                value
              }
            }
            fees {
              items {
                amount {
                  value
                }
                includedInPrice
              }
            }
            depositPrice {
              value
            }
            depositRestPrice {
              value
            }
            bookingPriceCalculation {
              bookingFinalPrice {
                value
              }
              bookingDiscount {
                nivoletsPrice {
                  value
                }
                tessarinPrice {
                  value
                }
                evoucherPrice {
                  value
                }
                evoucherOnBehalfOfMarketerPrice {
                  value
                }
                cashbackPrice {
                  value
                }
                qzVoucherPrice {
                  value
                }
              }
            }
          }
        }
      }
    }
  }
`)
type Booking = ResultOf<typeof PricesQuery>['user']['auth']['bookings']['items'][number]
type Amount = { value: number } | null

async function bookingsOfAll(currency: string) {
  const backend = createBackend()
  // The status filter takes a single value per request, so each user is asked twice. The promises
  // are gathered here and awaited together below.
  const lists = users.flatMap(({ token }) =>
    ['UPCOMING', 'PAST_CANCELLED'].map(async (status) => {
      const headers = { Authorization: `Bearer ${token}`, 'x-api-currency': currency }
      const answer = await backend.execute({ query: PricesQuery, variables: { status }, headers })
      return (answer.data as ResultOf<typeof PricesQuery>).user.auth.bookings.items
    }),
  )
  return (await Promise.all(lists)).flat()
}

/** In the smallest unit of the currency: floating-point sums would not be exact. */
const sum = (...amounts: Amount[]) =>
  amounts.reduce((total, amount) => total + Math.round((amount?.value ?? 0) * 100), 0)

/** Each line of a bill next to what it must amount to. */
function billOf({ rooms, fees, bookingPriceCalculation: calculation, ...booking }: Booking) {
  // Fees that are not included in the price are left out, because counting them would push the
  // total above the stated price.
  const feesInPrice = fees.items.filter((fee) => fee.includedInPrice).map((fee) => fee.amount)
  // Without a calculation the price itself is taken as final and there are no reductions, so that
  // line of the bill compares the price with itself.
  const final = calculation?.bookingFinalPrice ?? booking.price
  const reductions = Object.values(calculation?.bookingDiscount ?? {})
  // Each pair has the computed sum first. A price of 100 with a voucher of 20 has a final price of
  // 80, and 80 + 20 must give 100 again.
  return {
    rooms: [
      rooms.length ? sum(...rooms.map((room) => room.price)) : sum(booking.priceExcludingFees),
      sum(booking.priceExcludingFees),
    ],
    total: [sum(booking.priceExcludingFees, ...feesInPrice), sum(booking.price)],
    reductions: [sum(final, ...reductions), sum(booking.price)],
    deposit: [sum(booking.depositPrice, booking.depositRestPrice), sum(final)],
  }
}

test.each(['EUR', 'USD', 'JPY'])('every bill adds up to the cent in %s', async (currency) => {
  const bookings = await bookingsOfAll(currency)
  // Guards against an empty proof: without a single discounted booking the reductions line would
  // hold trivially.
  expect(bookings.some((booking) => booking.bookingPriceCalculation?.bookingDiscount)).toBe(true)
  for (const booking of bookings) {
    for (const [sumOfLines, amount] of Object.values(billOf(booking))) {
      expect(sumOfLines).toBe(amount)
    }
  }
})

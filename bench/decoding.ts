import { print } from 'graphql'
import { prepareDecoder } from '#/api/decode/prepareDecoder'
import { GetUserBookingsQuery } from '#/bookings/GetUserBookingsQuery'
import { createBackend } from '../backend/schema'
import { compare, time } from './compare'

const resultCount = 5000

void bench()

async function bench() {
  const text = await answerWithManyBookings()
  const decode = prepareDecoder(GetUserBookingsQuery)
  let answer: { data: unknown }

  await compare({
    title: `An answer of ${resultCount} bookings, ${(text.length / 1e6).toFixed(0)} MB`,
    baseline: ['JSON.parse', () => time(() => (answer = JSON.parse(text)))],
    app: ["the app's decoder", () => time(() => decode(answer.data))],
    runs: 15,
    target: 0.5,
  })
}

/** The bookings of the user who travels most, over and over. */
async function answerWithManyBookings() {
  const answer = await createBackend().execute({
    query: print(GetUserBookingsQuery),
    variables: { status: 'PAST_CANCELLED' },
    headers: { 'x-native-app-version': '1.0.0', authorization: 'Bearer session-of-jonas' },
  })
  const { bookings } = JSON.parse(JSON.stringify(answer)).data.user.auth
  const items = Array.from({ length: resultCount }, (_, index) => ({
    ...bookings.items[index % bookings.items.length],
    bookingNumber: String(index),
  }))
  return JSON.stringify({
    data: {
      user: {
        auth: { bookings: { items, count: resultCount }, current: { hasCashbackConnection: true } },
      },
    },
  })
}

import type { DocumentNode } from 'graphql'
import { CountriesQuery } from '#/account/CountriesQuery'
import { CurrentUserInfoQuery } from '#/account/CurrentUserInfoQuery'
import { prepareDecoder } from '#/api/decode/prepareDecoder'
import type { ResultOf } from '#/api/graphql'
import { ConfigurationQuery } from '#/app/start/ConfigurationQuery'
import { BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { GetUserBookingsQuery } from '#/bookings/GetUserBookingsQuery'
import { HomePageBannersQuery } from '#/display/HomePageBannersQuery'
import { createBackend } from './schema'
import { users } from './world/users'

const backend = createBackend()

/** Asks as the app does, and reads the answer as the app does. */
async function ask<Document extends DocumentNode>(
  document: Document,
  headers: Record<string, string>,
  variables = {},
) {
  const { data, errors } = await backend.execute({ query: document, variables, headers })
  expect(errors).toBeUndefined()
  return prepareDecoder(document)(data as ResultOf<Document>)
}

test('the app starts without a session', async () => {
  expect(await ask(ConfigurationQuery, {}, { version: '1.0.0' })).toMatchObject({
    nativeAppVersion: 'OK',
    configuration: { maxBookableDays: 30 },
  })
  expect(await ask(HomePageBannersQuery, {})).toMatchObject({ homePageBanners: {} })
  expect(await ask(CountriesQuery, { 'x-api-locale': 'de-DE' })).toMatchObject({
    countries: expect.arrayContaining([
      expect.objectContaining({ iso2: 'AT', name: 'Österreich' }),
    ]),
  })
})

test.each(users)('$email can read every booking', async ({ token, travels }) => {
  const headers = { Authorization: `Bearer ${token}`, 'x-api-currency': 'CHF' }
  await ask(CurrentUserInfoQuery, headers)

  const upcoming = await ask(GetUserBookingsQuery, headers, { status: 'UPCOMING' })
  const others = await ask(GetUserBookingsQuery, headers, { status: 'PAST_CANCELLED' })
  const bookings = [...upcoming.user.auth.bookings.items, ...others.user.auth.bookings.items]
  for (const { bookingNumber } of bookings) {
    const { user } = await ask(BookingDetailsGetQuery, headers, { bookingNumber })
    expect(user.auth.booking?.bookingNumber).toBe(bookingNumber)
  }

  const states = bookings.map(({ isPast, isCancelled }) =>
    isCancelled ? 'cancelled' : isPast ? 'past' : 'upcoming',
  )
  expect(new Set(states)).toEqual(
    new Set(travels === 'never' ? [] : ['upcoming', 'past', 'cancelled']),
  )
})

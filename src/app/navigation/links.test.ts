import { config } from '#/config'
import { readLink } from './links'

const site = `https://${config.LINK_HOST}`
const hotel = (params: object) => ({ name: 'HotelDetails', params })
const stay = { id: '12', in: '2030-05-01', out: '2030-05-03' }
const guests = 'W3siYWR1bHRzQ291bnQiOjIsImNoaWxkcmVuQWdlcyI6WzVdfV0+/w=='

test.each([
  ['/detail?id=12&in=2030-05-01&out=2030-05-03', hotel(stay)],
  ['/en-gb/detail?id=12&in=2030-05-01&out=2030-05-03', hotel(stay)],
  [`/detail/?id=12&rg=${guests}&shared=1`, hotel({ id: '12', rg: guests, shared: '1' })],
  ['/dl/abc', { name: 'DeepLink', params: { id: 'abc' } }],
  ['/de/dl/abc', { name: 'DeepLink', params: { id: 'abc' } }],
  ['/registrationConfirmation?referer=bookings', { name: 'RegisterThankYou' }],
])('%s opens its route', (path, route) => {
  expect(readLink(site + path)).toEqual(route)
})

test.each([
  ['of the app itself', 'propertyId=13&isAurelis=true&setGuests=x'],
  ['of a stay without an end', 'in=2030-05-01'],
  ['of days that do not exist', 'in=2030-02-30&out=2030-03-02'],
  ['that are no guests', 'rg=<script>&shared=yes'],
])('a link cannot set parameters %s', (_, query) => {
  expect(readLink(`${site}/detail?id=12&${query}`)).toEqual(hotel({ id: '12' }))
})

test.each([
  `${site}/`,
  `${site}/CheckoutDetailsPayment`,
  `${site}/de-DE/detail?id=12`,
  `${site}/deutsch/detail?id=12`,
  `${site}/dl-de/detail?id=12`,
  `${site}/detail`,
  `${site}/detail?id=1%0A2`,
  `${site}/dl/`,
  `${site}/dl/..%2Fadmin`,
  `${site}/dl/abc/def`,
  `http://${config.LINK_HOST}/detail?id=12`,
  `https://${config.LINK_HOST}.evil.example/detail?id=12`,
  `https://${config.LINK_HOST}@evil.example/detail?id=12`,
  'voyaro://detail?id=12',
  'voyaro://safepay?payment_intent=pi_1',
  'detail?id=12',
])('%s opens nothing', (link) => {
  expect(readLink(link)).toBeUndefined()
})

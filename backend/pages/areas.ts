/*
 * Routes an address to the area that its first path segment names, and answers with the not-found
 * page where no area has one.
 */
import { type World } from '../world/world'
import { bookingEngine } from './bookingEngine'
import { newPassword } from './newPassword'
import { type Area, type PageAnswer, type Visit } from './page'
import { hostedPages, paypalPages } from './paymentProviders'
import { vouchers } from './vouchers/vouchers'
import { signOn } from './signOn'
import { notFound, webSite } from './webSite'

/** The sites outside the app, by the first part of their paths. */
const areas = new Map<string, Area>([
  ['', webSite],
  ['engine', bookingEngine],
  ['hosted', hostedPages],
  ['paypal', paypalPages],
  ['vouchers', vouchers],
  ['finish-cashback-registration', webSite],
  ['new-password', newPassword],
  ['rebatica', signOn],
])

export function openPage(address: URL, form: Visit['form'], world: World): PageAnswer {
  // The path begins with a slash, so the empty first piece is skipped: /engine/flight/offers gives
  // the area engine and the path flight/offers.
  const [, area = '', ...rest] = address.pathname.split('/')
  const answer = areas.get(area)?.({ world, path: rest.join('/'), address, form }) ?? notFound()
  // A bare path gets the origin of the visited address here, while a whole address stays as it is.
  return 'redirect' in answer ? { redirect: new URL(answer.redirect, address).href } : answer
}

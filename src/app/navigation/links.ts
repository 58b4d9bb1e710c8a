import { config } from '#/config'
import { type LinkedHotel } from '#/details/routes'

type LinkedRoute =
  | { name: 'HotelDetails'; params: LinkedHotel }
  | { name: 'DeepLink'; params: { id: string } }
  | { name: 'RegisterThankYou'; params?: undefined }

/**
 * The route that a link from outside opens, if any. Anyone can write a link, so only these three
 * paths of our own site open, and only with the parameters that belong to them.
 */
export function readLink(link: string): LinkedRoute | undefined {
  if (!URL.canParse(link)) return
  const { protocol, host, pathname, searchParams } = new URL(link)
  if (protocol !== 'https:' || host !== config.LINK_HOST.toLowerCase()) return

  const path = pathname.replace(/\/$/, '').replace(language, '/')
  if (path === '/registrationConfirmation') return { name: 'RegisterThankYou' }
  if (path === '/detail') {
    const hotel = readHotel(searchParams)
    return hotel && { name: 'HotelDetails', params: hotel }
  }
  const [, storedLinkId] = path.match(storedLink) ?? []
  if (storedLinkId) return { name: 'DeepLink', params: { id: storedLinkId } }
}

/** "/de/" or "/en-gb/", but nothing that begins like the path of a stored link. */
const language = /^\/(?!dl)[a-z-]{2,6}\//
const storedLink = /^\/dl\/([^/%]{1,100})$/

function readHotel(query: URLSearchParams): LinkedHotel | undefined {
  const id = query.get('id')
  if (!id || !/^[!-~]{1,100}$/.test(id)) return
  const hotel: LinkedHotel = { id }

  const checkIn = query.get('in')
  const checkOut = query.get('out')
  if (isDay(checkIn) && isDay(checkOut)) Object.assign(hotel, { in: checkIn, out: checkOut })

  // Links carry the Base64 text as it is, and a query reads its "+" as a blank.
  const guests = query.get('rg')?.replaceAll(' ', '+')
  if (guests && /^[\w+/=-]{1,1000}$/.test(guests)) hotel.rg = guests

  if (query.get('shared') === '1') hotel.shared = '1'
  return hotel
}

/** A day of the calendar as "YYYY-MM-DD". */
function isDay(text: string | null): text is string {
  if (!text || !/^\d{4}-\d\d-\d\d$/.test(text)) return false
  const day = new Date(`${text}T00:00:00Z`)
  return !Number.isNaN(day.getTime()) && day.toISOString().startsWith(text)
}

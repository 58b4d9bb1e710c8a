import { config } from '#/config'
import * as analyticsService from '#/platform/reports/analyticsService'

type PlainEvent =
  | 'home_opened'
  | 'serp_opened'
  | 'hotel_detail_view_opened'
  | 'checkout_view_opened'
  | 'booked'
  | 'error_more_than_30_days'
  | 'share_button_clicked'
  | 'shared_link_opened'

type EventWithProperties =
  'search_suggestion_selected' | 'transport_searched' | 'transport_booked' | 'home_element_clicked'

/** The kinds of destinations, by the names that analytics knows. */
export type ItemType = 'hotel' | 'city' | 'properties' | 'deals' | 'google_suggestion' | 'show_more'

/** A member of the cashback programme, a marketer of it, or any other user. */
type UserType = 'cb_user' | 'marketeer' | 'qz_user'

interface UserProperties {
  userType: UserType
  /** Whether the user has a role in the premium club. */
  aurelis: boolean
}

interface TransportSearch {
  tripType: string
  transports: readonly { origin: { code: string }; destination: { code: string } }[]
  businessClass: boolean
  travellers: { adultsCount: number; childrenCount: number }
}

interface TransportBooking {
  qwFlight?: {
    isRoundTrip: boolean
    legs: readonly {
      departureAirport: string
      arrivalAirport: string
      segments: readonly { cabinClass: string }[]
    }[]
  } | null
  adults: number
  childAges: readonly number[]
  price?: { value: number } | null
}

export function init() {
  if (isEnabled() && config.AMPLITUDE_API_KEY) analyticsService.init(config.AMPLITUDE_API_KEY)
}

export function logEvent(event: PlainEvent) {
  if (isEnabled()) analyticsService.logEvent(event)
}

export function setUserProperty({ userType, aurelis }: UserProperties) {
  if (isEnabled()) analyticsService.setUserProperties({ userType, aurelis })
}

export function logSearchSuggestionSelectedEvent(itemType: ItemType) {
  logEventWithProperties('search_suggestion_selected', { itemType })
}

/** Sends one event for each leg. */
export function logTransportSearchedEvent(search: TransportSearch) {
  const { transports, tripType, businessClass, travellers } = search
  for (const { origin, destination } of transports) {
    logEventWithProperties('transport_searched', {
      origin: placeName(origin.code),
      destination: placeName(destination.code),
      type: journeyType(transports.length, tripType === 'ROUND'),
      businessClass,
      adults: travellers.adultsCount,
      children: travellers.childrenCount,
    })
  }
}

/** Sends one event for each leg, each with the price of the whole booking. */
export function logTransportBookedEvent({ qwFlight, adults, childAges, price }: TransportBooking) {
  if (!qwFlight) return
  for (const { departureAirport, arrivalAirport, segments } of qwFlight.legs) {
    logEventWithProperties('transport_booked', {
      origin: departureAirport,
      destination: arrivalAirport,
      type: journeyType(qwFlight.legs.length, qwFlight.isRoundTrip),
      businessClass: segments.some((segment) => segment.cabinClass === 'BUSINESS'),
      adults,
      children: childAges.length,
      price: price?.value ?? 0,
      stops: segments.length - 1,
      number_of_flights: segments.length,
      number_of_buses: 0,
      number_of_trains: 0,
    })
  }
}

export function logHomeElementClickedEvent(
  section: string,
  hasTessarinDeal: boolean,
  hasNivoletsDeal: boolean,
  country?: string | null,
  city?: string | null,
  category?: string | null,
) {
  logEventWithProperties('home_element_clicked', {
    section,
    vj_deal: hasTessarinDeal,
    pj_deal: hasNivoletsDeal,
    country: country ?? '-',
    city: city ?? '-',
    category: category?.toLowerCase() ?? '-',
  })
}

function isEnabled() {
  return config.AMPLITUDE_ENABLED === 'true'
}

function logEventWithProperties(event: EventWithProperties, properties: Record<string, unknown>) {
  if (isEnabled()) analyticsService.logEvent(event, properties)
}

function journeyType(legs: number, isRoundTrip: boolean) {
  if (legs > 1) return 'multi-destination'
  return isRoundTrip ? 'round-trip' : 'one-way'
}

/** Codes of places are made of a kind and a name: "X::VIE". */
function placeName(code: string) {
  return code.split('::')[1] ?? ''
}

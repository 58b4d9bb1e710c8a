/*
 * Turns a stored booking into the answer that clients read, whether it is a hotel stay, a club
 * stay or a journey. The kind of its subject decides which fields are filled, what type is
 * reported and who is named as the payee. Plain values are computed at once, while rooms, notes,
 * bonuses, property and flight data wait in functions until they are selected. Prices, country
 * names and links follow the request, and the state of the booking is judged against the world's
 * current day.
 */
import { type Request } from '../request'
import { type BookedRoom, type Booking, partiesOf, roomsOf } from '../world/bookings/booking'
import { cancellationTextsOf, isCancellable } from '../world/bookings/cancellation'
import { notesOnRoom, notesOnStay } from '../world/bookings/supplierNotes'
import { isoDate } from '../world/days'
import { findCountry } from '../world/places/countries'
import { countryAnswer } from './app'
import { pricesOfBooking } from './bookingPrices'
import { bonusAnswer, propertyAnswer } from './property'
import { noteAnswer } from './supplierNote'
import { destinationAnswer, journeyAnswer } from './journey'

/** The parts that cost more are functions: they are worked out when they are selected. */
export function bookingAnswer(booking: Booking, request: Request) {
  const { subject, user } = booking
  const { today } = request.world
  const parties = partiesOf(booking)
  // Worked out once for two fields: the whole list, and its first entry as the cheapest policy.
  // The order of the list therefore matters.
  const cancellationTexts = cancellationTextsOf(booking, today)

  // The two inquiry fields appear only for a club booking with an inquiry; otherwise the spread
  // adds nothing. A booking counts as past from the day after its departure, so on the day of
  // departure itself `isPast` is still false.
  return {
    bookingNumber: booking.number,
    bookingType: bookingTypeOf(booking),
    supplierId: isFromSupplier(booking) ? `ZT-${booking.number}` : undefined,
    payableBy: payableByOf(booking),
    ...(subject.kind === 'club' &&
      subject.inquiry && {
        anfrageStatus: subject.inquiry,
        anfrageUrl: `https://www.voyaro.example/inquiries/${booking.number}`,
      }),

    arrival: isoDate(booking.arrival),
    arrivalTime: booking.arrivalTime,
    departure: isoDate(booking.departure),
    isPast: booking.departure < today,
    isCancelled: booking.cancelledOn !== undefined,
    isCancellable: isCancellable(booking, today),
    cancellationDate: booking.cancelledAt?.toISOString(),
    invoiceRequestedAt: booking.invoiceRequestedAt?.toISOString(),

    adults: parties.flatMap((party) => party.adults).length,
    childAges: parties.flatMap((party) => party.children).map((child) => child.age),
    userComment: booking.userComment,
    hotelComment: booking.hotelComment,
    userDataFinal: () => customerAnswer(booking, request),

    ...pricesOfBooking(booking, request),
    cancelPoliciesText: cancellationTexts,
    cheapestCancelPolicy: cancellationTexts[0],

    roomsCount: roomsOf(booking).length,
    // Positions count from 1 in the order of roomsOf. Each room's price is exchanged into the
    // request's currency before it is formatted as an answer.
    rooms: () =>
      roomsOf(booking).map((room, index) => ({
        ...roomAnswer(room, booking),
        position: index + 1,
        price: request.pricing.price(request.pricing.exchange(room.price)),
      })),
    zantorNotes: () => notesOnStay(booking).map((note) => noteAnswer(note, booking)),
    bonuses: () =>
      subject.kind === 'hotel' ? subject.bonuses.map((bonus) => bonusAnswer(bonus, request)) : [],

    // A journey has no property, so its destination fills the same field and clients find a place
    // to show for every booking.
    staticPropertyData: () =>
      subject.kind === 'transport'
        ? destinationAnswer(subject.journey, booking.number, request)
        : propertyAnswer(subject.property, request),
    qwFlight: () =>
      subject.kind === 'transport'
        ? journeyAnswer(subject.journey, subject.party, user, request)
        : undefined,
  }
}

function bookingTypeOf({ subject }: Booking) {
  if (subject.kind === 'transport') return 'QW_FLIGHT'
  // A club booking counts as an inquiry whenever it has an inquiry status, whatever that status
  // is.
  return subject.kind === 'club' && subject.inquiry ? 'ANFRAGE' : 'DIRECT'
}

/**
 * Decides over the supplier's id, the payee and whether guests are listed by room, so these three
 * change together.
 */
function isFromSupplier({ subject }: Booking) {
  return subject.kind === 'hotel' && subject.property.source === 'ZANTOR'
}

/**
 * The order matters: journeys and club stays are settled first, then hotels from the supplier, and
 * what remains is paid at the hotel itself. Without a postcode the trim removes the leading space,
 * so " Rome" becomes "Rome".
 */
function payableByOf(booking: Booking) {
  const { subject } = booking
  if (subject.kind === 'transport') return 'Fendral'
  if (subject.kind === 'club') return 'Aurelis'
  if (isFromSupplier(booking)) return 'Zantor'
  const { name, street, postcode = '', city } = subject.property
  return `${name}, ${street}, ${`${postcode} ${city.name}`.trim()}`
}

function customerAnswer({ user: owner, contact, guest }: Booking, request: Request) {
  // A contact replaces the owner as a whole: a field that is empty in the contact is not filled
  // from the owner's profile. The guest is reported separately, in the `onBehalf` fields.
  const user = contact ?? owner
  return {
    firstName: user.firstName,
    lastName: user.lastName,
    gender: user.gender,
    title: user.title,
    street: user.street,
    zip: user.postcode,
    city: user.city,
    country: countryAnswer(findCountry(user.country), request),
    email: user.email,
    phoneNumber: user.phone,
    onBehalfEmail: guest?.email,
    onBehalfFirstName: guest?.firstName,
    onBehalfLastName: guest?.lastName,
  }
}

function roomAnswer({ name, rate, supplierName, party }: BookedRoom, booking: Booking) {
  // Other bookings get empty guest lists, though the number of adults and the ages of the children
  // are still given.
  const isNamed = isFromSupplier(booking)
  return {
    quantity: 1,
    roomText: name,
    rateText: rate,
    nativeRoomName: supplierName,
    adultsCount: party.adults.length,
    childrenAges: party.children.map((child) => child.age),
    zantorNotes: notesOnRoom(supplierName).map((note) => noteAnswer(note, booking)),
    zantorGuests: {
      adults: isNamed ? party.adults : [],
      children: isNamed ? party.children : [],
    },
  }
}

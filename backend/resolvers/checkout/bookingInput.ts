/*
 * Turns a booking input into a draft: an unpaid booking with the quote, conditions and wishes
 * behind it. The house decides which of two kinds of room options is read, and the rooms are
 * priced afresh from it. Conditions, discount, subject and cancellation terms then follow from the
 * house and that quote. Input that names an unknown house, room or bonus is refused by throwing,
 * so callers need not check for a partial draft.
 */
import { type InputOf } from '../../inputOf'
import { refusal } from '../../refusal'
import { type UserRequest } from '../../request'
import { type Booking, type Contact, type Subject } from '../../world/bookings/booking'
import { type Party } from '../../world/bookings/travelParty'
import { bonusesOf } from '../../world/hotels/bonuses'
import { clubRateOf } from '../../world/hotels/club'
import { findProperty } from '../../world/hotels/properties'
import { type House } from '../../world/inventory/inventory'
import { chooseRoom, priceStay, type Quote, type Stay } from '../../world/inventory/priceStay'
import { cancellationOf } from '../../world/inventory/rates'
import { type Conditions, conditionsOf } from '../../world/payments/conditions'
import { type Wishes, workOutDiscount } from '../../world/payments/discounts'
import { type VoucherVerdict } from '../../world/payments/voucherCodes'
import { countries } from '../../world/places/countries'
import { readGuests, readStay } from '../rooms/stayInput'
import { readOffer } from './offerInput'
import { readWishes } from './wishes'

export type BookingInput = InputOf<'BookingInput'>

type OwnRooms = NonNullable<BookingInput['data']['optionsVoyaro']>
type SupplierRooms = NonNullable<BookingInput['data']['optionsZantor']>

/** A booking input as the backend understands it. No amount in here is taken from the input. */
export interface Draft {
  /** Still without a number, and unpaid. */
  booking: Booking
  quote: Quote
  conditions: Conditions
  wishes: Wishes
  voucherVerdict?: VoucherVerdict
}

export function readBookingInput(input: BookingInput, request: UserRequest): Draft {
  const { data } = input
  const { user, world } = request
  const house = findProperty(data.propertyId)
  if (!house) throw refusal('BAD_USER_INPUT', `There is no property ${data.propertyId}.`)
  const stay = readStay(data)
  if (stay.arrival < world.today) throw refusal('BAD_USER_INPUT', 'The arrival is in the past.')

  const quote = readRooms(house, stay, data, request)
  const conditions = conditionsOf(user, house, stay.arrival, world)
  const wishes = readWishes(data.discountInput, stay, request)
  // The codes this user has already used are passed along, so that a code for one use is turned
  // down the second time.
  const { discount, voucherVerdict } = workOutDiscount(quote, wishes, world.till.usedCodesOf(user))
  const { onBehalfUser } = input.user

  // The guest is set only for a booking on someone's behalf, and gets the gender typed for the
  // contact. The payment starts as open; beginCheckout replaces it once no objection is left.
  const booking: Booking = {
    number: '',
    user,
    contact: contactOf(input, request),
    guest: onBehalfUser && { ...onBehalfUser, gender: input.user.gender },
    subject: subjectOf(quote, input),
    ...stay,
    fees: quote.fees,
    discount,
    campaignDiscountPercent: quote.campaignDiscountPercent,
    cancellation: strictestTermsOf(quote),
    payment: { state: 'open', depositPercent: conditions.depositPercent },
    arrivalTime: data.arrivalTime,
    userComment: data.comment,
  }
  return { booking, quote, conditions, wishes, voucherVerdict }
}

function readRooms(house: House, stay: Stay, data: BookingInput['data'], request: UserRequest) {
  const { optionsVoyaro, optionsZantor } = data
  // Exactly one kind of options may be given, and it must fit the source of the house. Both,
  // neither or the wrong kind end in the refusal below.
  if (house.source === 'VOYARO' && optionsVoyaro && !optionsZantor) {
    return readOwnRooms(house, stay, optionsVoyaro.options, request)
  }
  if (house.source === 'ZANTOR' && optionsZantor && !optionsVoyaro) {
    // Pricing needs head counts and ages, not names: two adults and a child of 7 become
    // adultsCount 2 and childrenAges [7]. subjectOf fetches the names from the input again.
    const rooms = optionsZantor.rooms.map(({ adultGuests, childrenGuests, ...room }) => ({
      ...room,
      adultsCount: adultGuests.length,
      childrenAges: childrenGuests.map(({ age }) => age),
    }))
    return readOffer(house, stay, { ...optionsZantor, rooms }, request)
  }
  throw refusal('BAD_USER_INPUT', `${house.name} is not booked with these options.`)
}

const mostRooms = 50

function readOwnRooms(
  house: House,
  stay: Stay,
  lines: OwnRooms['options'],
  { user, world }: UserRequest,
) {
  const rooms = lines.flatMap(({ count, roomId, rateId, priceForPersons, childrenAges }) => {
    const guests = readGuests({ adultsCount: priceForPersons, childrenAges })
    const room = chooseRoom(house, roomId, rateId, guests)
    if (!room) {
      throw refusal(
        'BAD_USER_INPUT',
        `There is no room ${roomId} at rate ${rateId} for these guests.`,
      )
    }
    // A rate tied to a role is refused if its share is below that of the user's own club rate.
    // With an own share of 0.9, a rate of 0.8 is refused and one of 0.95 passes.
    if (room.rate.role && room.rate.share < clubRateOf(user.clubRole).share) {
      throw refusal('BAD_USER_INPUT', `The rate ${rateId} is for other members of the club.`)
    }
    // Checked before the line is spread out: a count of 0 would make the line vanish silently, and
    // a huge one would fill a huge array.
    if (count < 1 || count > mostRooms) {
      throw refusal('BAD_USER_INPUT', `A line has 1 to ${mostRooms} rooms.`)
    }
    return Array.from({ length: count }, () => room)
  })
  // Without this, strictestTermsOf would find no first room to fall back on.
  if (!rooms.length) throw refusal('BAD_USER_INPUT', 'A booking needs a room.')
  return priceStay(house, stay, rooms, world)
}

function contactOf({ user: typed }: BookingInput, { user }: UserRequest): Contact {
  const { gender, title, firstName, lastName, street, city, email } = typed
  // An unknown country id is no error; the country of the user's account is used instead.
  const country = countries.find(({ id }) => id === typed.country)?.iso2 ?? user.country
  return {
    gender,
    title,
    firstName,
    lastName,
    street,
    city,
    email,
    country,
    postcode: typed.zip,
    phone: typed.telephone,
  }
}

function subjectOf({ house, rooms: quoted }: Quote, input: BookingInput): Subject {
  const rooms = quoted.map(({ room, rate, guests, price }, index) => {
    // Rooms of the quote and of the input are matched by position, so the quote must keep the
    // input's order, or guests would end up in each other's rooms. For own rooms there is no
    // entry, and the party stays unnamed.
    const named = input.data.optionsZantor?.rooms[index]
    return {
      name: room.name,
      rate: rate.name,
      supplierName: named && room.supplierName,
      party: named ? namedParty(named) : unnamedParty(guests),
      price,
    }
  })
  // A club house offers no bonuses, so naming one there is refused instead of being ignored.
  const offered = 'kind' in house ? [] : bonusesOf(house)
  const bonuses = input.data.bonusIds.map((id) => {
    const bonus = offered.find((each) => each.id === id)
    if (!bonus) throw refusal('BAD_USER_INPUT', `${house.name} has no bonus ${id}.`)
    return bonus
  })
  return 'kind' in house
    ? { kind: 'club', property: house, rooms }
    : { kind: 'hotel', property: house, rooms, bonuses }
}

/**
 * Spread before the known fields, so it only fills gaps. Its gender is a filler and says nothing
 * about the guest.
 */
const nobody = { firstName: '', lastName: '', gender: 'MALE' } as const

function namedParty({ adultGuests, childrenGuests }: SupplierRooms['rooms'][number]): Party {
  // MRS is the only title read as female; every other value becomes male.
  return {
    adults: adultGuests.map(({ title, ...name }) => ({
      ...name,
      gender: title === 'MRS' ? 'FEMALE' : 'MALE',
    })),
    children: childrenGuests.map((child) => ({ ...nobody, ...child })),
  }
}

/** Only the supplier asks for the names of the guests. */
function unnamedParty({ adults, childAges }: Quote['rooms'][number]['guests']): Party {
  return {
    adults: Array.from({ length: adults }, () => nobody),
    children: childAges.map((age) => ({ ...nobody, age })),
  }
}

/** A booking is cancelled as a whole. */
function strictestTermsOf({ rooms, arrival }: Quote) {
  // The first room without a full refund sets the terms for the whole booking. If all rooms refund
  // in full, the first one speaks for them.
  const { rate } = rooms.find((room) => room.rate.refund !== 'full') ?? rooms[0]!
  return cancellationOf(rate, arrival)
}

/*
 * Answers what a hotel's rooms cost for a stay, what a chosen set of rooms and rates costs, and
 * whether a booking number fits a day. Malformed days and parties are thrown as refusals by the
 * readers of the stay input, while an unknown hotel or a past arrival comes back as a status. The
 * source of the house decides which of two room lists is offered, and both share one way to find
 * the cheapest price.
 */
import { type InputOf } from '../../inputOf'
import { type Answers } from '../../joinAnswers'
import { type Request } from '../../request'
import { isoDate } from '../../world/days'
import { findProperty } from '../../world/hotels/properties'
import { type House, inventoryOf } from '../../world/inventory/inventory'
import { cheapestStays, offerGroups } from '../../world/inventory/offers'
import {
  chooseRoom,
  type Guests,
  priceStay,
  type Quote,
  type Stay,
} from '../../world/inventory/priceStay'
import { genericPropertyAnswer } from '../genericProperty'
import { pricedRoomsAnswer } from './ownRoom'
import { priceAnswer } from './quote'
import { readDay, readGuests, readStay } from './stayInput'
import { offerAnswer, offerRoomsAnswer } from './supplierOffer'

export const pricedRoomsAnswers = {
  searchPropertyAvailabilities(
    { input }: { input: InputOf<'PropertyAvailabilityInput'> },
    request: Request,
  ) {
    // Input is read before the hotel is looked up, so an impossible day is refused even for an
    // unknown hotel.
    const stay = readStay(input)
    const parties = input.rooms.map(readGuests)
    const house = findProperty(input.propertyId)
    if (!house) return { status: 'PROPERTY_NOT_FOUND' }
    // An arrival today still passes.
    if (stay.arrival < request.world.today) return { status: 'ARRIVAL_IS_IN_PAST' }

    // Takes the first quote open to this customer, which is the cheapest only because
    // `cheapestStays` puts cheap ones first. If none is left the field becomes null.
    const cheapest = () => {
      const quote = cheapestStays(house, stay, parties, request.world).find(isOfferedTo(request))
      return quote && { price: priceAnswer(quote, request), mode: 'PER_STAY' }
    }
    // Only the key of the house's own source exists, so asking for the other path yields null.
    const path =
      house.source === 'VOYARO'
        ? {
            pricedRoomsVoyaro: () => ({
              cheapest,
              rooms: pricedRoomsAnswer(house, stay, parties, request),
            }),
          }
        : {
            pricedRoomsZantor: () => ({
              cheapest,
              requestId: input.requestId || `${house.id}-${isoDate(stay.arrival)}`,
              ...offersAnswer(house, stay, parties, request),
            }),
          }
    return { status: 'OK', data: { property: genericPropertyAnswer(house, request), ...path } }
  },

  calculatePriceForRoomRate(
    { input }: { input: InputOf<'CalculateRoomRatePriceInput'> },
    request: Request,
  ) {
    const { world } = request
    const stay = readStay(input)
    const house = findProperty(input.id)
    // The optional chaining lets an unknown hotel fail the same test as one from the supplier.
    if (house?.source !== 'VOYARO' || stay.arrival < world.today)
      return { status: 'CAN_NOT_CALCULATE' }

    // The beds stand in for a left-out `priceForPersons`: a room with 4 beds is then priced for 4
    // adults.
    const beds = inventoryOf(house).rooms.find(({ id }) => id === input.roomId)?.beds ?? 1
    const rooms = input.roomRateOptionPrices.map(({ priceForPersons = beds, childrenAges }) =>
      chooseRoom(
        house,
        input.roomId,
        input.rateId,
        readGuests({ adultsCount: priceForPersons, childrenAges }),
      ),
    )
    // One room that cannot be chosen refuses the whole calculation, and the check also narrows the
    // type for `priceStay`.
    if (!rooms.every((room) => room !== undefined)) return { status: 'CAN_NOT_CALCULATE' }
    return {
      status: 'OK',
      pricedRoomRate: {
        totalPrice: priceAnswer(priceStay(house, stay, rooms, world), request),
        prices: rooms.map((room) => ({
          price: priceAnswer(priceStay(house, stay, [room], world), request),
        })),
      },
    }
  },

  auth: {
    validBookingReferenceForQOProperty(
      { bookingNumber, linkableDate }: { bookingNumber: string; linkableDate: string },
      { world },
    ) {
      // Runs first, so a malformed day is refused before any number is compared. For 2030-01-24
      // the made-up number is AU20300124.
      const day = readDay(linkableDate)
      // The other guests of the sample world have no accounts: their numbers are made of the day.
      if (bookingNumber === `AU${linkableDate.replaceAll('-', '')}`) return true
      // Searches the bookings of all users, and the day may be either the arrival or the
      // departure.
      return world.users
        .flatMap((user) => world.bookingsOf(user))
        .some(
          ({ number, subject, arrival, departure, cancelledOn }) =>
            number === bookingNumber &&
            subject.kind === 'club' &&
            cancelledOn === undefined &&
            (arrival === day || departure === day),
        )
    },
  },
} satisfies Answers

function isOfferedTo({ user }: Request) {
  // Every room must qualify. A visitor without an account has no `clubRole` and so gets only rates
  // without a role.
  return ({ rooms }: Quote) => rooms.every(({ rate }) => !rate.role || rate.role === user?.clubRole)
}

function offersAnswer(house: House, stay: Stay, parties: Guests[], request: Request) {
  // The offers are built once per group and appear in both the flat and the grouped list.
  const groups = offerGroups(house, stay, parties, request.world).map((quotes) => ({
    rooms: () => offerRoomsAnswer(quotes[0]!, request),
    offers: quotes.map((quote) => offerAnswer(quote, request)),
  }))
  // Within a group the meal types keep the order of their first offer: offers with meals A, B, A
  // become two cards, A with two offers and B with one.
  return {
    offers: groups.flatMap(({ offers }) => offers),
    groupedRoomMealTypeOffers: groups.map(({ rooms, offers }) => ({
      rooms,
      roomMealTypeOffers: [...new Set(offers.map(({ mealType }) => mealType))].map((mealType) => ({
        mealType,
        offers: offers.filter((offer) => offer.mealType === mealType),
      })),
    })),
  }
}

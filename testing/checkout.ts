import { type TypedDocumentNode } from '@apollo/client'
import { type Backend } from '../backend/schema'
import { dealsOf } from '../backend/world/hotels/deals'
import { hotels } from '../backend/world/hotels/hotels'
import { PersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { withoutAbsentFields } from '#/api/client/absentValues'
import { type BookingInputSources } from '#/booking_operations/formDataToBookingInput'
import { type SearchDates } from '#/display/searchDates'
import { checkoutFormFields } from '#/rooms/form/checkoutFormFields'
import { updateCheckoutFormFields } from '#/rooms/form/updateCheckoutFormFields'
import { PricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { getPersonsEntries } from '#/rooms/selection/personsEntries'
import { getNewRoomGuestsItem, toRoomInputs } from '#/search/roomGuests'
import { addDays, getToday } from '#/ui/calendar/days'

export function stayOf(nights: number, daysAhead = 40): SearchDates {
  const checkIn = addDays(getToday(), daysAhead)
  return { checkIn, checkOut: addDays(checkIn, nights) }
}

/** The id of a good hotel that has just these deals. */
export function hotelWith(source: 'VOYARO' | 'ZANTOR', ...deals: string[]): string {
  return hotels().find(
    (hotel) =>
      hotel.source === source &&
      hotel.stars >= 3 &&
      dealsOf(hotel)
        .map(({ deal }) => deal.type)
        .join() === deals.join(),
  )!.id
}

/** A user of the embedded backend who asks it without a screen. */
export function customerOf(backend: Backend, name: string, currency = 'EUR') {
  const headers = { authorization: `Bearer session-of-${name}`, 'x-api-currency': currency }

  /** Is rejected when the backend refuses. */
  async function ask<Data, Variables>(
    query: TypedDocumentNode<Data, Variables>,
    variables?: Variables,
  ) {
    const { data, errors } = await backend.execute({
      query,
      variables: withoutAbsentFields(variables) as Record<string, unknown>,
      headers,
    })
    if (errors) throw errors[0]
    return data as Data
  }

  /** The first offer, or the first room for two, with the form filled in and its terms accepted. */
  async function choose(propertyId: string, dates = stayOf(3)): Promise<BookingInputSources> {
    const guests = [getNewRoomGuestsItem()]
    const { searchPropertyAvailabilities } = await ask(PricedRoomsQuery, {
      id: propertyId,
      arrival: dates.checkIn,
      departure: dates.checkOut,
      requestId: 'search-1',
      rooms: toRoomInputs(guests),
      isZantor: propertyId.startsWith('ZT'),
    })
    const { pricedRoomsZantor, pricedRoomsVoyaro } = searchPropertyAvailabilities.data!
    const offer = pricedRoomsZantor?.groupedRoomMealTypeOffers[0]?.roomMealTypeOffers[0]?.offers[0]
    const zantorOfferSelection = offer && { offer, requestId: 'search-1' }
    const roomsSelections = pricedRoomsVoyaro?.rooms
      .flatMap(({ roomId, rates: [rate] }) =>
        getPersonsEntries(rate!).map(({ persons, price }) => ({
          key: { roomId, rateId: rate!.rate.id, rateName: rate!.rate.name, persons },
          price: { state: 'known', price } as const,
          roomsCount: 1,
          roomsWithChildren: [],
        })),
      )
      .filter(({ key }) => key.persons === 2)
      .slice(0, 1)

    const { user } = await ask(PersonalInfoGetQuery)
    updateCheckoutFormFields(user.auth.current, zantorOfferSelection)
    const form = { ...checkoutFormFields(), termsAccepted: true }
    for (const { adultGuests } of form.roomsGuestsDetails) {
      Object.assign(adultGuests[1]!, { firstName: 'Mira', lastName: 'Dorvelan' })
    }
    return { propertyId, dates, guests, zantorOfferSelection, roomsSelections, form }
  }

  return { ask, choose }
}

import { type TypedDocumentNode } from '@apollo/client'
import { type Backend } from '../backend/schema'
import { dealsOf } from '../backend/world/hotels/deals'
import { hotels } from '../backend/world/hotels/hotels'
import { PersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { withoutAbsentFields } from '#/api/client/absentValues'
import { type BookingInputSources } from '#/booking_operations/formDataToBookingInput'
import { beginCheckout } from '#/rooms/form/checkout'
import { updateCheckoutFormFields } from '#/rooms/form/updateCheckoutFormFields'
import { couple, firstOffer, selectionsForTwo } from './chosenRooms'
import { askPricedRooms, stayOf } from './pricedRooms'

/** Far enough ahead for a deposit. */
export const laterStayOf = (nights: number, daysAhead = 40) => stayOf(nights, daysAhead)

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
  async function choose(propertyId: string, dates = laterStayOf(3)): Promise<BookingInputSources> {
    const guests = couple
    const priced = await askPricedRooms(propertyId, guests, dates, headers, backend)
    const zantorOfferSelection = firstOffer(priced)
    const roomsSelections = zantorOfferSelection ? undefined : selectionsForTwo(priced).slice(0, 1)

    const { user } = await ask(PersonalInfoGetQuery)
    const checkout = beginCheckout(zantorOfferSelection)
    updateCheckoutFormFields(checkout, user.auth.current)
    const form = { ...checkout.form(), termsAccepted: true }
    for (const { adultGuests } of form.roomsGuestsDetails) {
      Object.assign(adultGuests[1]!, { firstName: 'Mira', lastName: 'Dorvelan' })
    }
    return { propertyId, dates, guests, zantorOfferSelection, roomsSelections, form }
  }

  return { ask, choose }
}

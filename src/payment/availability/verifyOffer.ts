import { type ApolloClient } from '@apollo/client'
import { ask } from '#/api/ask'
import { toCancelPoliciesInput, toPriceInput } from '#/booking_operations/bookingInput'
import { type ChangedOfferParams } from '#/booking_operations/changedOfferParams'
import {
  fetchBookingProcessConditions,
  type UserBookingProcessConditionResponse,
} from '#/booking_operations/UserBookingProcessConditionsQuery'
import { reportError } from '#/reporting/reportError'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { type Stay } from '#/search/stay'
import { VerifyPropertyAvailabilityQuery } from './VerifyPropertyAvailabilityQuery'

export interface ChosenOffer {
  propertyId: string
  selection: ZantorOfferSelection
  stay: Stay
}

export type Verdict =
  | { kind: 'bookable'; selection: ZantorOfferSelection }
  | { kind: 'changed'; selection: ZantorOfferSelection; changes: ChangedOfferParams | null }
  | { kind: 'userCannotBook'; conditions: UserBookingProcessConditionResponse }
  /** The supplier does not stand by the offer. */
  | { kind: 'unavailable' }

/** Asks whether the user may book at all, and then whether the supplier still sells the offer. */
export async function verifyOffer(client: ApolloClient, chosen: ChosenOffer): Promise<Verdict> {
  const conditions = await fetchBookingProcessConditions(client, {
    propertyId: chosen.propertyId,
    arrivalDate: chosen.stay.dates.checkIn,
    price: chosen.selection.offer.price,
  })
  if (!conditions) throw new Error('userBookingProcessConditions - empty response')
  if (!conditions.allowedToBook) return { kind: 'userCannotBook', conditions }
  return askSupplier(client, chosen)
}

async function askSupplier(client: ApolloClient, chosen: ChosenOffer): Promise<Verdict> {
  const data = await ask(client, VerifyPropertyAvailabilityQuery, { input: inputOf(chosen) })
  if (!data) throw new Error('verifyPropertyAvailability - empty response')

  const { selection } = chosen
  const { status, requestId, updatedOffer, changedOfferParams } = data.verifyPropertyAvailability
  if (status === 'OK') {
    return { kind: 'bookable', selection: { ...selection, offer: updatedOffer ?? selection.offer } }
  }
  if (status === 'CHANGED' && updatedOffer) {
    const updated = { ...selection, offer: updatedOffer, requestId }
    return { kind: 'changed', selection: updated, changes: changedOfferParams }
  }
  report(status === 'CHANGED' ? 'CHANGED - empty updatedOffer' : status)
  return { kind: 'unavailable' }
}

function inputOf({ propertyId, selection: { offer, requestId }, stay: { dates } }: ChosenOffer) {
  return {
    propertyId,
    arrival: dates.checkIn,
    departure: dates.checkOut,
    masterRateId: offer.masterRateId,
    mealType: offer.mealType,
    meshId: offer.meshId,
    price: toPriceInput(offer.price),
    requestId: requestId ?? '',
    rooms: offer.rooms.map(({ occupancyAdults, occupancyChildren, rateId, roomType }) => ({
      adultsCount: occupancyAdults,
      childrenAges: occupancyChildren.filter((age) => age !== null),
      rateId,
      roomType,
    })),
    cancelPolicies: offer.cancelPolicies.map(toCancelPoliciesInput),
  }
}

function report(message: string) {
  reportError(message, 'VerifyAvailabilityScreen')
}

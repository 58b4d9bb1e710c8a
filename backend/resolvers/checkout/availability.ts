/*
 * Tells whether a stay can still be had at the price the client has seen. The input is read into a
 * house, a stay and a fresh quote, and the first outcome that fits is returned: an error, a bare
 * change, an OK, or a change with an updated offer.
 */
import { type Answers } from '../../joinAnswers'
import { type Request } from '../../request'
import { findProperty } from '../../world/hotels/properties'
import { revisedMark } from '../../world/payments/revisedOffers'
import { readStay } from '../rooms/stayInput'
import { isRevised, type OfferInput, offerUpdateAnswer, readOffer } from './offerInput'
import { isPriceOf, type PriceInput } from './priceInput'

interface VerifyInput extends OfferInput {
  propertyId: string
  arrival: string
  departure: string
  requestId: string
  price: PriceInput
}

/** Stays of so many nights bring out the supplier's less happy answers. */
const nightsFor = { revised: 23, vanished: 24, changedWithoutOffer: 25 }

export const availabilityAnswers = {
  verifyPropertyAvailability({ input }: { input: VerifyInput }, request: Request) {
    const { requestId } = input
    const { world } = request
    const house = findProperty(input.propertyId)
    const stay = readStay(input)
    const nights = stay.departure - stay.arrival
    const quote = house && readOffer(house, stay, input, request)

    const isGone = stay.arrival < world.today || nights === nightsFor.vanished
    // The missing quote, which also stands for an unknown house, must be ruled out before the
    // vacancies are asked about it.
    if (!quote || isGone || !world.vacancies.areFree(quote)) {
      return { status: 'UNEXPECTED_ERROR', requestId }
    }
    if (nights === nightsFor.changedWithoutOffer) return { status: 'CHANGED', requestId }

    // An offer that was revised once is not revised again; otherwise a client that accepts the
    // update would be told of a change each time.
    const revisesIt = nights === nightsFor.revised && !isRevised(input)
    if (!revisesIt && isPriceOf(quote, input.price, request)) return { status: 'OK', requestId }
    return {
      status: 'CHANGED',
      requestId: requestId + revisedMark,
      ...offerUpdateAnswer(quote, input, revisesIt, request),
    }
  },
} satisfies Answers

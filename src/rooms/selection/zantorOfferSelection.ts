import type { PricedZantorOffer } from '../pricedRoomsFields'

/** The chosen offer of the supplier, on its way from the hotel's page to the payment. */
export interface ZantorOfferSelection {
  offer: PricedZantorOffer
  /** That of the answer that held the offer. The list of offers leaves it to the hotel's page. */
  requestId?: string
  /** The Nivolets that the property's price deal takes for this stay. */
  priceDealValueTotal?: number
}

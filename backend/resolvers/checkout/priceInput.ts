import { type Request } from '../../request'
import { type Quote } from '../../world/inventory/priceStay'
import { priceAnswer } from '../rooms/quote'

export interface PriceInput {
  value: number
  currency: string
}

/** Whether the customer was shown what the stay costs now. */
export function isPriceOf(quote: Quote, shown: PriceInput, request: Request) {
  const { value, currency } = priceAnswer(quote, request)
  return shown.currency === currency && Math.abs(shown.value - value) < 1e-6
}

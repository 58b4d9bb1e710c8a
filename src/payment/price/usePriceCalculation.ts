import { useApolloClient } from '@apollo/client/react'
import { type BookingInput } from '#/booking_operations/bookingInput'
import { fetchFinalPrice } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { fetchBookingProcessConditions } from '#/booking_operations/UserBookingProcessConditionsQuery'
import { type Price } from '#/display/priceFields'
import { reportError } from '#/reporting/reportError'
import { reportContext } from '../reportContext'
import { useLatestAnswer } from '#/api/useLatestAnswer'

/** What the booking costs, with the conditions for the amount that is then left to pay. */
export function usePriceCalculation(input: BookingInput | undefined, payDepositOnly: boolean) {
  const client = useApolloClient()

  const calculate = async (input: BookingInput) => {
    const calculation = await fetchFinalPrice(client, input)
    if (!calculation) return undefined

    const { propertyId, arrival, optionsVoyaro } = input.data
    const { bookingFinalPrice, depositPrice } = calculation
    const check = (price: Price) =>
      fetchBookingProcessConditions(client, { propertyId, arrivalDate: arrival, price })
    const checkOfWhole = check(bookingFinalPrice)
    if (optionsVoyaro) {
      const [whole, conditions] = await Promise.all([
        checkOfWhole,
        payDepositOnly ? check(depositPrice) : checkOfWhole,
      ])
      if (!whole || !conditions) return undefined
      // The deposit's own amount says nothing of that: it may be too low for one.
      const { isDepositPaymentPossible } = whole
      return { calculation, conditions: { ...conditions, isDepositPaymentPossible } }
    }
    // A supplier's offer keeps the ways to pay of the first check, and so does not wait for this one.
    checkOfWhole.then(
      (conditions) => conditions || reportError('Empty response', reportContext),
      (error: Error) => reportError(error.message, reportContext),
    )
    return { calculation, conditions: undefined }
  }
  return useLatestAnswer(input, calculate, reportContext)
}

import { useApolloClient } from '@apollo/client/react'
import { type BookingInput } from '#/booking_operations/bookingInput'
import { fetchFinalPrice } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { fetchBookingProcessConditions } from '#/booking_operations/UserBookingProcessConditionsQuery'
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
    const price = payDepositOnly ? calculation.depositPrice : calculation.bookingFinalPrice
    const check = fetchBookingProcessConditions(client, { propertyId, arrivalDate: arrival, price })
    if (optionsVoyaro) {
      const conditions = await check
      return conditions && { calculation, conditions }
    }
    // A supplier's offer keeps the ways to pay of the first check, and so does not wait for this one.
    check.then(
      (conditions) => conditions || reportError('Empty response', reportContext),
      (error: Error) => reportError(error.message, reportContext),
    )
    return { calculation, conditions: undefined }
  }
  return useLatestAnswer(input, calculate, reportContext)
}

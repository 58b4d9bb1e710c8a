import { useEffect } from 'react'
import { unsettledPayments } from './unsettledPayment'

let count = 0

/** Whether a screen is waiting to learn if a payment has become a booking, or has yet to tell of it. */
export const isOutcomeOpen = () =>
  count > 0 ||
  Object.values(unsettledPayments()).some((payments) =>
    payments.some(({ isOnConfirmation }) => isOnConfirmation),
  )

/** For such a screen. If the session ends, the screen goes with it, and the app must speak for it. */
export function useOpenOutcome(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return
    count++
    return () => void count--
  }, [isOpen])
}

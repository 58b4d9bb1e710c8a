import { type Booking } from '../bookings/booking'
import { sumUp } from '../bookings/sums'
import { type Quote } from '../inventory/priceStay'
import { type Price } from '../prices'
import { type PaymentFlow } from './conditions'

export const bookingStatuses = [
  'BOOKING_CREATED',
  'BOOKING_NUMBER_GENERATED',
  'BOOKING_ERROR_ZANTOR_STATUS_UNKNOWN',
  'BOOKING_ERROR_BAD_PROPERTY_ID',
  'BOOKING_ERROR_DATE_IN_THE_PAST',
  'BOOKING_ERROR_DISCOUNT_REJECTED',
  'BOOKING_ERROR_GENERIC',
  'BOOKING_ERROR_NOT_ENOUGH_FUNDS',
  'BOOKING_ERROR_NOT_ENOUGH_ROOMS',
  'BOOKING_ERROR_OFFER_PRICECHECK_FAILED',
  'BOOKING_ERROR_PACKAGE_NOT_AVAILABLE',
  'BOOKING_ERROR_PAYMENT_REJECTED',
  'BOOKING_ERROR_PRICE_CHANGED',
] as const

type BookingStatus = (typeof bookingStatuses)[number]

/** One attempt to pay a booking. Nothing is charged, spent or taken before it is booked. */
export interface Payment {
  id: number
  flow: PaymentFlow | 'INQUIRY'
  /** As it will stand in its customer's list. */
  booking: Booking
  quote: Quote
  /** The money that this payment takes, as the customer was shown it. */
  amount: Price
  state: PaymentState
  /** Whoever has it may pay: it stands in the address of the provider's page, or goes to the card kit. */
  secret: string
  returnUrl?: string
  /** The newest one that was sent for an e-payment. */
  pin?: string
  /** The e-payment that pays the rest. */
  ePayment?: Payment
  /** How it is to end, for trying things out. */
  fate?: BookingStatus
}

type PaymentState =
  /** Waits for the customer: for a card, a PIN, or a press on the provider's page. */
  | { kind: 'open' }
  /** The customer has agreed. An e-payment now waits for its main payment, a page for the return. */
  | { kind: 'authorised' }
  | { kind: 'abandoned' }
  | { kind: 'ended'; status: BookingStatus; at: number }

export const isUnderWay = ({ state }: Payment) =>
  state.kind === 'open' || state.kind === 'authorised'

export function isBooked({ state }: Payment) {
  return state.kind === 'ended' && standsForBooking(state.status)
}

export function end(payment: Payment, status: BookingStatus) {
  payment.state = { kind: 'ended', status, at: Date.now() }
  if (payment.ePayment) payment.ePayment.state = payment.state
}

/** Whether nothing is left to pay in money. */
export function isCovered(booking: Booking) {
  return sumUp(booking, (euroCents) => euroCents, booking.arrival).toPay === 0
}

export function standsForBooking(status: BookingStatus) {
  return status === 'BOOKING_CREATED' || status === 'BOOKING_ERROR_ZANTOR_STATUS_UNKNOWN'
}

import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { readDay } from '#/i18n/dates'
import { messages } from './messages'

type Inquiry = Pick<Booking, 'anfrageStatus' | 'isCancelled' | 'hotelComment' | 'userComment'>

/** What the thread of an inquiry says. The status gives badge and title; a cancellation, the rest. */
export function getInquiryThread({ anfrageStatus: status, isCancelled, ...comments }: Inquiry) {
  const isWaiting = status === 'WAITING_FOR_HOTEL' || status === 'WAITING_FOR_USER'
  const hasEnded =
    status === 'HOTEL_CANCELLED' || status === 'USER_CANCELED' || status === 'REJECTED'
  const isCrossedOut = isCancelled || hasEnded
  const messageOfStatus = status ? automaticMessages[status] : undefined
  const openPriceTitle = isWaiting ? messages.priceNonBindingTitle : messages.priceBindingTitle

  return {
    badgeType: hasEnded ? 'CancelledInquiry' : 'Anfrage',
    title: status === 'WAITING_FOR_USER' ? messages.titlePending : messages.title,
    hasMessages: Boolean(messageOfStatus || comments.hotelComment || comments.userComment),
    automaticMessage: isCancelled ? messages.automaticMessageRejectedByUser : messageOfStatus,
    priceTitle: isCrossedOut ? messages.rejectedOfferTitle : openPriceTitle,
    isCrossedOut,
    hasDepositNote: isWaiting || status === 'CONFIRMED',
  } as const
}

export const datesOf = ({ arrival, departure }: Pick<Booking, 'arrival' | 'departure'>) =>
  `${readDay(arrival).format('ddd D MMM')} - ${readDay(departure).format('ddd D MMM YYYY')}`

/** The part that is paid first, as far as the thread shows one. */
export function getDeposit(
  booking: Pick<Booking, 'anfrageStatus' | 'depositPercent' | 'depositPrice'>,
) {
  const { anfrageStatus, depositPercent: percentage, depositPrice: price } = booking
  const isShown = anfrageStatus !== 'HOTEL_CANCELLED' && percentage !== null && price.value > 0
  return isShown ? { percentage, price } : undefined
}

const automaticMessages = {
  WAITING_FOR_HOTEL: messages.automaticMessageNonBinding,
  HOTEL_CANCELLED: messages.automaticMessageRejectedByHotel,
  USER_CANCELED: messages.automaticMessageRejectedByUser,
  WAITING_FOR_USER: undefined,
  CONFIRMED: undefined,
  REJECTED: undefined,
}

import { getOfferedMethods } from '#/booking_operations/paymentMethods'
import { type DealType, getPriceDeal } from '#/display/property/deals'
import { type MessageDescriptor } from '#/i18n/localization'
import { type Customer } from './GetGenericPropertyQuery'
import { messages } from '../messages'

type BookingGate =
  /** The reason is in the backend's words or in ours. */
  | { isOpen: false; reason: string | MessageDescriptor }
  | { isOpen: true; isOnlyEvoucherUsable: boolean }

/**
 * Nobody fills in a form for a stay that they may not book or cannot pay. An e-voucher pays no rooms of
 * the own inventory.
 */
export function getBookingGate(customer: Customer, paysOwnRooms: boolean): BookingGate {
  const { isCashbackUser, directCashbacknfo } = customer.userCashbackStatus
  const { allowedToBook, validationMessage, availablePaymentMethods } =
    customer.userBookingProcessConditions
  if (!allowedToBook) {
    return { isOpen: false, reason: validationMessage || messages.userCannotBookDescription }
  }

  const isOtherMethodUsable = getOfferedMethods(availablePaymentMethods).length > 0
  const isEvoucherUsable =
    !paysOwnRooms &&
    isCashbackUser &&
    (directCashbacknfo?.eVoucherPrice?.value ?? 0) > 0 &&
    availablePaymentMethods.includes('KELMORA_PSP')
  return isOtherMethodUsable || isEvoucherUsable
    ? { isOpen: true, isOnlyEvoucherUsable: !isOtherMethodUsable }
    : { isOpen: false, reason: messages.paymentMethodsNotAvailable }
}

/** For rooms of the own inventory only the payment step learns how many points are needed. */
export function canUsePriceDeal(
  { userCashbackStatus, userBookingProcessConditions }: Customer,
  dealTypes: DealType[] | null,
  pointsNeeded = 0,
) {
  return (
    getPriceDeal(dealTypes) !== undefined &&
    userCashbackStatus.isCashbackUser &&
    (userCashbackStatus.directCashbacknfo?.cashbackTotalPoints ?? 0) >= pointsNeeded &&
    userBookingProcessConditions.availablePaymentMethods.includes('KELMORA_PSP')
  )
}

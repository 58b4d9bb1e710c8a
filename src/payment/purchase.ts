import { getOfferedMethods } from '#/booking_operations/paymentMethods'
import { type PaymentFlow } from '#/booking_operations/UserBookingProcessConditionsQuery'
import { type CashbackStatusResponse } from '#/booking_operations/UserCashbackStatusQuery'
import { type PropertySnapshot } from '#/checkout/details/propertySnapshot'
import { getFixedPriceDeal } from '#/display/property/deals'
import { type CheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { type ChosenRooms } from '#/rooms/selection/chosenRooms'
import { type Stay } from '#/search/stay'

/** What is being paid for. */
export interface Purchase extends ChosenRooms, Stay {
  property: PropertySnapshot
}

/** What the user can pay it with. */
export interface Means {
  availablePaymentMethods: PaymentFlow[]
  kelmoraPspAvailable: boolean
  otherMethodAvailable: boolean
  userCashbackStatus: CashbackStatusResponse
}

export function getMeans(
  availablePaymentMethods: PaymentFlow[],
  userCashbackStatus: CashbackStatusResponse,
): Means {
  return {
    availablePaymentMethods,
    kelmoraPspAvailable: availablePaymentMethods.includes('KELMORA_PSP'),
    otherMethodAvailable: getOfferedMethods(availablePaymentMethods).length > 0,
    userCashbackStatus,
  }
}

/** With e-vouchers and cashback. They pay a supplier's offer, and never rooms of the own inventory. */
export function canSpendBalances({ roomsSelections }: Purchase, means: Means) {
  return !roomsSelections && means.userCashbackStatus.isCashbackUser && means.kelmoraPspAvailable
}

/** What every booking input of the purchase is built from, whatever is chosen to pay it with. */
export function getInputSources({ property, ...stay }: Purchase, form: CheckoutFormFields) {
  return {
    ...stay,
    form,
    propertyId: property.id,
    isAurelis: property.aurelis,
    isFixedPriceDeal: getFixedPriceDeal(property.dealTypes) !== undefined,
  }
}

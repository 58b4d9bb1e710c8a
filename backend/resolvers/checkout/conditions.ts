/*
 * Tells the app what a user may do before paying: whether and how they can book a property, and
 * which balances they hold. The first resolver finds the property, lets conditionsOf judge it and
 * flattens the result into flags and texts. The second reads the balances from the till and prices
 * them for the request.
 */
import { type InputOf } from '../../inputOf'
import { type Answers } from '../../joinAnswers'
import { refusal } from '../../refusal'
import { dayOfIsoDate } from '../../world/days'
import { findProperty } from '../../world/hotels/properties'
import { conditionsOf } from '../../world/payments/conditions'

export const conditionAnswers = {
  auth: {
    userBookingProcessConditions(
      { input }: { input: InputOf<'UserBookingProcessConditionInput'> },
      { user, world },
    ) {
      const property = findProperty(input.propertyId)
      if (!property) throw refusal('BAD_USER_INPUT', `There is no property ${input.propertyId}.`)
      // The arrival date is optional; without it the conditions are worked out with no arrival
      // day.
      const arrival = input.arrivalDate ? dayOfIsoDate(input.arrivalDate) : undefined
      const conditions = conditionsOf(user, property, arrival, world)
      // A refusal by the conditions is part of the answer, not an error. Without one the list is
      // empty and both flags for help are false.
      const helps = conditions.refusal?.helps ?? []
      return {
        allowedToBook: !conditions.refusal,
        validationMessage: conditions.refusal?.reason,
        availablePaymentMethods: conditions.flows,
        showCustomerCareLink: helps.includes('customer care'),
        showRebaticaRegistration: helps.includes('registration'),
        isDepositPaymentPossible: conditions.depositPercent !== undefined,
      }
    },

    userCashbackStatus(_: unknown, { user, world, pricing }) {
      if (!user.hasCashbackConnection) return { isCashbackUser: false }
      const balances = world.till.balancesOf(user)
      // Balances are in euro cents, so they are exchanged before they become a price. The nivolets
      // are points and go out as they are.
      const price = (euroCents: number) => pricing.price(pricing.exchange(euroCents))
      return {
        isCashbackUser: true,
        directCashbacknfo: {
          eVoucherPrice: price(balances.evouchers),
          eVoucherOnBehalfOfMarketerPrice: user.isMarketer
            ? price(balances.evouchersOfMarketer)
            : undefined,
          cashbackTotalPrice: price(balances.cashback),
          tessarinPrice: price(balances.direvodiz),
          cashbackTotalPoints: balances.nivolets,
        },
      }
    },
  },
} satisfies Answers

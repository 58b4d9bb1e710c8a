import { useApolloClient, useReactiveVar } from '@apollo/client/react'
import { type ReactNode } from 'react'
import { combine, useLatestAnswer } from '#/api/useLatestAnswer'
import {
  fetchBookingProcessConditions,
  type UserBookingProcessConditionResponse,
} from '#/booking_operations/UserBookingProcessConditionsQuery'
import { fetchUserCashbackStatus } from '#/booking_operations/UserCashbackStatusQuery'
import { messages } from '#/checkout/messages'
import { OwnCheckout } from '#/checkout/OwnCheckout'
import { Refusal } from '#/checkout/Refusal'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useCheckout } from '#/rooms/form/checkout'
import { getChosenAmount, hasOneChoice } from '#/rooms/selection/chosenRooms'
import { useCheckoutState } from '#/rooms/selection/useCheckoutState'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { useBillingCountry } from './method/useBillingCountry'
import { PaymentForm } from './PaymentForm'
import { AwaitedAnswer } from './price/AwaitedAnswer'
import { canSpendBalances, getMeans, type Means, type Purchase } from './purchase'
import { reportContext } from './reportContext'

/** The second step of the checkout. It finds out whether and with what the user may pay. */
export default function CheckoutDetailsPaymentScreen() {
  const { property, isPriceDealEnabled, dates, guests, roomsSelections } =
    useRouteParams<'CheckoutDetailsPayment'>()
  useStatusBar('DarkContentWhite')
  if (!property) return null
  return (
    <OwnCheckout>
      <Payment
        opened={{ property, dates, guests, roomsSelections }}
        isPriceDealEnabled={isPriceDealEnabled ?? false}
      />
    </OwnCheckout>
  )
}

function Payment({
  opened,
  isPriceDealEnabled,
}: {
  opened: Purchase
  isPriceDealEnabled: boolean
}) {
  const localize = useLocalize()
  const client = useApolloClient()
  const { scrollPosY, scrollProps } = useScrollPosY()
  const { property, dates } = opened
  useBillingCountry()
  const [rooms, setRoomsSelections] = useCheckoutState({
    id: property.id,
    dates,
    state: opened.roomsSelections,
  })
  const zantorOfferSelection = useReactiveVar(useCheckout().offer)
  const purchase = {
    ...opened,
    roomsSelections: opened.roomsSelections && rooms,
    zantorOfferSelection,
  }

  const conditions = useLatestAnswer(
    { propertyId: property.id, arrivalDate: dates.checkIn, price: getChosenAmount(purchase) },
    (input) => fetchBookingProcessConditions(client, input),
    reportContext,
  )
  const cashback = useLatestAnswer('balances', () => fetchUserCashbackStatus(client), reportContext)
  const checks = combine([conditions, cashback])

  const framed = (content: ReactNode, title = localize(messages.paymentTitle)) => (
    <HeaderScreenContainer title={title} scrollPosY={scrollPosY}>
      {content}
    </HeaderScreenContainer>
  )

  if (!conditions.answer || !cashback.answer) return framed(<AwaitedAnswer {...checks} />)

  const means = getMeans(conditions.answer.availablePaymentMethods, cashback.answer)
  const refusal = getRefusal(conditions.answer, purchase, means)
  if (refusal) return framed(<Refusal reason={refusal} />, ' ')

  return framed(
    hasOneChoice(purchase) && (
      <PaymentForm
        purchase={purchase}
        setRoomsSelections={setRoomsSelections}
        means={means}
        checks={checks}
        isPriceDealEnabled={isPriceDealEnabled}
        reloadBalances={cashback.askAgain}
        scrollProps={scrollProps}
      />
    ),
  )
}

/** Why nothing can be booked: in the backend's words, or in ours. */
function getRefusal(
  conditions: UserBookingProcessConditionResponse,
  purchase: Purchase,
  means: Means,
) {
  if (!conditions.allowedToBook) {
    return conditions.validationMessage || messages.userCannotBookDescription
  }
  return canSpendBalances(purchase, means) || means.otherMethodAvailable
    ? undefined
    : messages.paymentMethodsNotAvailable
}

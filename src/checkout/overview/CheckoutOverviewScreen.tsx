/*
 * Shows the chosen stay for a last check and leads on to the details step. The choice comes from
 * two sources: rooms of the own inventory arrive in the route's params and are kept here as state,
 * while a supplier's offer is read from the checkout. The state runs through the hooks that keep
 * its prices and add them up, and the result goes to both the list of rooms and the bar with the
 * total. Pressing the book button passes on the selections as they stand here, not as they
 * arrived.
 */
import { useReactiveVar } from '@apollo/client/react'
import { Animated, StyleSheet } from 'react-native'
import { getPriceDeal } from '#/display/property/deals'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { hasOneChoice } from '#/rooms/selection/chosenRooms'
import { useKeptPrices } from '#/rooms/selection/presentPrices'
import { type SetRoomsSelections, withoutFailedPrices } from '#/rooms/selection/roomsSelections'
import { useTotalPrice } from '#/rooms/selection/totalPrice'
import { useCheckoutState } from '#/rooms/selection/useCheckoutState'
import { useHasCheckInPassed } from '#/search/stay'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { CheckInPassed } from '../CheckInPassed'
import { OwnCheckout } from '../OwnCheckout'
import { CheckoutBookingDetails } from '../summary/CheckoutBookingDetails'
import { CheckoutOverviewSummary } from './CheckoutOverviewSummary'
import { messages } from './messages'

/** A last look at the stay and its total, before the person is asked who they are. */
export default function CheckoutOverviewScreen() {
  // `Overview` is a component of its own so that its hooks run inside `OwnCheckout`.
  return (
    <OwnCheckout>
      <Overview />
    </OwnCheckout>
  )
}

function Overview() {
  const localize = useLocalize()
  const { navigate, goBack } = useNavigate()
  const { checkout, property, dates, guests, ...route } = useRouteParams<'CheckoutOverview'>()
  // Subscribes to the offer, so a change to it in the checkout renders the screen again.
  const zantorOfferSelection = useReactiveVar(checkout.offer)
  const { scrollPosY, scrollProps } = useScrollPosY()
  const [selections, setSelections] = useCheckoutState({
    id: property.id,
    dates,
    state: route.roomsSelections,
  })
  // Gets the setter too, as prices that arrive are written back into the selections. It uses
  // `setSelections` directly, so they are not reported to the hotel's page.
  useKeptPrices(
    { id: property.id, dates, guests },
    selections,
    setSelections,
    route.arePricesOutdated,
  )
  const roomsPrice = useTotalPrice(selections)
  const hasCheckInPassed = useHasCheckInPassed(dates)
  useStatusBar('DarkContentWhite')

  // Keeps "no own rooms were handed over" (undefined, as with an offer) apart from "no rooms are
  // left" (an empty list, which is truthy and passes). The bar offers to select rooms only for the
  // latter.
  const roomsSelections = route.roomsSelections && selections
  const chosen = { roomsSelections, zantorOfferSelection }
  // A change made by the person goes to the state here and, where the route brought a setter, to
  // the hotel's page, so both show the same rooms after going back.
  const setRoomsSelections: SetRoomsSelections = (change) => {
    setSelections(change)
    route.setRoomsSelections?.(change)
  }

  // A passed check-in wins over any choice and hides the bar, so nothing can be booked. Without a
  // passed date and without a valid choice, only the header remains.
  return (
    <HeaderScreenContainer title={localize(messages.title)} scrollPosY={scrollPosY}>
      {hasCheckInPassed && <CheckInPassed />}
      {!hasCheckInPassed && hasOneChoice(chosen) && (
        <>
          <Animated.ScrollView {...scrollProps} contentContainerStyle={styles.content}>
            <CheckoutBookingDetails
              {...chosen}
              setRoomsSelections={setRoomsSelections}
              propertyId={property.id}
              isAurelis={property.aurelis}
              isAurelisDeal={getPriceDeal(property.dealTypes)?.client === 'AURELIS'}
              cashbackInfo={property.cashbackInfo}
              fromDate={dayjs(dates.checkIn)}
              toDate={dayjs(dates.checkOut)}
              checkInTime={route.checkInTime}
              checkOutTime={route.checkOutTime}
              guests={guests}
              showTitle={false}
              showPrice={false}
            />
          </Animated.ScrollView>
          <CheckoutOverviewSummary
            {...chosen}
            isAurelis={property.aurelis}
            cashbackInfo={property.cashbackInfo}
            totalPrice={zantorOfferSelection?.offer.price ?? roomsPrice}
            onBookPress={() =>
              navigate('CheckoutDetails', {
                checkout,
                propertyId: property.id,
                dates,
                guests,
                roomsSelections,
              })
            }
            onCheckAvailabilityPress={goBack}
            onTryAgainPress={() => setSelections(withoutFailedPrices)}
          />
        </>
      )}
    </HeaderScreenContainer>
  )
}

/**
 * `paddingTop` has to come after `padding` in meaning: it replaces the gutter at the top by one
 * that starts below the title.
 */
const styles = StyleSheet.create({
  content: {
    ...Elements.column,
    padding: Sizes.gutter,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter,
  },
})

import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { getInitialDates } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { logEvent } from '#/reporting/analytics'
import { emptySelections } from '#/rooms/selection/roomsSelections'
import { totalAmount } from '#/rooms/selection/totalPrice'
import { getNewRoomGuestsItem } from '#/search/roomGuests'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { ErrorBlock } from '../ErrorBlock'
import { getBookingGate } from './bookingGate'
import { DetailsForm } from './DetailsForm'
import { useCheckoutPropertyQuery } from './GetGenericPropertyQuery'
import { messages } from './messages'

/** The first step of a booking, and the only one of an inquiry: who books, and who travels. */
export default function CheckoutDetailsScreen() {
  const localize = useLocalize()
  const {
    propertyId = '',
    dates = getInitialDates(),
    guests = [getNewRoomGuestsItem()],
    roomsSelections,
    zantorOfferSelection,
    isInquiry = false,
  } = useRouteParams<'CheckoutDetails'>()
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')
  useEffect(() => logEvent('checkout_view_opened'), [])

  const hasOneChoice = !roomsSelections !== !zantorOfferSelection
  const price = hasOneChoice
    ? (zantorOfferSelection?.offer.price ?? totalAmount(roomsSelections ?? emptySelections))
    : totalAmount(emptySelections)
  const result = useCheckoutPropertyQuery(propertyId, dates.checkIn, price)
  const isOpen =
    result.state === 'data' &&
    result.data.genericProperty &&
    getBookingGate(result.data.user.auth).isOpen
  const title = localize(isInquiry ? messages.bookingInquiry : messages.title)

  return (
    <HeaderScreenContainer title={isOpen ? title : undefined} scrollPosY={scrollPosY}>
      <QueryView result={result}>
        {({ genericProperty: property, user }) => {
          if (!property) return null
          const gate = getBookingGate(user.auth)
          if (!gate.isOpen) {
            const { reason } = gate
            return (
              <View style={styles.refusal}>
                <ErrorBlock text={typeof reason === 'string' ? reason : localize(reason)} />
              </View>
            )
          }
          return (
            hasOneChoice && (
              <DetailsForm
                stay={{ dates, guests, roomsSelections, zantorOfferSelection }}
                property={property}
                customer={user.auth}
                isInquiry={isInquiry}
                isOnlyEvoucherUsable={gate.isOnlyEvoucherUsable}
                scrollProps={scrollProps}
              />
            )
          )
        }}
      </QueryView>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  refusal: { ...Elements.column, padding: Sizes.gutter, paddingTop: defaultTitleOutputPosY },
})

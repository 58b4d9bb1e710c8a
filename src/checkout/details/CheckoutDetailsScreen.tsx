/*
 * Draws the screen where the details of a booking or an inquiry are filled in. The stay is put
 * together from the route parameters and the offer held by the checkout, and its amount goes into
 * one query for the property and the customer. The answer passes the booking gate first, then the
 * look at the check-in, and only then reaches the form, so a refusal is shown even when check-in
 * has passed too.
 */
import { useReactiveVar } from '@apollo/client/react'
import { useEffect } from 'react'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { logEvent } from '#/reporting/analytics'
import { useResumableCheckout } from '#/rooms/form/useResumableCheckout'
import { getChosenAmount, hasOneChoice } from '#/rooms/selection/chosenRooms'
import { useHasCheckInPassed } from '#/search/stay'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { CheckInPassed } from '../CheckInPassed'
import { OwnCheckout } from '../OwnCheckout'
import { Refusal } from '../Refusal'
import { getBookingGate } from './bookingGate'
import { DetailsForm } from './DetailsForm'
import { type Customer, useCheckoutPropertyQuery } from './GetGenericPropertyQuery'
import { messages } from '../messages'

/** The first step of a booking, and the only one of an inquiry: who books, and who travels. */
export default function CheckoutDetailsScreen() {
  return (
    <OwnCheckout>
      <Details />
    </OwnCheckout>
  )
}

function Details() {
  const localize = useLocalize()
  const {
    checkout,
    propertyId = '',
    dates,
    guests,
    roomsSelections,
    isInquiry = false,
    arePricesOutdated,
  } = useRouteParams<'CheckoutDetails'>()
  const zantorOfferSelection = useReactiveVar(checkout.offer)
  const hasCheckInPassed = useHasCheckInPassed(dates)
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')
  // Logged once per mount whatever the query answers, so a refused stay counts as well.
  useEffect(() => logEvent('checkout_view_opened'), [])

  const stay = { dates, guests, roomsSelections, zantorOfferSelection }
  const result = useCheckoutPropertyQuery(propertyId, dates.checkIn, getChosenAmount(stay))
  // Selected rooms of a booking pass true, which rules out the e-voucher. The same rooms in an
  // inquiry pass false.
  const getGate = (customer: Customer) =>
    getBookingGate(customer, roomsSelections !== undefined && !isInquiry)
  // False until there is data, but null or undefined when the property is missing, hence the
  // comparison with true below.
  const isOpen =
    result.state === 'data' && result.data.genericProperty && getGate(result.data.user.auth).isOpen
  // A hook may not be called conditionally, so the condition goes in as an argument.
  useResumableCheckout(propertyId, isInquiry, isOpen === true && !hasCheckInPassed)
  const title = localize(isInquiry ? messages.bookingInquiry : messages.detailsTitle)

  return (
    <HeaderScreenContainer title={isOpen ? title : undefined} scrollPosY={scrollPosY}>
      <QueryView result={result}>
        {({ genericProperty: property, user }) => {
          if (!property) return null
          const gate = getGate(user.auth)
          if (!gate.isOpen) return <Refusal reason={gate.reason} />
          if (hasCheckInPassed) return <CheckInPassed />
          return (
            hasOneChoice(stay) && (
              <DetailsForm
                stay={stay}
                property={property}
                customer={user.auth}
                isInquiry={isInquiry}
                arePricesOutdated={arePricesOutdated}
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

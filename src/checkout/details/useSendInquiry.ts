import { makeVar } from '@apollo/client'
import { useApolloClient, useReactiveVar } from '@apollo/client/react'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { type ResultOf } from '#/api/graphql'
import { askingAnew } from '#/api/useLatestAnswer'
import { RefusedOrder, useOrder } from '#/api/useOrder'
import { type BookingInput, type PaymentId } from '#/booking_operations/bookingInput'
import {
  type CreateDirectCheckoutQuery,
  useCreateDirectCheckout,
} from '#/booking_operations/CreateDirectCheckout'
import { messages as offerMessages } from '#/booking_operations/messages'
import { GetUserBookingsQuery } from '#/bookings/GetUserBookingsQuery'
import { refreshCache } from '#/bookings/refreshCache'
import { isSameAmount } from '#/display/price/isSameAmount'
import { type SearchDates } from '#/display/searchDates'
import { readDay } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useCheckoutFormValue } from '#/rooms/form/checkout'
import { outdatePricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { totalAmount } from '#/rooms/selection/totalPrice'
import { messages as uiMessages } from '#/ui/messages'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { Toast } from '#/ui/notices/Toast'
import { messages } from '../messages'

/** What the backend knows the inquiry by: until it is made the id of its payment, then its number. */
type Inquiry = { qzPaymentId: PaymentId } | { bookingNumber: string }

/** How often this run of the app has made each inquiry. */
const made = makeVar<Record<string, number>>({})

/**
 * One inquiry is sent once: only a failure allows another, also on a screen that was opened meanwhile.
 * Other dates or another number of guests make it another one. A refusal renews the prices on view, as one
 * that has moved would be refused again.
 */
export function useSendInquiry(
  propertyId: string,
  { checkIn, checkOut }: SearchDates,
  renewPrices: () => Promise<RoomsSelections | undefined>,
) {
  const client = useApolloClient()
  const intl = useIntl()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [createDirectCheckout] = useCreateDirectCheckout()
  const guestsNumber = useCheckoutFormValue((fields) => fields.aurelisGuestsNumber)
  const subject = `Inquiry ${propertyId} ${checkIn} ${checkOut} ${guestsNumber}`
  const order = useOrder(subject)
  const counts = useReactiveVar(made)
  const [countsBefore] = useState(counts)

  const findInquiries = async ({ data: { arrival, departure } }: BookingInput) => {
    const { data } = await client.query({
      query: GetUserBookingsQuery,
      variables: { status: 'UPCOMING' },
      ...askingAnew,
    })
    if (!data) throw new Error('findInquiries - empty data')
    return data.user.auth.bookings.items
      .filter(
        (booking) =>
          // In whatever state: its house can reply before the phone has a connection again.
          booking.bookingType === 'ANFRAGE' &&
          booking.staticPropertyData.genericPropertyId === propertyId &&
          readDay(booking.arrival).isSame(arrival, 'day') &&
          readDay(booking.departure).isSame(departure, 'day'),
      )
      .map(({ bookingNumber }) => bookingNumber)
  }

  const send = (bookingInput: BookingInput) => {
    const { email } = bookingInput.user
    // One that was made earlier for the same days is no answer to this one.
    let former: string[]
    let hasPriceChanged = false
    return order.send<Inquiry>({
      context: 'CheckoutDetailsScreen',
      async run() {
        former = await findInquiries(bookingInput).catch((error: Error) => {
          throw new RefusedOrder(error.message)
        })
        const reply = await createDirectCheckout({ bookingInput, isAnfrage: true })
        const status = reply?.user.auth.directCreateCheckout.bookingResponse?.status
        if (status && status !== 'OK') {
          outdatePricedRooms()
          const present = await renewPrices()
          hasPriceChanged =
            status === 'UPDATED_OFFER_AVAILABLE' ||
            (!!present && !isSameAmount(totalAmount(present).value, bookingInput.data.price.value))
          throw new RefusedOrder(status)
        }
        return readPaymentId(reply)
      },
      async lookUp() {
        const inquiries = await findInquiries(bookingInput)
        const bookingNumber = inquiries.find((each) => !former.includes(each))
        return bookingNumber === undefined ? undefined : { bookingNumber }
      },
      onFailure() {
        if (!hasPriceChanged) return showDefaultErrorToastMessage(intl)
        Toast.showError(localize(offerMessages.priceChanged), localize(uiMessages.defaultErrorText))
      },
      onDone(inquiry, place) {
        made({ ...made(), [subject]: (made()[subject] ?? 0) + 1 })
        if (place === 'inFront' && 'qzPaymentId' in inquiry) {
          return navigate('HostedPayment', {
            redirectUrl: '',
            qzPaymentId: inquiry.qzPaymentId,
            checkPaymentStatusImmediately: true,
            inquiryEmail: email,
          })
        }
        refreshCache(client)
        if (place === 'inFront') {
          navigate('Home')
          navigate('AurelisInquiryConfirmation', { email, ...inquiry })
        } else {
          const text = localize(messages.inquirySentText, { email })
          Toast.showSuccess(localize(messages.inquirySentTitle), text)
        }
      },
    })
  }
  return { send, isSending: order.isSending, isSent: counts[subject] !== countsBefore[subject] }
}

/** Nothing is paid, but the backend tells under this id when the inquiry has been made. */
function readPaymentId(reply?: ResultOf<typeof CreateDirectCheckoutQuery>) {
  if (!reply) throw new Error('completeInquiry - empty data')
  const { bookingResponse, createDirectCheckoutResponse } = reply.user.auth.directCreateCheckout
  if (!bookingResponse) throw new Error('completeInquiry - empty bookingResponse')
  const qzPaymentId = createDirectCheckoutResponse?.qzPaymentId
  if (qzPaymentId == null) throw new Error(bookingResponse.message)
  return { qzPaymentId }
}

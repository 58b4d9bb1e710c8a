import { makeVar } from '@apollo/client'
import { useApolloClient, useReactiveVar } from '@apollo/client/react'
import { useState } from 'react'
import { type ResultOf } from '#/api/graphql'
import { askingAnew } from '#/api/useLatestAnswer'
import { RefusedOrder, useOrder } from '#/api/useOrder'
import { type BookingInput, type PaymentId } from '#/booking_operations/bookingInput'
import {
  type CreateDirectCheckoutQuery,
  useCreateDirectCheckout,
} from '#/booking_operations/CreateDirectCheckout'
import { GetUserBookingsQuery } from '#/bookings/GetUserBookingsQuery'
import { refreshCache } from '#/bookings/refreshCache'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { Toast } from '#/ui/notices/Toast'
import { messages } from '../messages'

/** What the backend knows the inquiry by: until it is made the id of its payment, then its number. */
type Inquiry = { qzPaymentId: PaymentId } | { bookingNumber: string }

/** How many inquiries for each property this run of the app has made. */
const made = makeVar<Record<string, number>>({})

/** One inquiry is sent once: only a failure allows another, also on a screen that was opened meanwhile. */
export function useSendInquiry(propertyId: string) {
  const client = useApolloClient()
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [createDirectCheckout] = useCreateDirectCheckout()
  const order = useOrder(`Inquiry ${propertyId}`)
  const count = useReactiveVar(made)[propertyId] ?? 0
  const [countBefore] = useState(count)

  const findInquiry = async ({ data: { arrival, departure } }: BookingInput) => {
    const { data } = await client.query({
      query: GetUserBookingsQuery,
      variables: { status: 'UPCOMING' },
      ...askingAnew,
    })
    const found = data?.user.auth.bookings.items.find(
      (booking) =>
        booking.anfrageStatus === 'WAITING_FOR_HOTEL' &&
        booking.staticPropertyData.genericPropertyId === propertyId &&
        dayjs(booking.arrival).isSame(arrival, 'day') &&
        dayjs(booking.departure).isSame(departure, 'day'),
    )
    return found && { bookingNumber: found.bookingNumber }
  }

  const send = (bookingInput: BookingInput) => {
    const { email } = bookingInput.user
    return order.send<Inquiry>({
      context: 'CheckoutDetailsScreen',
      run: () => createDirectCheckout({ bookingInput, isAnfrage: true }).then(readPaymentId),
      lookUp: () => findInquiry(bookingInput),
      onDone(inquiry, place) {
        made({ ...made(), [propertyId]: (made()[propertyId] ?? 0) + 1 })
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
  return { send, isSending: order.isSending, isSent: count > countBefore }
}

/** Nothing is paid, but the backend tells under this id when the inquiry has been made. */
function readPaymentId(reply?: ResultOf<typeof CreateDirectCheckoutQuery>) {
  if (!reply) throw new Error('completeInquiry - empty data')
  const { bookingResponse, createDirectCheckoutResponse } = reply.user.auth.directCreateCheckout
  if (!bookingResponse) throw new Error('completeInquiry - empty bookingResponse')
  if (bookingResponse.status !== 'OK') throw new RefusedOrder(bookingResponse.status)
  const qzPaymentId = createDirectCheckoutResponse?.qzPaymentId
  if (qzPaymentId == null) throw new Error(bookingResponse.message)
  return { qzPaymentId }
}

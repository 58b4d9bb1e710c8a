import { useState } from 'react'
import { useIntl } from 'react-intl'
import { type ResultOf } from '#/api/graphql'
import { type BookingInput } from '#/booking_operations/bookingInput'
import {
  type CreateDirectCheckoutQuery,
  useCreateDirectCheckout,
} from '#/booking_operations/CreateDirectCheckout'
import { useNavigate } from '#/navigation/useNavigate'
import { reportError } from '#/reporting/reportError'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'

/** One inquiry is sent once: only a failure allows another. */
export function useSendInquiry() {
  const formatter = useIntl()
  const { navigate } = useNavigate()
  const [createDirectCheckout] = useCreateDirectCheckout()
  const [isSent, setIsSent] = useState(false)

  const send = (bookingInput: BookingInput) => {
    setIsSent(true)
    createDirectCheckout({ bookingInput, isAnfrage: true })
      .then(readPaymentId)
      .then(
        (qzPaymentId) =>
          navigate('HostedPayment', {
            redirectUrl: '',
            qzPaymentId,
            checkPaymentStatusImmediately: true,
            inquiryEmail: bookingInput.user.email,
          }),
        (error: Error) => {
          setIsSent(false)
          showDefaultErrorToastMessage(formatter)
          reportError(error.message, 'CheckoutDetailsScreen')
        },
      )
  }
  return { send, isSent }
}

/** Nothing is paid, but the backend tells under this id when the inquiry has been made. */
function readPaymentId(reply?: ResultOf<typeof CreateDirectCheckoutQuery>) {
  if (!reply) throw new Error('completeInquiry - empty data')
  const { bookingResponse, createDirectCheckoutResponse } = reply.user.auth.directCreateCheckout
  if (!bookingResponse) throw new Error('completeInquiry - empty bookingResponse')
  if (bookingResponse.status !== 'OK') throw new Error(bookingResponse.status)
  const qzPaymentId = createDirectCheckoutResponse?.qzPaymentId
  if (qzPaymentId == null) throw new Error(bookingResponse.message)
  return qzPaymentId
}

import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { Toast } from '#/ui/notices/Toast'
import { BookingPage } from '../BookingPage'
import { type InvoiceFields, toInvoiceInput } from './invoiceFields'
import { InvoiceRequestForm } from './InvoiceRequestForm'
import { messages } from './messages'
import { useSubmitInvoiceRequest } from './SubmitInvoiceRequestQuery'

export default function InvoiceRequestScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { bookingNumber, setInvoiceRequested } = useRouteParams<'InvoiceRequest'>()
  const personalInfo = usePersonalInfoGetQuery()
  const submitInvoiceRequest = useSubmitInvoiceRequest()
  const { send, isSending } = useOrder(`Invoice ${bookingNumber}`)

  const requestInvoice = (fields: InvoiceFields) =>
    send({
      context: 'InvoiceRequestForm',
      run: () => submitInvoiceRequest(toInvoiceInput(bookingNumber, fields)),
      onDone(status, place) {
        if (status === 'REQUESTED') {
          Toast.showSuccess(
            localize(messages.confirmationTitle),
            localize(messages.confirmationText),
          )
        } else {
          Toast.showError(
            localize(messages.alreadyRequestedTitle),
            localize(messages.alreadyRequestedText),
          )
        }
        setInvoiceRequested?.(true)
        if (place !== 'closed') goBack()
      },
    })

  return (
    <BookingPage title={localize(messages.title)} testID="InvoiceRequestScreen.container">
      <QueryView result={personalInfo}>
        {({ user }) => (
          <InvoiceRequestForm
            address={user.auth.current.primaryAddress}
            draftName={{ form: `Invoice ${bookingNumber}`, owner: user.auth.current.email }}
            isSending={isSending}
            onSubmit={requestInvoice}
          />
        )}
      </QueryView>
    </BookingPage>
  )
}

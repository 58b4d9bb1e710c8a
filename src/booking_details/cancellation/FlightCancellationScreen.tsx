import { StyleSheet, View } from 'react-native'
import { RestoredNotice } from '#/account/forms/RestoredNotice'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useDraft } from '#/session/drafts'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { InfoText } from '#/ui/InfoBox'
import { Toast } from '#/ui/notices/Toast'
import { Sizes } from '#/ui/theme'
import { BookingPage } from '../BookingPage'
import { useCancelFlight } from './CancelFlightQuery'
import { messages } from './messages'

const maxCharsLimit = 2000

/** Transport is cancelled by people: the traveller writes to them. */
export default function FlightCancellationScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { bookingNumber, onMessageSent } = useRouteParams<'FlightCancellation'>()
  const cancelFlight = useCancelFlight()
  const { send, isSending } = useOrder(`Booking ${bookingNumber}`)
  const { values, setValues, isRestored } = useDraft(
    { userMessage: '' },
    { form: `FlightCancellation ${bookingNumber}` },
  )
  const { userMessage } = values

  const sendRequest = () =>
    send({
      context: 'FlightCancellation',
      run: () => cancelFlight({ userMessage, bookingNumber }),
      onDone(_, place) {
        onMessageSent?.()
        Toast.showSuccess(localize(messages.confirmationTitle), localize(messages.confirmationText))
        if (place !== 'closed') goBack()
      },
    })

  return (
    <BookingPage title={localize(messages.flightTitle)} testID="FlightCancellation.container">
      <View style={styles.form}>
        <CustomText text={localize(messages.flightText)} size="small" />
        {isRestored && <RestoredNotice />}
        <View style={styles.message}>
          <CustomTextInput
            value={userMessage}
            // What does not fit is refused whole: a text cut short would go unnoticed.
            onChangeText={(text) =>
              text.length <= maxCharsLimit && setValues({ userMessage: text })
            }
            placeholder={localize(messages.messagePlaceholder)}
            multiline
            withBorder
            size="small"
          />
          <InfoText
            text={localize(messages.maxCharsLimit, { limit: maxCharsLimit })}
            align="right"
          />
        </View>
        <CustomButton
          text={localize(messages.sendButton)}
          disabled={userMessage.length < 2}
          showLoadingIndicator={isSending}
          onPress={sendRequest}
        />
      </View>
    </BookingPage>
  )
}

const styles = StyleSheet.create({
  form: { gap: Sizes.gutter },
  message: { gap: Sizes.gutter / 4 },
})

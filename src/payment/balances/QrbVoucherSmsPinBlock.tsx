import { useEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { type PaymentId } from '#/booking_operations/bookingInput'
import { useSendSmsPin } from '#/booking_operations/SendSmsPin'
import { useValidateSmsPin } from '#/booking_operations/ValidateSmsPin'
import { useLocalize } from '#/i18n/localization'
import { reportError } from '#/reporting/reportError'
import { animateLayout } from '#/ui/animateLayout'
import { CustomText } from '#/ui/CustomText'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { Toast } from '#/ui/notices/Toast'
import { TextButton } from '#/ui/TextButton'
import { Colors, Sizes } from '#/ui/theme'
import { notePin } from '../complete/unsettledPayment'
import { usePaymentStatus } from '../status/usePaymentStatus'
import { CodeEntry, type CodeStatus } from './CodeEntry'
import { messages } from './messages'

interface Props {
  /** The e-payment. Its first PIN was sent when its checkout was created. */
  qzPaymentId: PaymentId
  /** Known above, as this block goes while the page of a link is in front. */
  isChecking: boolean
  setIsChecking: (isChecking: boolean) => void
  onQrbVoucherSmsPinValidated: () => void
}

/** The time that an SMS is given to arrive. */
const pauseBetweenPins = 30_000

export function QrbVoucherSmsPinBlock({
  qzPaymentId,
  isChecking,
  setIsChecking,
  onQrbVoucherSmsPinValidated,
}: Props) {
  const intl = useIntl()
  const localize = useLocalize()
  const [validate] = useValidateSmsPin()
  const [sendNew] = useSendSmsPin()
  const [code, setCode] = useState('')
  const [status, setStatus] = useState<CodeStatus>('notApplied')
  const [newPin, setNewPin] = useState<'tooEarly' | 'offered' | 'requested'>('tooEarly')
  const [hasLostAnswer, setHasLostAnswer] = useState(false)

  const goOn = () => {
    // That a PIN has failed is no longer true.
    Toast.hide()
    onQrbVoucherSmsPinValidated()
  }
  // The right PIN pays also when its answer is lost. How that has ended is told by the next step.
  usePaymentStatus(hasLostAnswer ? qzPaymentId : undefined, {
    onAlternativePaymentSuccessful: goOn,
    onBookingCreated: goOn,
    onBookingCreationFailure: goOn,
  })

  useEffect(() => {
    if (newPin !== 'tooEarly') return
    const timer = setTimeout(() => {
      animateLayout()
      setNewPin('offered')
    }, pauseBetweenPins)
    return () => clearTimeout(timer)
  }, [newPin])

  const tellFailure = (step: string, message: string) => {
    showDefaultErrorToastMessage(intl)
    reportError(message, `QrbVoucherSmsPinBlock - ${step}`)
  }

  const validateSmsPin = (code: string) => {
    const fail = (message: string) => {
      tellFailure('validateSmsPin', message)
      setIsChecking(false)
      setHasLostAnswer(true)
    }
    setIsChecking(true)
    // What became of the former try is no word on this one.
    Toast.hide()
    notePin(qzPaymentId, 'sent')
    validate({ qzPaymentId, code }).then(
      (data) => {
        if (!data) return fail('empty response')
        const { success } = data.user.auth.kelmoraPspValidateSmsPIN
        setStatus(success ? 'applied' : 'wrongCode')
        if (success) return onQrbVoucherSmsPinValidated()
        notePin(qzPaymentId, 'refused')
        setIsChecking(false)
      },
      (error: Error) => fail(error.message),
    )
  }

  const sendNewSmsPin = () => {
    animateLayout()
    setNewPin('requested')
    sendNew({ qzPaymentId }).then(
      (data) => {
        if (!data) tellFailure('sendNewSmsPin', 'empty response')
        setNewPin('tooEarly')
      },
      (error: Error) => {
        tellFailure('sendNewSmsPin', error.message)
        setNewPin('offered')
      },
    )
  }

  return (
    <View style={styles.block}>
      <CodeEntry
        code={code}
        status={isChecking && status !== 'applied' ? 'verificationInProgress' : status}
        onChangeText={(text) => {
          setCode(text)
          setStatus('notApplied')
        }}
        onSubmit={validateSmsPin}
        buttonText={localize(messages.qrbVoucherConfirmCode)}
        errorText={localize(messages.qrbVoucherInvalidCode)}
        aria-label={localize(messages.pinLabel)}
        keyboardType="numeric"
        autoComplete="one-time-code"
        autoFocus
      />
      {newPin === 'offered' && !isChecking && (
        <TextButton
          align="flex-start"
          text={localize(messages.qrbVoucherSendNewCode)}
          onPress={sendNewSmsPin}
        />
      )}
      <PhoneLine />
    </View>
  )
}

function PhoneLine() {
  const localize = useLocalize()
  return (
    <QueryView result={usePersonalInfoGetQuery()}>
      {({ user }) => {
        const phoneNumber = user.auth.current.primaryAddress?.telephone
        if (!phoneNumber) return null
        return (
          <CustomText color={Colors.textGreyLight} size="smaller">
            <CustomText
              text={localize(messages.qrbVoucherConfirmCodeTextPart1, { phoneNumber })}
              color={Colors.textGreyLight}
              fontType="semiBold"
              size="smaller"
            />
            {` ${localize(messages.qrbVoucherConfirmCodeTextPart2)}`}
          </CustomText>
        )
      }}
    </QueryView>
  )
}

const styles = StyleSheet.create({
  // The field's focus ring needs room inside what scrolls.
  block: { gap: Sizes.gutter * 0.75, padding: 2 },
})

import { Pressable, StyleSheet, View } from 'react-native'
import { TermsAndConditions } from '#/account/TermsAndConditions'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { ErrorBlock } from '../ErrorBlock'
import { type ValidatorsProps } from '../form/checkoutFormValidators'
import { DealsTermsAcceptanceBlock } from './DealsTermsAcceptanceBlock'
import { messages } from './messages'
import { useConsent } from './useConsent'

export interface CheckoutCompleteSectionProps extends ValidatorsProps {
  /** While an order is on its way. What is missing never disables the button: a press shows it. */
  completeBookingDisabled?: boolean
  /** Shows that the order is awaited, where nothing else on the screen does. */
  isSending?: boolean
  onCompleteBookingPress: () => void
  isAurelis?: boolean
  isInquiry?: boolean
  /** The button books, in place of leading to the payment. */
  showCompleteBookingButton?: boolean
  /** Asks for the consent to the terms. */
  isPaymentStep?: boolean
  showCancelButton?: boolean
  testIDPrefix?: string
  noCbAndPjTermsAcceptanceNeeded?: boolean
}

/** The end of both checkout steps: the consents and the button. */
export function CheckoutCompleteSection({
  validators,
  setValidators,
  completeBookingDisabled = false,
  isSending,
  onCompleteBookingPress,
  isAurelis = false,
  isInquiry = false,
  showCompleteBookingButton = false,
  isPaymentStep = false,
  showCancelButton = true,
  testIDPrefix = 'CheckoutCompleteSection',
  noCbAndPjTermsAcceptanceNeeded = false,
}: CheckoutCompleteSectionProps) {
  const localize = useLocalize()
  const { returnToTabs } = useNavigate()
  const terms = useConsent('termsAccepted', { validators, setValidators })
  const bookingLabel = showCompleteBookingButton
    ? messages.completeBooking
    : messages.proceedToPayment

  return (
    <View style={styles.section}>
      {noCbAndPjTermsAcceptanceNeeded && (
        <DealsTermsAcceptanceBlock
          validators={validators}
          setValidators={setValidators}
          isAurelis={isAurelis}
        />
      )}
      {isInquiry && <CustomText text={localize(messages.inquiryTerms)} size="smaller" />}
      {!isInquiry && isPaymentStep && (
        <TermsAndConditions
          textType="booking"
          termsAccepted={terms.isGiven}
          toggleTerms={terms.toggle}
          hasError={terms.hasError}
          errorMessage={terms.errorMessage}
          checkmarkTestIdSuffix="termsAccepted"
          isAurelis={isAurelis}
        />
      )}
      {validators.hasErrors && <ErrorBlock text={localize(messages.mainErrorBottom)} />}
      <CustomButton
        text={localize(isInquiry ? messages.completeInquiry : bookingLabel)}
        onPress={() => onCompleteBookingPress()}
        disabled={completeBookingDisabled}
        showLoadingIndicator={isSending}
        isAurelis={isAurelis}
        testID={`${testIDPrefix}.completeButton`}
      />
      {showCancelButton && (
        <Pressable
          role="button"
          onPress={returnToTabs}
          style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
        >
          <CustomText
            text={localize(messages.cancelBooking)}
            color={Colors.textGreyLight}
            size="small"
          />
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Sizes.gutter },
  cancel: { alignSelf: 'center', padding: Sizes.gutter * 0.75 },
  pressed: { opacity: 0.5 },
})

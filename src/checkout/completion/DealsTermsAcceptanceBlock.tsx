import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Checkmark } from '#/ui/choices/Checkmark'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { FormFieldError } from '#/ui/forms/FormFieldError'
import { Sizes } from '#/ui/theme'
import { type ValidatorsProps } from '../form/checkoutFormValidators'
import { messages } from './messages'
import { useConsent } from './useConsent'

/** The consent that a stay paid partly with a deal earns neither cashback nor Nivolets. */
export function DealsTermsAcceptanceBlock({
  isAurelis = false,
  ...verdicts
}: ValidatorsProps & { isAurelis?: boolean }) {
  const localize = useLocalize()
  const { isGiven, toggle, hasError, errorMessage } = useConsent('noCbAndPjTermsAccepted', verdicts)
  return (
    <View style={styles.block}>
      <Choice
        role="checkbox"
        isSelected={isGiven}
        isWrong={hasError}
        onPress={toggle}
        style={styles.row}
      >
        <Checkmark
          isSelected={isGiven}
          theme={hasError ? 'error' : isAurelis ? 'aurelisLight' : 'dark'}
        />
        <View style={styles.text}>
          <CustomText text={localize(messages.termsNoCbPj).trim()} size="smaller" />
        </View>
      </Choice>
      {hasError && <FormFieldError customMessage={errorMessage} />}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter / 2 },
  row: { flexDirection: 'row', gap: Sizes.gutter * 0.75 },
  text: { flex: 1 },
})

import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { wrongIf } from '#/platform/focus'
import { isEmptyString } from '../isEmptyString'
import { FormFieldError } from './FormFieldError'
import { messages } from './messages'

interface Field {
  value: string
  isRequired: boolean
  /** The form's verdict, and what it says about a field that is not blank. */
  isValid: boolean
  errorMessage: string
  isBlank?: (value: string) => boolean
  testID?: string
}

/**
 * The verdict on a field: its own, that nothing required is missing, and the form's. `check` is for
 * every change and for leaving the field.
 */
export function useFieldCheck({
  value,
  isRequired,
  isValid,
  errorMessage,
  isBlank = isEmptyString,
  testID,
}: Field) {
  const localize = useLocalize()
  const errorId = useId()
  const [isMissing, setIsMissing] = useState(false)

  // What the form fills in by itself, or no longer asks for, is not missing any more.
  const [lastValue, setLastValue] = useState(value)
  if (value !== lastValue) {
    setLastValue(value)
    if (!isBlank(value)) setIsMissing(false)
  }
  if (isMissing && !isRequired) setIsMissing(false)

  const isFine = isValid && !isMissing
  const errorText = (!isBlank(value) && errorMessage) || localize(messages.errorRequiredField)
  const hasErrorLine = isRequired && !isFine

  return {
    isValid: isFine,
    check: (text: string) => setIsMissing(isRequired && isBlank(text)),
    errorLine: hasErrorLine && (
      <View id={errorId} testID={testID && `${testID}.error`} style={styles.error}>
        <FormFieldError customMessage={errorText} />
      </View>
    ),
    /** For the element that takes the focus. Phones read the hint, browsers the rest. */
    accessibility: {
      accessibilityHint: isRequired && (isBlank(value) || !isFine) ? errorText : undefined,
      'aria-required': isRequired,
      ...wrongIf(!isFine),
      'aria-describedby': hasErrorLine ? errorId : undefined,
    },
  }
}

const styles = StyleSheet.create({
  error: { marginTop: 4 },
})

import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { returnFocusTo, wrongIf } from '#/platform/focus'
import { CustomButton } from '#/ui/CustomButton'
import { FormFieldError } from '#/ui/forms/FormFieldError'
import { useFonts } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'
import { useIsOnView } from '#/ui/useIsOnView'

export type CodeStatus = 'notApplied' | 'verificationInProgress' | 'applied' | 'wrongCode'

interface Props extends Omit<TextInputProps, 'style' | 'value'> {
  code: string
  status: CodeStatus
  buttonText: string
  /** Gets the code without the blanks around it. */
  onSubmit: (code: string) => void
  /** Shown while the code is wrong. */
  errorText: string
}

/** A field for a code with the button that has it checked. */
export function CodeEntry({ code, status, buttonText, onSubmit, errorText, ...inputProps }: Props) {
  const fonts = useFonts()
  const input = useRef<TextInput>(null)
  const isChecking = status === 'verificationInProgress'
  const isLocked = isChecking || status === 'applied'
  const canSubmit = status === 'notApplied' && code.trim() !== ''
  const submit = () => {
    if (!canSubmit) return
    input.current?.blur()
    onSubmit(code.trim())
  }

  // Elsewhere it would open the keyboard over another page, or a list.
  const isOnView = useIsOnView()
  const goOn = useEffectEvent(() => {
    if (isOnView) returnFocusTo(input.current, status === 'wrongCode')
  })
  useEffect(() => (isChecking ? () => goOn() : undefined), [isChecking])

  return (
    <View style={styles.entry}>
      <View style={[styles.row, status === 'applied' && styles.acceptedRow]}>
        <TextInput
          {...inputProps}
          ref={input}
          value={code}
          editable={!isLocked}
          {...wrongIf(status === 'wrongCode')}
          autoCorrect={false}
          returnKeyType="done"
          onSubmitEditing={submit}
          placeholderTextColor={Colors.textGreyLight}
          selectionColor={Colors.greenyBlue}
          style={[
            styles.input,
            fonts.regular,
            status === 'applied' && styles.accepted,
            status === 'wrongCode' && styles.wrong,
          ]}
        />
        <View aria-hidden={status === 'applied'} style={status === 'applied' && styles.gone}>
          <CustomButton
            text={buttonText}
            size="medium"
            onPress={submit}
            disabled={!canSubmit && !isChecking}
            showLoadingIndicator={isChecking}
          />
        </View>
      </View>
      {status === 'wrongCode' && <FormFieldError customMessage={errorText} />}
    </View>
  )
}

const styles = StyleSheet.create({
  entry: { gap: Sizes.gutter / 2 },
  // Beside a long label the code would have no room.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Sizes.gutter / 2 },
  input: {
    flexGrow: 1,
    flexBasis: 112,
    minWidth: 0,
    minHeight: 42,
    paddingVertical: 0,
    paddingHorizontal: Sizes.gutter * 0.75,
    borderWidth: 1,
    borderRadius: Sizes.inputBorderRadius,
    borderColor: Colors.lightGrey,
    color: Colors.textGreyDark,
    fontSize: Sizes.fontSmall,
    outlineColor: Colors.darkGreen,
  },
  accepted: { borderColor: Colors.greenyBlue, backgroundColor: Colors.lightGreenyBlue },
  wrong: { borderColor: Colors.red, backgroundColor: Colors.lightRed },
  // Beside the field the button keeps its place, below it none.
  acceptedRow: { rowGap: 0 },
  gone: { height: 0, overflow: 'hidden' },
})

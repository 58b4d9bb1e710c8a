/*
 * Wraps the platform's text input in a frame with a label, an error line and, for passwords, a
 * switch that reveals the text. The caller owns the text, while the field itself remembers whether
 * it has the focus and whether the password is shown. Each change is cleaned if it is an e-mail
 * address, checked, and then handed to the caller; leaving the field checks again. `useFieldCheck`
 * supplies the verdict, the error line and the accessibility props, which are spread over the
 * frame and the input.
 */
import { type Ref, type RefObject, useId, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText, fontSizes } from '../CustomText'
import { useFonts } from '../fonts'
import { Colors, Sizes } from '../theme'
import { FormFieldFrame, labelledBy, useTextSpace, withoutFocusRing } from './FormFieldFrame'
import { messages } from './messages'
import { useFieldCheck } from './useFieldCheck'

/**
 * Most of these go straight to the input. The label, the test ID, the return key and its handler
 * are also used or adjusted by the field.
 */
type PlatformProps = Pick<
  TextInputProps,
  | 'aria-label'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'enablesReturnKeyAutomatically'
  | 'importantForAutofill'
  | 'keyboardType'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'testID'
  | 'textContentType'
>

interface Props extends PlatformProps {
  value?: string
  placeholder?: string
  /**
   * The placeholder is hidden during the focus and comes back afterwards if the field is still
   * empty.
   */
  clearPlaceholderOnFocus?: boolean
  onChangeText?: (text: string) => void
  onInputFocus?: () => void
  onInputBlur?: () => void
  label?: string
  /** Of a label that stands outside the field. */
  labelId?: string
  isRequired?: boolean
  /**
   * Has an effect only together with `isRequired`.
   */
  showAsterisk?: boolean
  /** The form's verdict and its reason, which only a required field shows. */
  isValid?: boolean
  /**
   * Gives way to the message for required fields when the text is blank.
   */
  errorMessage?: string
  withBorder?: boolean
  /** Draws a box that looks the same in every state. */
  borderColor?: string
  showChevron?: boolean
  color?: string
  placeholderTextColor?: string
  selectionColor?: string
  fontType?: 'regular' | 'semiBold' | 'light' | 'bold'
  size?: 'small' | 'regular' | 'title' | 'header'
  multiline?: boolean
  secureTextEntry?: boolean
  /** Whether the return key ends the editing. */
  blurOnSubmit?: boolean
  /**
   * `false` stops the typing without changing the look. `disabled` stops it too, and greys the
   * text.
   */
  editable?: boolean
  disabled?: boolean
  /** What the system may fill in. It serves phones and browsers; `textContentType` only iOS. */
  autoComplete?: TextInputProps['autoComplete']
  textInputRef?: Ref<TextInput>
  /** The field that the return key leads to. */
  nextInputRef?: RefObject<TextInput | null>
}

/**
 * With `nextInputRef` alone, the return key reads "next", moves the focus and leaves the keyboard
 * up. If `onSubmitEditing` is given as well, it runs instead, and the field loses the focus unless
 * `blurOnSubmit` is false. The key still reads "next" then, whatever `returnKeyType` says.
 */
export function CustomTextInput({
  value = '',
  placeholder = '',
  clearPlaceholderOnFocus = true,
  onChangeText,
  onInputFocus,
  onInputBlur,
  label = '',
  labelId,
  isRequired = false,
  showAsterisk = true,
  isValid = true,
  errorMessage = '',
  withBorder = false,
  borderColor,
  showChevron = false,
  color = Colors.textGreyDark,
  placeholderTextColor = Colors.textGreyLight,
  selectionColor = Colors.greenyBlue,
  fontType = 'regular',
  size = 'regular',
  multiline = false,
  secureTextEntry = false,
  blurOnSubmit = true,
  editable = true,
  disabled = false,
  textInputRef,
  nextInputRef,
  returnKeyType = 'done',
  onSubmitEditing,
  testID,
  ...platformProps
}: Props) {
  const localize = useLocalize()
  const fonts = useFonts()
  // Ties the label in the frame to the input. Without a `label`, the caller's `labelId` takes its
  // place.
  const ownLabelId = useId()
  // Also moves the label, which rests in the field only while there is no focus, no text and no
  // placeholder.
  const [isFocused, setIsFocused] = useState(false)
  const [isRevealed, setIsRevealed] = useState(false)
  const field = useFieldCheck({ value, isRequired, isValid, errorMessage, testID })
  // A border colour is enough for a box, and text in a box needs padding at the sides.
  const hasBox = withBorder || borderColor !== undefined
  const fontSize = fontSizes[size]
  const { paddingTop, height } = useTextSpace(label, fontSize, multiline ? 5 : 1)
  // Suppose `useTextSpace` gives a padding of 20 and a height of 120. A bordered multiline field
  // then starts its text at 28 and has 100 for it. With a value, 28 is the margin and 100 the
  // height; when empty, the height is 128 including the padding. Both make 128, so the field does
  // not jump at the first letter.
  const textTop = paddingTop + (multiline && withBorder ? 8 : 0)
  const textHeight = height - paddingTop

  const goToNextInput = () => {
    // With a next field the input does not give up the focus by itself. If that field is not
    // mounted, the keyboard therefore has to be closed by hand.
    if (nextInputRef?.current) nextInputRef.current.focus()
    else Keyboard.dismiss()
  }

  return (
    <View>
      <FormFieldFrame
        label={label}
        labelId={ownLabelId}
        showAsterisk={isRequired && showAsterisk}
        isLabelResting={!isFocused && value === '' && placeholder === ''}
        isValid={field.isValid}
        isDisabled={disabled}
        isFocused={isFocused}
        withBorder={withBorder}
        borderColor={borderColor}
        showChevron={showChevron}
      >
        <TextInput
          {...platformProps}
          {...field.accessibility}
          {...labelledBy(label ? ownLabelId : labelId)}
          ref={textInputRef}
          testID={testID}
          aria-label={platformProps['aria-label'] ?? (label || placeholder)}
          value={value}
          onChangeText={(newText) => {
            const isEmail = platformProps.keyboardType === 'email-address'
            // Other fields keep these signs, since some languages need them: Persian is written
            // with the zero-width non-joiner.
            const text = isEmail ? withoutInvisibleSigns(newText) : newText
            // Takes the new text, because `value` is still the old one until the caller has drawn
            // again. The check and the caller get the same cleaned text.
            field.check(text)
            onChangeText?.(text)
          }}
          onFocus={() => {
            setIsFocused(true)
            onInputFocus?.()
          }}
          onBlur={() => {
            setIsFocused(false)
            onInputBlur?.()
            // Catches a required field that was left without typing, for which no change was ever
            // checked.
            field.check(value)
          }}
          placeholder={isFocused && clearPlaceholderOnFocus ? '' : placeholder}
          placeholderTextColor={placeholderTextColor}
          selectionColor={selectionColor}
          editable={editable && !disabled}
          secureTextEntry={secureTextEntry && !isRevealed}
          multiline={multiline}
          // Names and addresses are no words to correct.
          autoCorrect={multiline}
          returnKeyType={nextInputRef ? 'next' : returnKeyType}
          onSubmitEditing={onSubmitEditing ?? (nextInputRef && goToNextInput)}
          // The keyboard stays up on the way to the next field.
          submitBehavior={
            !blurOnSubmit || (nextInputRef && !onSubmitEditing) ? 'submit' : 'blurAndSubmit'
          }
          // What the browser knows instead.
          blurOnSubmit={blurOnSubmit}
          style={[
            styles.input,
            fonts[fontType],
            {
              fontSize,
              color: disabled ? Colors.textGreyLight : color,
            },
            // A press on the label reaches the field. Lines of text must not scroll under the label.
            multiline && value
              ? { height: textHeight, marginTop: textTop }
              : { height: textTop + textHeight, paddingTop: textTop },
            multiline && styles.multiline,
            hasBox && styles.inputInBox,
          ]}
        />
        {secureTextEntry && (
          <Pressable
            role="button"
            onPress={() => setIsRevealed(!isRevealed)}
            style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
          >
            <CustomText
              text={localize(isRevealed ? messages.hidePassword : messages.showPassword)}
              color={Colors.greenyBlue}
              size="small"
            />
          </Pressable>
        )}
      </FormFieldFrame>
      {field.errorLine}
    </View>
  )
}

/** A copy from a chat brings some along. They would be sent, or refused with nothing wrong to see. */
function withoutInvisibleSigns(text: string) {
  // The format signs go first. The byte order mark counts as both a format sign and white space,
  // so the other order would leave a space in its place. White space is replaced one for one and
  // not trimmed, so a space at the end stays.
  return text.replace(/\p{Cf}/gu, '').replace(/\s/g, ' ')
}

/**
 * The input brings no vertical padding of its own, because its height is computed above and must
 * hold. `minWidth: 0` lets it shrink to make room for the password switch.
 */
const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    textAlignVertical: 'center',
    ...withoutFocusRing,
  },
  multiline: { textAlignVertical: 'top' },
  inputInBox: { paddingHorizontal: Sizes.gutter },
  toggle: { justifyContent: 'center', paddingHorizontal: Sizes.gutter },
  pressed: { opacity: 0.5 },
})

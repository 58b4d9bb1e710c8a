import { useEffect, useEffectEvent, useId, useRef, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { homeCountry } from '#/platform/device'
import { useFonts } from '#/ui/fonts'
import {
  FormFieldFrame,
  labelledBy,
  useTextSpace,
  withoutFocusRing,
} from '#/ui/forms/FormFieldFrame'
import { useFieldCheck } from '#/ui/forms/useFieldCheck'
import { Colors, Sizes } from '#/ui/theme'
import { CountrySelector } from './CountrySelector'
import {
  countryOfPhoneNumber,
  formatPhoneNumber,
  movePhoneNumber,
  readPhoneNumber,
} from './phoneNumbers'

interface Props {
  /** With "+" and calling code, as `setPhone` receives it. */
  phone: string
  setPhone: (phone: string) => void
  isRequired?: boolean
  isValid?: boolean
  errorMessage?: string
  /** Receives the upper-case code of the number's country, or an empty text. */
  setCountryCode?: (country: string) => void
  testID?: string
  label?: string
}

export function PhoneNumberField({
  phone,
  setPhone,
  isRequired = false,
  isValid = true,
  errorMessage = '',
  setCountryCode,
  testID,
  label = '',
}: Props) {
  const fonts = useFonts()
  const labelId = useId()
  const input = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)
  const [knownCountry, setKnownCountry] = useState<string>()
  const country = countryOfPhoneNumber(phone, knownCountry)
  const field = useFieldCheck({
    value: phone,
    isRequired,
    isValid,
    errorMessage,
    isBlank: isTooShort,
    testID,
  })

  // Phones fill in their owner's number as it is dialled at home, also in place of the form's calling code.
  const countryWithoutCode = knownCountry ? country : (homeCountry() ?? country)
  const read = (text: string) => readPhoneNumber(text, countryWithoutCode)

  const [editedText, setEditedText] = useState<string>()
  const text =
    editedText !== undefined && read(editedText) === phone ? editedText : formatPhoneNumber(phone)

  const change = (newText: string) => {
    const number = read(newText)
    const isChangedAtEnd =
      newText.startsWith(text) || text.startsWith(newText) || newText.at(-1) !== text.at(-1)
    // Written anew after a change within it, the text would send the cursor to its end. And what changes
    // nothing yet, as a "+" or a zero behind the number, may begin another one.
    const staysAsTyped = isFocused && (!isChangedAtEnd || number === phone)
    setEditedText(staysAsTyped ? newText : undefined)
    if (country && newText.startsWith('+')) setKnownCountry(country)
    field.check(number)
    setPhone(number)
  }

  const changeCountry = (newCountry: string) => {
    setKnownCountry(newCountry)
    setPhone(movePhoneNumber(phone, newCountry))
  }

  const tellCountry = useEffectEvent((code: string) => setCountryCode?.(code))
  useEffect(() => tellCountry(country ?? ''), [country])

  const textSpace = useTextSpace(label)
  return (
    <View>
      <FormFieldFrame
        label={label}
        labelId={labelId}
        showAsterisk={isRequired}
        borderColor={field.isValid ? Colors.lightGrey : Colors.red}
        isFocused={isFocused}
      >
        <CountrySelector
          country={country}
          onValueChange={changeCountry}
          onPickerDismiss={() => input.current?.focus()}
          style={textSpace}
        />
        <TextInput
          {...field.accessibility}
          {...labelledBy(labelId)}
          ref={input}
          testID={testID}
          aria-label={label}
          value={text}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false)
            setEditedText(undefined)
          }}
          keyboardType="phone-pad"
          autoComplete="tel"
          returnKeyType="done"
          selectionColor={Colors.greenyBlue}
          style={[styles.input, fonts.regular, textSpace]}
        />
      </FormFieldFrame>
      {field.errorLine}
    </View>
  )
}

/** Not even a calling code and a few digits. */
function isTooShort(phone: string) {
  return phone.length <= 5
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    paddingRight: Sizes.gutter,
    fontSize: Sizes.fontSmall,
    color: Colors.textGreyDark,
    textAlignVertical: 'center',
    ...withoutFocusRing,
  },
})

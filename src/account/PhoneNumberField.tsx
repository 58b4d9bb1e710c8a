import { useEffect, useEffectEvent, useId, useRef, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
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

  // A change within the number leaves the text as it is, or the cursor would jump to its end.
  const [editedText, setEditedText] = useState<string>()
  const read = (text: string) => readPhoneNumber(text, country)
  const text =
    editedText !== undefined && read(editedText) === phone ? editedText : formatPhoneNumber(phone)

  const change = (newText: string) => {
    const isChangedAtEnd = newText.startsWith(text) || text.startsWith(newText)
    const number = read(newText)
    // A "+" or a zero behind the number changes nothing yet, but may begin another one.
    const mayBeginAnew = number === phone && /[+0]\d*$/.test(newText)
    setEditedText(isChangedAtEnd && !mayBeginAnew ? undefined : newText)
    if (country) setKnownCountry(country)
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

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
  charactersOf,
  countryOfPhoneNumber,
  formatPhoneNumber,
  movePhoneNumber,
  readPhoneNumber,
  withoutCallingCode,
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
  /** Chosen, or learnt from a number. */
  const [lastCountry, setLastCountry] = useState<string>()
  const country = countryOfPhoneNumber(phone, lastCountry)
  const field = useFieldCheck({
    value: phone,
    isRequired,
    isValid,
    errorMessage,
    isBlank: isTooShort,
    testID,
  })

  const [editedText, setEditedText] = useState<string>()
  // A calling code alone tells nothing: forms begin with one. Nor does a number that is changed within,
  // which can look like that of any country for a moment.
  const knownCountry = withoutCallingCode(phone) && !editedText ? country : lastCountry
  // Phones fill in their owner's number as it is dialled at home, also in place of the form's calling code.
  const read = (text: string) => readPhoneNumber(text, knownCountry ?? homeCountry() ?? country)
  const text =
    editedText !== undefined && read(editedText) === phone ? editedText : formatPhoneNumber(phone)

  // At home people dial digits that the number leaves out. In a country that is chosen later they can be a
  // part of it, so it is kept how the beginning was typed.
  const [beginning, setBeginning] = useState({ typed: '', number: '' })
  const typed = phone.startsWith(beginning.number)
    ? beginning.typed + phone.slice(beginning.number.length)
    : phone

  const change = (newText: string) => {
    const number = read(newText)
    const isChangedAtEnd =
      newText.startsWith(text) || text.startsWith(newText) || newText.at(-1) !== text.at(-1)
    // Written anew after a change within it, the text would send the cursor to its end. And what changes
    // nothing yet, as a "+" or a zero behind the number, may begin another one.
    const staysAsTyped = isFocused && (!isChangedAtEnd || number === phone)
    setEditedText(staysAsTyped ? newText : undefined)
    setLastCountry(knownCountry)
    if (charactersOf(newText) !== number) {
      const newTyped = newText.startsWith(text) ? typed + newText.slice(text.length) : newText
      setBeginning({ typed: newTyped, number })
    }
    field.check(number)
    setPhone(number)
  }

  const changeCountry = (newCountry: string) => {
    const number = movePhoneNumber(phone, newCountry, typed)
    setLastCountry(newCountry)
    setBeginning({ typed, number })
    setPhone(number)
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

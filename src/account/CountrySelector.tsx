/*
 * Lets the user pick a country through a select field that shows just a flag and a chevron. The
 * list comes from useCountriesQuery, while the chosen code belongs to the parent and changes
 * through onValueChange.
 */
import { useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { failureText } from '#/api/decode/decodeAnswers'
import { useLocalize } from '#/i18n/localization'
import { reportError } from '#/reporting/reportError'
import { Chevron } from '#/ui/forms/Chevron'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Sizes } from '#/ui/theme'
import { useCountriesQuery } from './CountriesQuery'
import { CountryFlag } from './CountryFlag'
import { messages } from './messages'

interface Props {
  /** An upper-case code of two letters. */
  country?: string
  onValueChange: (country: string) => void
  onPickerDismiss?: () => void
  style: ViewStyle
}

/** The flag in a phone number field, and behind it the list of countries. */
export function CountrySelector({ country, onValueChange, onPickerDismiss, style }: Props) {
  const localize = useLocalize()
  const result = useCountriesQuery()
  // Empty while loading and after a failure: the list then has no items, but the flag still shows,
  // as it needs only the code.
  const countries = result.state === 'data' ? result.data.countries : []
  const failure = result.state === 'error' ? failureText(result.error) : undefined

  // Depends on the text of the failure, so rendering again with the same text does not report it
  // twice.
  useEffect(() => {
    if (failure) reportError(failure, 'PhoneNumberField - CountriesQuery')
  }, [failure])

  // The items are keyed by iso2, so country must be such a code to match one.
  return (
    <FormSelect
      testIDSuffix="phoneCountry"
      label={localize(messages.country)}
      value={country}
      items={countries.map(({ iso2, name }) => ({ key: iso2 ?? '', label: name ?? '' }))}
      onValueChange={onValueChange}
      onPickerDismiss={onPickerDismiss}
      customInputComponent={
        <View style={[styles.selector, style]}>
          <CountryFlag
            country={country}
            name={countries.find(({ iso2 }) => iso2 === country)?.name}
          />
          <Chevron />
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: Sizes.gutter,
    paddingRight: Sizes.gutter / 2,
  },
})

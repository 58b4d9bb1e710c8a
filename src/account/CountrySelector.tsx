import { Image } from 'expo-image'
import { useEffect } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import flags from '../../assets/images/flags.json'
import { useLocalize } from '#/i18n/localization'
import { reportError } from '#/reporting/reportError'
import { Chevron } from '#/ui/forms/Chevron'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Colors, Sizes } from '#/ui/theme'
import { useCountriesQuery } from './CountriesQuery'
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
  const countries = result.state === 'data' ? result.data.countries : []
  const failure = result.state === 'error' ? result.error.message : undefined

  useEffect(() => {
    if (failure) reportError(failure, 'PhoneNumberField - CountriesQuery')
  }, [failure])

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
          <CountryFlag country={country} />
          <Chevron />
        </View>
      }
    />
  )
}

const flagWidth = 24
const flagHeight = 16

/** All flags lie in one picture; the one that is wanted is moved behind this window. */
function CountryFlag({ country }: Pick<Props, 'country'>) {
  const index = flags.countries.indexOf(country ?? '')
  return (
    <View style={styles.flag}>
      {index >= 0 && (
        <Image
          source={require('../../assets/images/flags.webp')}
          contentFit="fill"
          accessibilityLabel=""
          style={{
            width: flagWidth * flags.columns,
            height: flagHeight * Math.ceil(flags.countries.length / flags.columns),
            left: -flagWidth * (index % flags.columns),
            top: -flagHeight * Math.floor(index / flags.columns),
          }}
        />
      )}
      <View style={styles.flagEdge} />
    </View>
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
  flag: {
    width: flagWidth,
    height: flagHeight,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: Colors.lighterGrey,
  },
  // Many flags have white parts.
  flagEdge: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: Colors.blackMostlyTransparent,
    borderRadius: 2,
  },
})

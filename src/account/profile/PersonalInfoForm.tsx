import { useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useDraft } from '#/session/drafts'
import { addressAutofill } from '#/ui/forms/addressAutofill'
import { FormSelect } from '#/ui/forms/FormSelect'
import { PostalCodeAndCity } from '#/ui/forms/PostalCodeAndCity'
import { Sizes } from '#/ui/theme'
import { useCountriesQuery } from '../CountriesQuery'
import { TextField } from '../forms/inputs'
import { messages as accountMessages } from '../messages'
import { type PersonalInfo, type PrimaryAddress } from '../PersonalInfoGetQuery'
import { PhoneNumberField } from '../PhoneNumberField'
import { BirthdayField } from './BirthdayField'
import { messages } from './messages'

type Details = ReturnType<typeof detailsOf>

/** The entries of the form. They start from the address once. */
export function usePersonalInfo({ primaryAddress, email }: PersonalInfo) {
  const { values, setValues, ...draft } = useDraft(detailsOf(primaryAddress ?? {}), {
    form: 'PersonalInfo',
    owner: email,
  })
  const change = (changes: Partial<Details>) => setValues((former) => ({ ...former, ...changes }))
  return { details: values, change, ...draft }
}

/** An address as the form shows and sends it. */
export function detailsOf(address: Partial<PrimaryAddress>) {
  return {
    firstName: address.firstName ?? '',
    gender: address.gender ?? 'MALE',
    lastName: address.lastName ?? '',
    street: address.street ?? '',
    zip: address.zip ?? '',
    city: address.city ?? '',
    countryId: address.countryId?.toString(),
    telephone: address.telephone ?? '',
    // Goes back as it came: a moment read in another time zone can be the day before.
    birthDate: address.birthDate || undefined,
    title: address.title,
  }
}

interface Props {
  details: Details
  change: (changes: Partial<Details>) => void
}

export function PersonalInfoForm({ details, change }: Props) {
  const localize = useLocalize()
  const countries = useCountriesQuery()
  const lastNameInput = useRef<TextInput>(null)
  const streetInput = useRef<TextInput>(null)
  const zipInput = useRef<TextInput>(null)
  const cityInput = useRef<TextInput>(null)

  const text = (name: 'firstName' | 'lastName' | 'street' | 'zip' | 'city') => ({
    label: localize(messages[name]),
    value: details[name],
    onChangeText: (value: string) => change({ [name]: value }),
  })

  return (
    <>
      <View style={styles.half}>
        <FormSelect
          label={localize(messages.gender)}
          placeholder={localize(messages.select)}
          items={[
            { key: 'MALE', label: localize(messages.male) },
            { key: 'FEMALE', label: localize(messages.female) },
          ]}
          value={details.gender}
          onValueChange={(key) => change({ gender: key === 'MALE' ? 'MALE' : 'FEMALE' })}
          testIDSuffix="gender"
        />
      </View>
      <BirthdayField
        birthDate={details.birthDate}
        onChange={(birthDate) => change({ birthDate })}
      />
      <TextField
        {...text('firstName')}
        autoComplete="given-name"
        nextInputRef={lastNameInput}
        testID="PersonalInfoForm.firstNameInput"
      />
      <TextField
        {...text('lastName')}
        autoComplete="family-name"
        textInputRef={lastNameInput}
        nextInputRef={streetInput}
      />
      <TextField
        {...text('street')}
        {...addressAutofill.street}
        textInputRef={streetInput}
        nextInputRef={zipInput}
      />
      <PostalCodeAndCity
        gap={Sizes.gutter}
        postalCode={
          <TextField
            {...text('zip')}
            autoComplete="postal-code"
            textInputRef={zipInput}
            nextInputRef={cityInput}
          />
        }
        city={<TextField {...text('city')} {...addressAutofill.city} textInputRef={cityInput} />}
      />
      <QueryView result={countries} loading={null}>
        {({ countries }) => (
          <FormSelect
            label={localize(accountMessages.country)}
            placeholder={localize(messages.select)}
            items={countries.map(({ id, name }) => ({ key: String(id), label: name ?? '' }))}
            value={details.countryId}
            onValueChange={(countryId) => change({ countryId })}
            testIDSuffix="country"
          />
        )}
      </QueryView>
      <PhoneNumberField
        label={localize(messages.phone)}
        phone={details.telephone}
        setPhone={(telephone) => change({ telephone })}
      />
    </>
  )
}

const styles = StyleSheet.create({
  half: { width: '50%' },
})

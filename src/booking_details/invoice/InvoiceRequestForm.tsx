import { useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { useCountriesQuery } from '#/account/CountriesQuery'
import { TextField } from '#/account/forms/inputs'
import { RestoredNotice } from '#/account/forms/RestoredNotice'
import { useForm } from '#/account/forms/useForm'
import type { PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import type { DraftName } from '#/session/drafts'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { addressAutofill } from '#/ui/forms/addressAutofill'
import { FormSelect } from '#/ui/forms/FormSelect'
import { PostalCodeAndCity } from '#/ui/forms/PostalCodeAndCity'
import { verdictProps } from '#/ui/forms/validators'
import { Sizes } from '#/ui/theme'
import { getInitialFields, type InvoiceFields, validateFormFields } from './invoiceFields'
import { messages } from './messages'

interface Props {
  /** What the fields start with. */
  address: PrimaryAddress | null
  draftName: DraftName
  isSending: boolean
  onSubmit: (fields: InvoiceFields) => void
}

export function InvoiceRequestForm({ address, draftName, isSending, onSubmit }: Props) {
  const localize = useLocalize()
  const countries = useCountriesQuery()
  const form = useForm(getInitialFields(address), validateFormFields, draftName)
  const lastName = useRef<TextInput>(null)
  const companyName = useRef<TextInput>(null)
  const vatNumber = useRef<TextInput>(null)
  const street = useRef<TextInput>(null)
  const street2 = useRef<TextInput>(null)
  const zip = useRef<TextInput>(null)
  const city = useRef<TextInput>(null)

  const input = (name: keyof InvoiceFields) => ({
    ...form.field(name),
    label: localize(messages[name]),
  })
  const required = (name: keyof InvoiceFields) => ({ ...input(name), isRequired: true })

  return (
    <View style={styles.form}>
      <CustomText text={localize(messages.subtitle)} size="small" />
      {form.isRestored && <RestoredNotice />}
      <TextField {...required('firstName')} autoComplete="given-name" nextInputRef={lastName} />
      <TextField
        {...required('lastName')}
        autoComplete="family-name"
        textInputRef={lastName}
        nextInputRef={companyName}
      />
      <TextField
        {...required('companyName')}
        autoComplete="organization"
        textInputRef={companyName}
        nextInputRef={vatNumber}
      />
      <TextField {...required('vatNumber')} textInputRef={vatNumber} nextInputRef={street} />
      <TextField
        {...required('street')}
        {...addressAutofill.street}
        textInputRef={street}
        nextInputRef={street2}
      />
      <TextField
        {...input('street2')}
        {...addressAutofill.secondLine}
        textInputRef={street2}
        nextInputRef={zip}
      />
      <PostalCodeAndCity
        gap={Sizes.gutter}
        postalCode={
          <TextField
            {...required('zip')}
            autoComplete="postal-code"
            textInputRef={zip}
            nextInputRef={city}
          />
        }
        city={<TextField {...required('city')} {...addressAutofill.city} textInputRef={city} />}
      />
      <QueryView result={countries} loading={null}>
        {({ countries }) => (
          <FormSelect
            {...verdictProps(form.validators.country)}
            label={localize(messages.country)}
            placeholder={localize(messages.select)}
            isRequired
            items={countries.map(({ id, name }) => ({ key: String(id), label: name ?? '' }))}
            value={form.values.country}
            onValueChange={(key) => form.set('country', key)}
          />
        )}
      </QueryView>
      <CustomButton
        text={localize(messages.submitButton)}
        showLoadingIndicator={isSending}
        onPress={() => form.check() && onSubmit(form.values)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: Sizes.gutter },
})

import { useRef, useState } from 'react'
import { LayoutAnimation, StyleSheet, type TextInput, View } from 'react-native'
import { useCountriesQuery } from '#/account/CountriesQuery'
import type { PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { FormSelect } from '#/ui/forms/FormSelect'
import { allValid, verdictProps, withoutError } from '#/ui/forms/validators'
import { Sizes } from '#/ui/theme'
import {
  getInitialFields,
  type InvoiceFields,
  type RequiredField,
  requiredFields,
  validateFormFields,
} from './invoiceFields'
import { messages } from './messages'

interface Props {
  /** What the fields start with. */
  address: PrimaryAddress | null
  isSending: boolean
  onSubmit: (fields: InvoiceFields) => void
}

export function InvoiceRequestForm({ address, isSending, onSubmit }: Props) {
  const localize = useLocalize()
  const countries = useCountriesQuery()
  const [fields, setFields] = useState(() => getInitialFields(address))
  const [validators, setValidators] = useState(() => allValid(requiredFields))
  const lastName = useRef<TextInput>(null)
  const companyName = useRef<TextInput>(null)
  const vatNumber = useRef<TextInput>(null)
  const street = useRef<TextInput>(null)
  const street2 = useRef<TextInput>(null)
  const zip = useRef<TextInput>(null)
  const city = useRef<TextInput>(null)

  const change = (name: keyof InvoiceFields, text: string) => {
    setFields((before) => ({ ...before, [name]: text }))
    if (name === 'street2' || !validators[name].hasError) return
    LayoutAnimation.easeInEaseOut()
    setValidators((before) => withoutError(before, name))
  }
  const submit = () => {
    const checked = validateFormFields(fields, localize(messages.requiredField))
    if (!checked.hasErrors) return onSubmit(fields)
    LayoutAnimation.easeInEaseOut()
    setValidators(checked)
  }

  const input = (name: keyof InvoiceFields) =>
    ({
      label: localize(messages[name]),
      value: fields[name],
      onChangeText: (text: string) => change(name, text),
      size: 'small',
      withBorder: true,
    }) as const
  const required = (name: RequiredField) => ({
    ...input(name),
    ...verdictProps(validators[name]),
    isRequired: true,
  })

  return (
    <View style={styles.form}>
      <CustomText text={localize(messages.subtitle)} size="small" />
      <CustomTextInput
        {...required('firstName')}
        autoComplete="given-name"
        nextInputRef={lastName}
      />
      <CustomTextInput
        {...required('lastName')}
        autoComplete="family-name"
        textInputRef={lastName}
        nextInputRef={companyName}
      />
      <CustomTextInput
        {...required('companyName')}
        autoComplete="organization"
        textInputRef={companyName}
        nextInputRef={vatNumber}
      />
      <CustomTextInput {...required('vatNumber')} textInputRef={vatNumber} nextInputRef={street} />
      <CustomTextInput
        {...required('street')}
        autoComplete="address-line1"
        textInputRef={street}
        nextInputRef={street2}
      />
      <CustomTextInput
        {...input('street2')}
        autoComplete="address-line2"
        textInputRef={street2}
        nextInputRef={zip}
      />
      <View style={styles.row}>
        <View style={styles.zip}>
          <CustomTextInput
            {...required('zip')}
            autoComplete="postal-code"
            textInputRef={zip}
            nextInputRef={city}
          />
        </View>
        <View style={styles.city}>
          <CustomTextInput {...required('city')} textInputRef={city} />
        </View>
      </View>
      <QueryView result={countries} loading={null}>
        {({ countries }) => (
          <FormSelect
            {...verdictProps(validators.country)}
            label={localize(messages.country)}
            placeholder={localize(messages.select)}
            isRequired
            items={countries.map(({ id, name }) => ({ key: String(id), label: name ?? '' }))}
            value={fields.country}
            onValueChange={(key) => change('country', key)}
          />
        )}
      </QueryView>
      <CustomButton
        text={localize(messages.submitButton)}
        showLoadingIndicator={isSending}
        onPress={submit}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: Sizes.gutter },
  row: { flexDirection: 'row', gap: Sizes.gutter },
  zip: { flex: 1, minWidth: 112 },
  city: { flex: 2 },
})

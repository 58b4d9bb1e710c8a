import { type ComponentProps, type Ref, useRef } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { useCountriesQuery } from '#/account/CountriesQuery'
import { PhoneNumberField } from '#/account/PhoneNumberField'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useCheckoutFormSetters, useCheckoutFormValue } from '#/rooms/form/checkout'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { NamedField } from '#/ui/forms/FormScrollView'
import { FormSelect } from '#/ui/forms/FormSelect'
import { verdictProps, withoutError } from '#/ui/forms/validators'
import { Sizes } from '#/ui/theme'
import { type ContactField, type ValidatorsProps } from './checkoutFormValidators'
import { messages } from './messages'

interface FieldProps extends ValidatorsProps {
  name: ContactField
}

/** Ties an input to its value in the form and to the verdict on it, which an edit clears. */
function useField({ name, validators, setValidators }: FieldProps) {
  const value = useCheckoutFormValue((fields) => fields[name])
  const { setterOf } = useCheckoutFormSetters()
  const change = (text: string) => {
    setterOf(name)(text)
    if (validators[name].hasError) setValidators(withoutError(validators, name))
  }
  return { value, change, verdict: verdictProps(validators[name]) }
}

interface TextFieldProps
  extends FieldProps, Omit<ComponentProps<typeof CustomTextInput>, 'isRequired'> {
  /** Shown while the last check has nothing to say about the field. */
  liveError?: string
}

export function TextField({
  name,
  validators,
  setValidators,
  liveError,
  ...input
}: TextFieldProps) {
  const { value, change, verdict } = useField({ name, validators, setValidators })
  return (
    <NamedField name={name}>
      <CustomTextInput
        autoCapitalize="words"
        {...input}
        {...(verdict.isValid && liveError ? { isValid: false, errorMessage: liveError } : verdict)}
        value={value}
        onChangeText={change}
        size="small"
        isRequired
        withBorder
      />
    </NamedField>
  )
}

interface EmailFieldsProps extends ValidatorsProps {
  of: keyof typeof emailNames
  textInputRef?: Ref<TextInput>
}

const emailNames = {
  contact: ['email', 'confirmEmail'],
  guest: ['guestEmail', 'confirmGuestEmail'],
} as const

/** An address and its repetition, which are compared while they are typed. */
export function EmailFields({ of, textInputRef, ...verdicts }: EmailFieldsProps) {
  const localize = useLocalize()
  const repetition = useRef<TextInput>(null)
  const [first, second] = emailNames[of]
  const areDifferent = useCheckoutFormValue(
    (fields) => fields[first] !== '' && fields[second] !== '' && fields[first] !== fields[second],
  )
  const isOwn = of === 'contact'
  const both = {
    ...verdicts,
    liveError: areDifferent ? localize(messages.emailsAreDifferent) : undefined,
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoComplete: isOwn ? 'email' : 'off',
  } as const

  return (
    <>
      <TextField
        {...both}
        name={first}
        label={localize(messages.email)}
        textInputRef={textInputRef}
        nextInputRef={repetition}
        testID={isOwn ? 'CheckoutForm.email' : undefined}
      />
      <TextField
        {...both}
        name={second}
        label={localize(messages.emailAgain)}
        textInputRef={repetition}
        testID={isOwn ? 'CheckoutForm.confirmEmail' : undefined}
      />
    </>
  )
}

interface SelectFieldProps
  extends FieldProps, Pick<ComponentProps<typeof FormSelect>, 'label' | 'items' | 'testIDSuffix'> {
  /** Stands above the field, and comes into view with it. */
  explanation?: string
}

export function SelectField({
  name,
  validators,
  setValidators,
  explanation,
  ...select
}: SelectFieldProps) {
  const localize = useLocalize()
  const { value, change, verdict } = useField({ name, validators, setValidators })
  return (
    <NamedField name={name} style={styles.explained}>
      {explanation && <CustomText text={explanation} size="small" />}
      <FormSelect
        {...select}
        {...verdict}
        value={value}
        onValueChange={change}
        placeholder={localize(messages.select)}
        isRequired
      />
    </NamedField>
  )
}

export function CountryField(verdicts: ValidatorsProps) {
  const localize = useLocalize()
  return (
    <QueryView result={useCountriesQuery()} loading={null}>
      {({ countries }) => (
        <SelectField
          {...verdicts}
          name="country"
          label={localize(messages.country)}
          items={countries.map(({ id, name }) => ({ key: String(id), label: name ?? '' }))}
          testIDSuffix="country"
        />
      )}
    </QueryView>
  )
}

export function PhoneField(verdicts: ValidatorsProps) {
  const localize = useLocalize()
  const { value, change, verdict } = useField({ name: 'phone', ...verdicts })
  return (
    <NamedField name="phone">
      <PhoneNumberField
        {...verdict}
        label={localize(messages.phone)}
        phone={value}
        setPhone={change}
        isRequired
        testID="CheckoutForm.phone"
      />
    </NamedField>
  )
}

const styles = StyleSheet.create({ explained: { gap: Sizes.gutter * 0.75 } })

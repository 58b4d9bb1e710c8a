import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCountriesQuery } from '#/account/CountriesQuery'
import { QueryView } from '#/api/QueryView'
import { type ValidatorsProps } from '#/checkout/form/checkoutFormValidators'
import { useLocalize } from '#/i18n/localization'
import { usePlaceOfScreen } from '#/navigation/usePlaceOfScreen'
import { CardField } from '#/platform/card/cardKit'
import { useCheckoutFormFields } from '#/rooms/form/checkout'
import { CustomText } from '#/ui/CustomText'
import { addressAutofill } from '#/ui/forms/addressAutofill'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { FormFieldError } from '#/ui/forms/FormFieldError'
import { FormSelect } from '#/ui/forms/FormSelect'
import { PostalCodeAndCity } from '#/ui/forms/PostalCodeAndCity'
import { verdictProps, withoutError } from '#/ui/forms/validators'
import { useFonts } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'
import { type CreditCardData } from './cardBlock'
import { messages } from './messages'

export interface StripePaymentBlockProps extends ValidatorsProps {
  setCreditCardData: (data: CreditCardData | undefined) => void
}

type BillingText = 'billingName' | 'billingStreet' | 'billingZip' | 'billingCity'

/** The card and its holder's address. The card itself stays in the card kit's field. */
export function StripePaymentBlock({
  setCreditCardData,
  validators,
  setValidators,
}: StripePaymentBlockProps) {
  const localize = useLocalize()
  const { fontFamily } = useFonts().regular
  const form = useCheckoutFormFields()
  const countries = useCountriesQuery()
  const { creditCardData: cardVerdict } = validators
  const placeOfScreen = usePlaceOfScreen()

  // The card goes with its field.
  const forgetCard = useEffectEvent(() => setCreditCardData(undefined))
  useEffect(() => () => forgetCard(), [])

  const updateCreditCardData = (isValid: boolean) => {
    setCreditCardData({ isValid })
    setValidators(withoutError(validators, 'creditCardData'))
  }
  const edit = (name: BillingText | 'billingCountry') => (text: string) => {
    form.setterOf(name)(text)
    if (name !== 'billingName') form.setterOf('isBillingAddressEdited')(true)
    setValidators(withoutError(validators, name))
  }
  const inputProps = (name: BillingText) => ({
    ...verdictProps(validators[name]),
    label: localize(messages[name]),
    value: form[name],
    onChangeText: edit(name),
    testID: `StripePaymentBlock.${name}`,
    size: 'small' as const,
    isRequired: true,
    withBorder: true,
  })

  return (
    <View style={styles.fields}>
      <CustomTextInput {...inputProps('billingName')} autoComplete="name" autoCapitalize="words" />
      <View style={styles.card}>
        <CardField
          placeholders={{
            number: localize(messages.numberPlaceholder),
            expiration: localize(messages.expirationPlaceholder),
            cvc: localize(messages.cvcPlaceholder),
          }}
          look={{
            ...cardLook,
            fontFamily,
            borderColor: cardVerdict.hasError ? Colors.red : Colors.lightGrey,
          }}
          onChange={updateCreditCardData}
          placeOfScreen={placeOfScreen}
        />
        {cardVerdict.hasError && <FormFieldError customMessage={cardVerdict.errorMessage} />}
      </View>
      <CustomText text={localize(messages.billingInformation)} fontType="semiBold" size="small" />
      <CustomTextInput {...inputProps('billingStreet')} {...addressAutofill.street} />
      <PostalCodeAndCity
        postalCode={<CustomTextInput {...inputProps('billingZip')} autoComplete="postal-code" />}
        city={
          <CustomTextInput
            {...inputProps('billingCity')}
            testID="StripePaymentBlock.city"
            {...addressAutofill.city}
          />
        }
      />
      <QueryView result={countries} loading={null} context="StripePaymentBlock - CountriesQuery">
        {({ countries }) => (
          <FormSelect
            {...verdictProps(validators.billingCountry)}
            // The contact person's is filled in with the countries, which can come after the check.
            isValid={!validators.billingCountry.hasError || form.billingCountry !== ''}
            label={localize(messages.billingCountry)}
            placeholder={localize(messages.select)}
            value={form.billingCountry}
            items={countries.map(({ iso2, name }) => ({ key: iso2 ?? '', label: name ?? '' }))}
            onValueChange={edit('billingCountry')}
            testIDSuffix="country"
            isRequired
          />
        )}
      </QueryView>
      <CustomTextInput
        label={localize(messages.billingEmail)}
        value={form.email}
        testID="StripePaymentBlock.billingEmail"
        size="small"
        withBorder
        disabled
      />
    </View>
  )
}

const cardLook = {
  backgroundColor: Colors.white,
  borderWidth: 1,
  borderRadius: Sizes.inputBorderRadius,
  cursorColor: Colors.greenyBlue,
  fontSize: Sizes.fontSmall,
  placeholderColor: Colors.textGreyLight,
  textColor: Colors.textGreyDark,
  textErrorColor: Colors.red,
}

const styles = StyleSheet.create({
  fields: { gap: Sizes.gutter * 0.75 },
  card: { gap: 4 },
})

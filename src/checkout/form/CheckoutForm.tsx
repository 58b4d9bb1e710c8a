import { type ReactNode, useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { addressAutofill } from '#/ui/forms/addressAutofill'
import { PostalCodeAndCity } from '#/ui/forms/PostalCodeAndCity'
import { Sizes } from '#/ui/theme'
import { CheckoutCard } from '../CheckoutCard'
import { type ValidatorsProps } from './checkoutFormValidators'
import { CountryField, EmailFields, PhoneField, SelectField, TextField } from './contactInputs'
import { MainGuestChoice } from './MainGuestChoice'
import { messages } from './messages'

interface Props extends ValidatorsProps {
  /** The club lets a property as a whole, and so asks for the number of guests. */
  isAurelis?: boolean
  aurelisMaxPersonsPerProperty?: number | null
  isInquiry?: boolean
  bottomBlock?: ReactNode
}

/** Who books. Each field reads its own value, so that a typed letter draws nothing else. */
export function CheckoutForm({
  validators,
  setValidators,
  isAurelis = false,
  aurelisMaxPersonsPerProperty,
  isInquiry = false,
  bottomBlock,
}: Props) {
  const localize = useLocalize()
  const lastName = useRef<TextInput>(null)
  const street = useRef<TextInput>(null)
  const zip = useRef<TextInput>(null)
  const city = useRef<TextInput>(null)
  const verdicts = { validators, setValidators }

  return (
    <CheckoutCard title={localize(isInquiry ? messages.inquiryTitle : messages.bookingTitle)}>
      <CustomText
        text={localize(isInquiry ? messages.inquiryText : messages.bookingText)}
        size="small"
      />
      <SelectField
        {...verdicts}
        name="gender"
        label={localize(messages.andrede)}
        items={[
          { key: 'MALE', label: localize(messages.male) },
          { key: 'FEMALE', label: localize(messages.female) },
        ]}
      />
      <TextField
        {...verdicts}
        name="firstName"
        label={localize(messages.firstName)}
        autoComplete="given-name"
        nextInputRef={lastName}
        testID="CheckoutForm.firstName"
      />
      <TextField
        {...verdicts}
        name="lastName"
        label={localize(messages.lastName)}
        autoComplete="family-name"
        textInputRef={lastName}
        nextInputRef={street}
        testID="CheckoutForm.lastName"
      />
      <TextField
        {...verdicts}
        name="street"
        label={localize(messages.street)}
        {...addressAutofill.street}
        textInputRef={street}
        nextInputRef={zip}
        testID="CheckoutForm.street"
      />
      <PostalCodeAndCity
        postalCode={
          <TextField
            {...verdicts}
            name="zip"
            label={localize(messages.zip)}
            autoComplete="postal-code"
            // Many countries have letters in them.
            autoCapitalize="characters"
            textInputRef={zip}
            nextInputRef={city}
            testID="CheckoutForm.zip"
          />
        }
        city={
          <TextField
            {...verdicts}
            name="city"
            label={localize(messages.city)}
            {...addressAutofill.city}
            textInputRef={city}
            testID="CheckoutForm.city"
          />
        }
      />
      <CountryField {...verdicts} />
      <PhoneField {...verdicts} />
      <EmailFields {...verdicts} of="contact" />
      {isAurelis && <ClubGuestsCount {...verdicts} max={aurelisMaxPersonsPerProperty ?? 20} />}
      {!isInquiry && <MainGuestChoice {...verdicts} isAurelis={isAurelis} />}
      {bottomBlock && <View style={styles.section}>{bottomBlock}</View>}
    </CheckoutCard>
  )
}

function ClubGuestsCount({ max, ...verdicts }: ValidatorsProps & { max: number }) {
  const localize = useLocalize()
  const items = Array.from({ length: max }, (_, index) => ({
    key: String(index + 1),
    label: localize(messages.aurelisGuestsNumberOption, { count: index + 1 }),
  }))
  return (
    <View style={styles.section}>
      <SelectField
        {...verdicts}
        name="aurelisGuestsNumber"
        explanation={localize(messages.aurelisGuestsNumberText)}
        label={localize(messages.aurelisGuestsNumberTitle)}
        items={items}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Sizes.gutter * 0.75, marginTop: Sizes.gutter / 2 },
})

import { useRef } from 'react'
import { LayoutAnimation, StyleSheet, type TextInput, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { type Checkout, useCheckout, useCheckoutFormValue } from '#/rooms/form/checkout'
import { checkoutFormSetters } from '#/rooms/form/checkoutFormFields'
import { withoutNames } from '#/rooms/form/roomsGuestsDetails'
import { ChoiceRow } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { RadioButton } from '#/ui/choices/RadioButton'
import { Colors, Sizes } from '#/ui/theme'
import { type ValidatorsProps } from './checkoutFormValidators'
import { EmailFields, TextField } from './contactInputs'
import { messages } from './messages'

/** Whether the person who books is the one who travels, and if not, who is. */
export function MainGuestChoice({
  isAurelis,
  ...verdicts
}: ValidatorsProps & { isAurelis: boolean }) {
  const localize = useLocalize()
  const checkout = useCheckout()
  const isBookingOnBehalf = useCheckoutFormValue((fields) => fields.isBookingOnBehalf)
  const question = localize(messages.bookForWhom)

  return (
    <>
      <View role="radiogroup" aria-label={question} style={styles.choice}>
        <CustomText text={question} fontType="semiBold" size="small" />
        <FormRadio
          text={localize(messages.bookForMe)}
          isSelected={!isBookingOnBehalf}
          onPress={() => bookOnBehalf(checkout, false)}
          isAurelis={isAurelis}
        />
        <FormRadio
          text={localize(messages.bookForOther)}
          isSelected={isBookingOnBehalf}
          onPress={() => bookOnBehalf(checkout, true)}
          isAurelis={isAurelis}
        />
      </View>
      {isBookingOnBehalf && <GuestFields {...verdicts} />}
    </>
  )
}

/** The names in a supplier's rooms were meant for the other answer: all of them start anew. */
function bookOnBehalf({ form }: Checkout, isOnBehalf: boolean) {
  const rooms = withoutNames(form().roomsGuestsDetails)
  LayoutAnimation.easeInEaseOut()
  checkoutFormSetters(form).setIsBookingOnBehalf(isOnBehalf, rooms)
}

interface FormRadioProps {
  text: string
  isSelected: boolean
  onPress: () => void
  isAurelis: boolean
}

function FormRadio({ isAurelis, ...row }: FormRadioProps) {
  const dot = isAurelis ? Colors.black : Colors.greenyBlue
  return (
    <ChoiceRow
      {...row}
      role="radio"
      mark={<RadioButton isSelected={row.isSelected} selectedColor={dot} />}
    />
  )
}

/** What the device knows of its owner is not offered here. */
function GuestFields(verdicts: ValidatorsProps) {
  const localize = useLocalize()
  const lastName = useRef<TextInput>(null)
  const email = useRef<TextInput>(null)
  return (
    <>
      <TextField
        {...verdicts}
        name="guestFirstName"
        label={localize(messages.firstName)}
        autoComplete="off"
        nextInputRef={lastName}
      />
      <TextField
        {...verdicts}
        name="guestLastName"
        label={localize(messages.lastName)}
        autoComplete="off"
        textInputRef={lastName}
        nextInputRef={email}
      />
      <EmailFields {...verdicts} of="guest" textInputRef={email} />
    </>
  )
}

const styles = StyleSheet.create({
  choice: { marginTop: Sizes.gutter / 2 },
})

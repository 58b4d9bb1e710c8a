/*
 * Asks for the contact details and sends them with the legs and the jet taken from the route. The
 * fields start from the profile and live in useForm, which also runs the checks; useOrder carries
 * out the sending. A press goes through send: first the check, then the mutation, then either the
 * confirmation screen or a toast, depending on whether the form is still in front. A refused
 * inquiry rejects in the mutation and leaves the guest on the form.
 */
import { useRef, useState } from 'react'
import { type IntlShape } from 'react-intl'
import { StyleSheet, type TextInput, View } from 'react-native'
import { contactValidators } from '#/account/contactValidators'
import { EmailField, TextField } from '#/account/forms/inputs'
import { RestoredNotice } from '#/account/forms/RestoredNotice'
import { useForm } from '#/account/forms/useForm'
import { type PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { PhoneNumberField } from '#/account/PhoneNumberField'
import { withCallingCode } from '#/account/phoneNumbers'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { toValidators, verdictProps } from '#/ui/forms/validators'
import { Toast } from '#/ui/notices/Toast'
import { messages as thanks } from '../../confirmation/messages'
import { getFlightsInputData } from '../getFlightsInputData'
import { useAurelisFlightInquiryMutation } from './AurelisFlightInquiryQuery'
import { messages } from './messages'

interface Props {
  /**
   * Null when the profile has no address; name and phone then start out empty, while the email is
   * still filled in.
   */
  currentUser: PrimaryAddress | null
  currentUserEmail: string
}

type Contact = Record<'firstName' | 'lastName' | 'email' | 'phone', string>

/** Who the club answers to. The legs and the jet come with the route. */
export function AurelisFlightInquiryForm({ currentUser, currentUserEmail }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { flights, planeType } = useRouteParams<'AurelisFlightInquiryForm'>()
  const form = useForm<Contact>(
    {
      firstName: currentUser?.firstName ?? '',
      lastName: currentUser?.lastName ?? '',
      email: currentUserEmail,
      phone: withCallingCode(currentUser?.telephone ?? ''),
    },
    validateFormFields,
    { form: 'AurelisFlightInquiry', owner: currentUserEmail },
  )
  const sendInquiry = useAurelisFlightInquiryMutation()
  // The key is made of the jet and the complete legs, so the same trip gives the same key on a
  // second visit and a changed date or passenger count gives another. This lets an inquiry that is
  // still under way be recognised after the form was left and reopened, instead of being sent
  // twice.
  const order = useOrder(`Flight inquiry ${planeType} ${JSON.stringify(flights)}`)
  const [isConfirmed, setIsConfirmed] = useState(false)
  // The two refs chain the keyboard's next key from first name to last name to email.
  const lastNameInput = useRef<TextInput>(null)
  const emailInput = useRef<TextInput>(null)

  const send = () => {
    // Nothing is sent while a field is invalid.
    if (!form.check()) return
    const { firstName, lastName, email, phone } = form.values
    void order.send({
      context: 'AurelisFlightInquiryForm',
      // The legs are converted at this point, so the route keeps them in the planner's own shape.
      run: () =>
        sendInquiry({
          userInquiryData: {
            planeType,
            userFirstName: firstName,
            userLastName: lastName,
            userEmail: email,
            userPhone: phone,
          },
          flights: getFlightsInputData(flights),
        }),
      onDone(_, place) {
        // Disables the button once the club has the inquiry, so that it cannot be sent again from
        // this form.
        setIsConfirmed(true)
        // Navigating after the guest has left would pull them away from another screen, so they
        // get the same words as a toast there.
        if (place === 'inFront') navigate('AurelisFlightInquiryConfirmation')
        else Toast.showSuccess(localize(thanks.flightTitle), localize(thanks.flightText))
      },
    })
  }

  return (
    <>
      {form.isRestored && <RestoredNotice />}
      <TextField
        {...form.field('firstName')}
        label={localize(messages.firstName)}
        isRequired
        autoComplete="given-name"
        nextInputRef={lastNameInput}
      />
      <TextField
        {...form.field('lastName')}
        label={localize(messages.lastName)}
        isRequired
        autoComplete="family-name"
        textInputRef={lastNameInput}
        nextInputRef={emailInput}
      />
      <EmailField
        {...form.field('email')}
        label={localize(messages.email)}
        showAsterisk
        textInputRef={emailInput}
      />
      <PhoneNumberField
        {...verdictProps(form.validators.phone)}
        phone={form.values.phone}
        setPhone={(phone) => form.set('phone', phone)}
        label={localize(messages.phone)}
        isRequired
      />
      <View style={styles.button}>
        <CustomButton
          text={localize(messages.requestInquiry)}
          isAurelis
          showLoadingIndicator={order.isSending}
          disabled={isConfirmed}
          onPress={send}
        />
      </View>
    </>
  )
}

/**
 * The keys match those of Contact, so each verdict reaches its field. The messages are passed
 * whole because the checks take their error texts from them.
 */
function validateFormFields(contact: Contact, formatter: IntlShape) {
  const check = contactValidators(formatter, messages)
  return toValidators({
    firstName: check.required(contact.firstName),
    lastName: check.required(contact.lastName),
    phone: check.phone(contact.phone),
    email: check.email(contact.email),
  })
}

/**
 * The automatic margin takes up free height and pushes the button to the bottom.
 */
const styles = StyleSheet.create({
  button: { marginTop: 'auto' },
})

/*
 * Asks for name, phone number, day and time of a call and sends them to support. `useForm` holds
 * the values, which start from the profile or from a restored draft, and the fields read and write
 * them there. A press on the button runs the checks, builds the input and passes the request to
 * `useSendToSupport`, together with the test that tells success from refusal.
 */
import { useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { TextField } from '#/account/forms/inputs'
import { RestoredNotice } from '#/account/forms/RestoredNotice'
import { useForm } from '#/account/forms/useForm'
import { type PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { PhoneNumberField } from '#/account/PhoneNumberField'
import { withCallingCode } from '#/account/phoneNumbers'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { FormSelect } from '#/ui/forms/FormSelect'
import { verdictProps } from '#/ui/forms/validators'
import { Sizes } from '#/ui/theme'
import { messages as contactMessages } from '../contact/messages'
import { useSendToSupport } from '../contact/useSendToSupport'
import { CallbackDayField } from './CallbackDayField'
import { validateFormFields } from './CallbackRequestFormValidators'
import { callbackDays, callbackTimeSlots, useSupportDay } from './callbackTimes'
import { messages } from './messages'
import { useUserRequestCallbackFormMutation } from './UserRequestCallbackFormQuery'

/**
 * Goes with every request, whatever calling code the phone number has.
 */
const defaultCountryCode = 'AT'

interface Props {
  /** Fills the form once, when it first shows. */
  currentUser: Partial<PrimaryAddress>
  /**
   * Names the owner of the draft; it is not sent with the request.
   */
  currentUserEmail: string
}

export function CallbackRequestForm({ currentUser, currentUserEmail }: Props) {
  const localize = useLocalize()
  // The earliest day that can be asked for. It is the first value of the day and also the lower
  // limit for a restored one.
  const { firstWeekday } = callbackDays(useSupportDay())
  const form = useForm(
    {
      firstName: currentUser.firstName ?? '',
      lastName: currentUser.lastName ?? '',
      phone: withCallingCode(currentUser.telephone ?? ''),
      day: firstWeekday,
      time: '09:00',
    },
    validateFormFields,
    { form: 'CallbackRequest', owner: currentUserEmail },
  )
  // The day of a restored draft may have come meanwhile.
  const day = form.values.day < firstWeekday ? firstWeekday : form.values.day
  const [requestCallback] = useUserRequestCallbackFormMutation()
  const { send, isSending } = useSendToSupport('CallbackRequestForm', 'Callback')
  // Lets the keyboard go on from the first name to the last name.
  const lastNameInput = useRef<TextInput>(null)

  const checkAndSend = () => {
    // With an entry that fails its check, nothing is sent.
    if (!form.check()) return
    const { firstName, lastName, phone, time } = form.values
    // Takes `day` and not `form.values.day`, which may be over: with '2030-03-14' in the draft and
    // '2030-03-15' as first weekday, the 15th is sent. Day and time are joined to
    // '2030-03-15T09:00', without seconds or zone. The input is built before sending, so it holds
    // the values of the press.
    const input = {
      country: defaultCountryCode,
      name: `${firstName} ${lastName}`,
      phone,
      date: `${day}T${time}`,
      isConversationRecordForbidden: false,
    }
    // The second function decides from the answer whether the request counts as accepted; a status
    // other than these two does not.
    send(
      () => requestCallback({ input }),
      // Who has asked before is going to be called too.
      ({ userRequestCallbackForm: status }) =>
        status === 'OK' || status === 'CALLBACK_ALREADY_EXISTS',
    )
  }

  return (
    <>
      {form.isRestored && <RestoredNotice />}
      <TextField
        {...form.field('firstName')}
        label={localize(contactMessages.firstName)}
        isRequired
        autoComplete="given-name"
        nextInputRef={lastNameInput}
      />
      <TextField
        {...form.field('lastName')}
        label={localize(contactMessages.surname)}
        isRequired
        autoComplete="family-name"
        textInputRef={lastNameInput}
      />
      <PhoneNumberField
        {...verdictProps(form.validators.phone)}
        label={localize(messages.phoneNumber)}
        isRequired
        phone={form.values.phone}
        setPhone={(phone) => form.set('phone', phone)}
      />
      <View style={styles.row}>
        <View style={styles.time}>
          <FormSelect
            label={localize(messages.preferredTime)}
            isRequired
            items={callbackTimeSlots.map((slot) => ({
              key: slot.hourFrom,
              label: localize(messages.preferredTimeSelection, slot),
            }))}
            value={form.values.time}
            onValueChange={(time) => form.set('time', time)}
          />
        </View>
        <View style={styles.day}>
          <CallbackDayField day={day} setDay={(chosen) => form.set('day', chosen)} />
        </View>
      </View>
      <CustomButton
        text={localize(messages.send)}
        onPress={checkAndSend}
        showLoadingIndicator={isSending}
      />
    </>
  )
}

/**
 * Time and day share the row 1.15 to 1, so the time gets about 53 percent of the width beside the
 * gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.gutter / 2, marginBottom: Sizes.gutter / 2 },
  // Its label is longer than the day.
  time: { flex: 1.15 },
  day: { flex: 1 },
})

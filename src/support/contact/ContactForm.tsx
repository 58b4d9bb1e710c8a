/*
 * Collects a message to support and sends it, either as a general question or about one booking.
 * The booking number decides which: it selects the fields, the rules of validation and the label
 * of the question. useForm holds the values, the verdicts and any restored input; pressing Send
 * first checks them, and only a valid form is turned into the mutation's input and passed to
 * useSendToSupport. The profile provides starting values, so it has to be known before the form is
 * first rendered.
 */
import { useId, useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { EmailField, TextField } from '#/account/forms/inputs'
import { RestoredNotice } from '#/account/forms/RestoredNotice'
import { useForm } from '#/account/forms/useForm'
import { type PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { titleEnumToString } from '#/account/PersonModel'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { FormSelect } from '#/ui/forms/FormSelect'
import { verdictProps } from '#/ui/forms/validators'
import { Colors, Sizes } from '#/ui/theme'
import { type ContactFields, validateFormFields } from './ContactFormValidators'
import { messages } from './messages'
import { useUserContactFormMutation } from './UserContactFormMutation'
import { useSendToSupport } from './useSendToSupport'

interface Props {
  /** Fills the form once, when it first shows. */
  currentUser: Partial<PrimaryAddress>
  /**
   * Besides filling the e-mail field, it names the owner of the form's input. It is empty for a
   * user who is not signed in.
   */
  currentUserEmail?: string
  /** Empty for a general question. */
  relatedBookingNumber: string
  /** Send was pressed, and some fields now show errors. */
  onInvalid: () => void
}

export function ContactForm({
  currentUser,
  currentUserEmail = '',
  relatedBookingNumber,
  onInvalid,
}: Props) {
  const localize = useLocalize()
  const isBookingRelated = relatedBookingNumber !== ''
  // The booking number is part of the form's name, so what was typed about one booking is kept
  // apart from another booking and from a general question. For booking 123 the name is 'Contact
  // 123'.
  const form = useForm<ContactFields>(
    {
      gender: currentUser.gender ?? 'MALE',
      firstName: currentUser.firstName ?? '',
      lastName: currentUser.lastName ?? '',
      email: currentUserEmail,
      subject: '',
      bookingSite: '',
      bookingNumber: relatedBookingNumber,
      question: '',
    },
    (fields, formatter) => validateFormFields(fields, isBookingRelated, formatter),
    { form: `Contact ${relatedBookingNumber}`, owner: currentUserEmail },
  )
  const [sendMessage] = useUserContactFormMutation()
  const { send, isSending } = useSendToSupport('ContactForm')

  // These refs lead the keyboard from one text field to the next: first name, last name, e-mail,
  // booking site, booking number, question. With a booking the e-mail leads straight to the
  // question, because the booking site is not rendered and the booking number is disabled. The
  // selects are not part of the chain.
  const lastNameInput = useRef<TextInput>(null)
  const emailInput = useRef<TextInput>(null)
  const bookingSiteInput = useRef<TextInput>(null)
  const bookingNumberInput = useRef<TextInput>(null)
  const questionInput = useRef<TextInput>(null)

  // The visible label is hidden from screen readers, as the field carries the same words as its
  // own aria-label and would otherwise be announced twice.
  const questionLabelId = useId()
  const questionLabel = localize(isBookingRelated ? messages.questionBooking : messages.question)

  // A failed check ends here: nothing is sent, and the screen is told so that it can bring the
  // errors into view.
  const checkAndSend = () => {
    if (!form.check()) return onInvalid()
    // The backend takes no subject.
    const { gender, firstName, lastName, email, bookingSite, bookingNumber, question } = form.values
    // Form values are plain strings, so gender is narrowed to the two literals, and anything but
    // 'MALE' counts as 'FEMALE'. The title has no field in the form and comes from the profile; an
    // empty one is left undefined rather than sent as an empty text.
    const input = {
      gender: gender === 'MALE' ? 'MALE' : 'FEMALE',
      title: titleEnumToString(currentUser.title) || undefined,
      firstName,
      lastName,
      email,
      bookingSite,
      bookingNumber,
      question,
    } as const
    // The request is passed as a function, so that send decides when it starts. The second
    // function judges the answer: a reply that arrives with a status other than 'OK' is not a
    // success.
    send(
      () => sendMessage({ input }),
      ({ userContactForm }) => userContactForm.status === 'OK',
    )
  }

  // The props that both selects share, to be spread before their own placeholder and items. The
  // verdict comes from the validator of the same name, so a name must exist in the messages, the
  // values and the validators alike.
  const select = (name: 'gender' | 'subject') => ({
    label: localize(messages[name]),
    value: form.values[name],
    onValueChange: (key: string) => form.set(name, key),
    isRequired: true,
    ...verdictProps(form.validators[name]),
  })

  return (
    <>
      {form.isRestored && <RestoredNotice />}
      <View style={styles.half}>
        <FormSelect
          {...select('gender')}
          placeholder={localize(messages.choose)}
          items={[
            { key: 'MALE', label: localize(messages.male) },
            { key: 'FEMALE', label: localize(messages.female) },
          ]}
        />
      </View>
      <TextField
        {...form.field('firstName')}
        label={localize(messages.firstName)}
        isRequired
        autoComplete="given-name"
        nextInputRef={lastNameInput}
        testID="ContactForm.firstName"
      />
      <TextField
        {...form.field('lastName')}
        label={localize(messages.surname)}
        isRequired
        autoComplete="family-name"
        textInputRef={lastNameInput}
        nextInputRef={emailInput}
        testID="ContactForm.lastName"
      />
      <EmailField
        {...form.field('email')}
        label={localize(messages.email)}
        showAsterisk
        textInputRef={emailInput}
        nextInputRef={isBookingRelated ? questionInput : bookingSiteInput}
        testID="ContactForm.email"
      />
      {!isBookingRelated && (
        <>
          <FormSelect
            {...select('subject')}
            placeholder={localize(messages.subjectChoose)}
            items={userSubjects.map((subject) => ({
              key: localize(subject),
              label: localize(subject),
            }))}
            testIDSuffix="subject"
          />
          <TextField
            {...form.field('bookingSite')}
            label={localize(messages.bookingSite)}
            textInputRef={bookingSiteInput}
            nextInputRef={bookingNumberInput}
          />
        </>
      )}
      <TextField
        {...form.field('bookingNumber')}
        label={localize(messages.bookingNumber)}
        disabled={isBookingRelated}
        textInputRef={bookingNumberInput}
        nextInputRef={questionInput}
      />
      <View style={styles.question}>
        <CustomText id={questionLabelId} text={questionLabel} size="small" aria-hidden />
        <TextField
          aria-label={questionLabel}
          labelId={questionLabelId}
          placeholder={localize(messages.questionPlaceholder)}
          value={form.values.question}
          onChangeText={(text) => text.length < questionLimit && form.set('question', text)}
          multiline
          textInputRef={questionInput}
        />
        <CustomText
          text={localize(messages.questionMaxLengthInfo)}
          color={Colors.textGreyLight}
          size="smaller"
          align="right"
        />
      </View>
      <CustomButton
        text={localize(messages.send)}
        onPress={checkAndSend}
        showLoadingIndicator={isSending}
        testID="ContactForm.sendButton"
      />
    </>
  )
}

/** A change that would reach it is dropped whole: a pasted text is never cut short unnoticed. */
const questionLimit = 2000

/**
 * Choices for a general question. The localized wording is used as the key as well as the label,
 * so the form holds the subject in the user's language, and two subjects must not have the same
 * translation.
 */
const userSubjects = [
  messages.subjectBonus,
  messages.subjectBooking,
  messages.subjectPayment,
  messages.subjectCancellation,
  messages.subjectVoyaro,
  messages.subjectCashback,
]

/**
 * Half the width for the gender, whose choices are short.
 */
const styles = StyleSheet.create({
  half: { width: '50%' },
  question: { gap: Sizes.gutter / 4 },
})

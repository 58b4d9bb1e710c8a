import { type IntlShape } from 'react-intl'
import { contactValidators } from '#/account/contactValidators'
import { localize } from '#/i18n/localization'
import { type CheckoutForm, checkoutFormSetters } from '#/rooms/form/checkoutFormFields'
import { type GuestName, type RoomGuestsDetails } from '#/rooms/form/roomsGuestsDetails'
import { allValid, type FieldError, toValidators, type Validators } from '#/ui/forms/validators'
import { messages } from './messages'

/** In the order in which the contact form shows them. */
export const contactFields = [
  'gender',
  'firstName',
  'lastName',
  'street',
  'zip',
  'city',
  'country',
  'phone',
  'email',
  'confirmEmail',
  'aurelisGuestsNumber',
  'guestFirstName',
  'guestLastName',
  'guestEmail',
  'confirmGuestEmail',
] as const

const paymentFields = [
  'creditCardData',
  'billingName',
  'billingStreet',
  'billingZip',
  'billingCity',
  'billingCountry',
  'termsAccepted',
  'noCbAndPjTermsAccepted',
] as const

export type ContactField = (typeof contactFields)[number]
type CheckedField = ContactField | (typeof paymentFields)[number]
export type CheckoutValidators = Validators<CheckedField>

/** How a step hands its verdicts to a block, which clears that of a field when it is edited. */
export interface ValidatorsProps {
  validators: CheckoutValidators
  setValidators: (validators: CheckoutValidators) => void
}

export const getInitialValidators = (): CheckoutValidators =>
  allValid([...contactFields, ...paymentFields])

/** What a step asks for besides the contact person and the guests. */
export interface Requirements {
  requireAurelisGuestsNumber?: boolean
  checkTerms?: boolean
  /** Spares the general terms, but not the consent to a deal. */
  skipTerms?: boolean
  noCbAndPjTermsAcceptanceNeeded?: boolean
  /** The card and the billing address. */
  requireCard?: boolean
  /** Absent while nothing was entered. The card's details stay within its own field. */
  cardData?: { isValid: boolean }
}

/** Runs every rule. The verdicts on the guests of a supplier's rooms are stored with their names. */
export function validateFormFields(
  form: CheckoutForm,
  formatter: IntlShape,
  requirements: Requirements = {},
): CheckoutValidators {
  const fields = form()
  const { requireAurelisGuestsNumber, checkTerms, skipTerms, requireCard, cardData } = requirements
  const text = (key: keyof typeof messages) => localize(formatter, messages[key])
  const { required, phone, emailPair } = contactValidators(formatter, messages)
  const different = text('differentEmails')
  const [email, confirmEmail] = emailPair(fields.email, fields.confirmEmail, different)
  const [guestEmail, confirmGuestEmail] = fields.isBookingOnBehalf
    ? emailPair(fields.guestEmail, fields.confirmGuestEmail, different)
    : []
  const cardError = cardData
    ? !cardData.isValid && text('invalidCreditCardData')
    : text('requiredField')

  const validators = toValidators<CheckedField>({
    gender: required(fields.gender),
    firstName: required(fields.firstName),
    lastName: required(fields.lastName),
    street: required(fields.street),
    zip: required(fields.zip),
    city: required(fields.city),
    country: required(fields.country),
    phone: phone(fields.phone),
    email,
    confirmEmail,
    aurelisGuestsNumber: requireAurelisGuestsNumber && required(fields.aurelisGuestsNumber),
    guestFirstName: fields.isBookingOnBehalf && required(fields.guestFirstName),
    guestLastName: fields.isBookingOnBehalf && required(fields.guestLastName),
    guestEmail,
    confirmGuestEmail,
    creditCardData: requireCard && cardError,
    billingName: requireCard && required(fields.billingName),
    billingStreet: requireCard && required(fields.billingStreet),
    billingZip: requireCard && required(fields.billingZip),
    billingCity: requireCard && required(fields.billingCity),
    billingCountry: requireCard && required(fields.billingCountry),
    termsAccepted: checkTerms && !skipTerms && !fields.termsAccepted && text('termsAccepted'),
    noCbAndPjTermsAccepted:
      checkTerms &&
      requirements.noCbAndPjTermsAcceptanceNeeded &&
      !fields.noCbAndPjTermsAccepted &&
      text('noCbAndPjTermsAccepted'),
  })

  const rooms = fields.roomsGuestsDetails.map((room) => ({
    ...room,
    adultGuests: room.adultGuests.map((guest) => judgeName(guest, required)),
    childrenGuests: room.childrenGuests.map((guest) => judgeName(guest, required)),
  }))
  if (rooms.length) checkoutFormSetters(form).setRoomsGuestsDetails(rooms)
  return {
    ...validators,
    hasErrors: validators.hasErrors || rooms.flatMap(guestsOf).some(lacksName),
  }
}

/** In the order in which the form shows them. */
export const guestsOf = (room: RoomGuestsDetails) => [...room.adultGuests, ...room.childrenGuests]

/** Whether the last check has missed a part of the guest's name. */
export const lacksName = (guest: GuestName) => !guest.isFirstNameValid || !guest.isLastNameValid

function judgeName<Guest extends GuestName>(
  guest: Guest,
  required: (text: string) => FieldError,
): Guest {
  const firstNameErrorMessage = required(guest.firstName) || ''
  const lastNameErrorMessage = required(guest.lastName) || ''
  return {
    ...guest,
    isFirstNameValid: !firstNameErrorMessage,
    firstNameErrorMessage,
    isLastNameValid: !lastNameErrorMessage,
    lastNameErrorMessage,
  }
}

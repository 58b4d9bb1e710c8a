import { type IntlShape } from 'react-intl'
import { contactValidators } from '#/account/contactValidators'
import { toValidators } from '#/ui/forms/validators'
import { messages } from './messages'

export type ContactFields = Record<
  | 'gender'
  | 'firstName'
  | 'lastName'
  | 'email'
  | 'subject'
  | 'bookingSite'
  | 'bookingNumber'
  | 'question',
  string
>

/** A message about a booking needs no subject. */
export function validateFormFields(
  fields: ContactFields,
  isBookingRelated: boolean,
  formatter: IntlShape,
) {
  const { required, email } = supportChecks(formatter)
  return toValidators({
    gender: required(fields.gender),
    firstName: required(fields.firstName),
    lastName: required(fields.lastName),
    email: email(fields.email),
    subject: !isBookingRelated && required(fields.subject),
    bookingSite: false,
    bookingNumber: false,
    question: false,
  })
}

/** The rules for a person's details, in the words of the support's forms. */
export const supportChecks = (formatter: IntlShape) => contactValidators(formatter, messages)

/*
 * Checks the names and the phone number with the rules of the contact form; day and time are
 * picked, not typed, and get a fixed false.
 */
import { type IntlShape } from 'react-intl'
import { toValidators } from '#/ui/forms/validators'
import { supportChecks } from '../contact/ContactFormValidators'

export function validateFormFields(
  fields: Record<'firstName' | 'lastName' | 'phone' | 'day' | 'time', string>,
  formatter: IntlShape,
) {
  const { required, phone } = supportChecks(formatter)
  return toValidators({
    firstName: required(fields.firstName),
    lastName: required(fields.lastName),
    phone: phone(fields.phone),
    day: false,
    time: false,
  })
}

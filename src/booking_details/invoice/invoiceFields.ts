import type { IntlShape } from 'react-intl'
import type { PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { requiredWith, toValidators } from '#/ui/forms/validators'
import { isEmptyString } from '#/ui/isEmptyString'
import { messages } from './messages'
import type { RequestBookingInvoiceInput } from './SubmitInvoiceRequestQuery'

export type InvoiceFields = ReturnType<typeof getInitialFields>

/** The country is its id, in digits. */
export function getInitialFields(address: PrimaryAddress | null) {
  return {
    firstName: address?.firstName ?? '',
    lastName: address?.lastName ?? '',
    companyName: '',
    vatNumber: '',
    street: address?.street ?? '',
    street2: '',
    zip: address?.zip ?? '',
    city: address?.city ?? '',
    country: String(address?.countryId ?? ''),
  }
}

export function validateFormFields(fields: InvoiceFields, { formatMessage }: IntlShape) {
  const required = requiredWith(formatMessage(messages.requiredField))
  return toValidators({
    firstName: required(fields.firstName),
    lastName: required(fields.lastName),
    companyName: required(fields.companyName),
    vatNumber: required(fields.vatNumber),
    street: required(fields.street),
    street2: false,
    zip: required(fields.zip),
    city: required(fields.city),
    country: required(fields.country),
  })
}

export function toInvoiceInput(
  bookingNumber: string,
  fields: InvoiceFields,
): RequestBookingInvoiceInput {
  return {
    bookingNumber,
    name: `${fields.firstName} ${fields.lastName}`,
    companyName: fields.companyName,
    companyVat: fields.vatNumber,
    street1: fields.street,
    street2: isEmptyString(fields.street2) ? undefined : fields.street2,
    city: fields.city,
    zip: fields.zip,
    countryId: fields.country,
  }
}

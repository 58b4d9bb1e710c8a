import type { PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { type FieldError, toValidators } from '#/ui/forms/validators'
import { isEmptyString } from '#/ui/isEmptyString'
import type { RequestBookingInvoiceInput } from './SubmitInvoiceRequestQuery'

export const requiredFields = [
  'firstName',
  'lastName',
  'street',
  'zip',
  'city',
  'country',
  'companyName',
  'vatNumber',
] as const

export type RequiredField = (typeof requiredFields)[number]

/** The country is its id, in digits. */
export type InvoiceFields = Record<RequiredField | 'street2', string>

export function getInitialFields(address: PrimaryAddress | null): InvoiceFields {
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

export function validateFormFields(fields: InvoiceFields, requiredText: string) {
  const errors = requiredFields.map((name) => [name, isEmptyString(fields[name]) && requiredText])
  return toValidators(Object.fromEntries(errors) as Record<RequiredField, FieldError>)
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

import { createIntl } from 'react-intl'
import { makeVar } from '@apollo/client'
import { type CheckoutFormFields, initialCheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { newGuestName } from '#/rooms/form/roomsGuestsDetails'
import { type Requirements, validateFormFields } from './checkoutFormValidators'

const formatter = createIntl({ locale: 'en', defaultLocale: 'en' })
const required = 'This field is required.'
const invalid = 'The email adress is invalid.'
const different = 'The email adress does not match.'
const terms = expect.stringMatching(/^Please press here/)

const filled: CheckoutFormFields = {
  ...initialCheckoutFormFields,
  firstName: 'Anna',
  lastName: 'Lindvarr',
  street: 'Ulmenrainweg 12',
  zip: '8010',
  city: 'Graz',
  country: '40',
  phone: '+43316',
  email: 'anna@voyaro.example',
  confirmEmail: 'anna@voyaro.example',
}

const allRequired = (names: string) =>
  Object.fromEntries(names.split(' ').map((name) => [name, required]))

const billing = allRequired('billingName billingStreet billingZip billingCity billingCountry')

test.each<[string, Partial<CheckoutFormFields>, Requirements, object]>([
  ['a filled form', {}, {}, {}],
  [
    'an untouched form',
    initialCheckoutFormFields,
    {},
    allRequired('firstName lastName street zip city country phone email confirmEmail'),
  ],
  ['blanks', { city: '  ', phone: ' +4331 ' }, {}, allRequired('city phone')],
  ['a blank after an address', { email: 'anna@voyaro.example ' }, {}, {}],
  [
    'addresses that differ in case',
    { email: 'Anna@voyaro.example' },
    {},
    { email: different, confirmEmail: different },
  ],
  ['an invalid repetition', { confirmEmail: 'anna@voyaro' }, {}, { confirmEmail: invalid }],
  ['a repetition alone', { email: '' }, {}, { email: required }],
  ['the club', {}, { requireAurelisGuestsNumber: true }, { aurelisGuestsNumber: required }],
  ['a guest who is not booked for', { guestEmail: 'nonsense' }, {}, {}],
  [
    'a guest who is booked for',
    { isBookingOnBehalf: true, guestEmail: 'a@b.example', confirmGuestEmail: 'c@b.example' },
    {},
    {
      ...allRequired('guestFirstName guestLastName'),
      guestEmail: different,
      confirmGuestEmail: different,
    },
  ],
  ['the terms', {}, { checkTerms: true }, { termsAccepted: terms }],
  ['a deal before the payment step', {}, { noCbAndPjTermsAcceptanceNeeded: true }, {}],
  [
    'a deal, with the terms skipped',
    {},
    { checkTerms: true, skipTerms: true, noCbAndPjTermsAcceptanceNeeded: true },
    { noCbAndPjTermsAccepted: terms },
  ],
  [
    'both consents given',
    { termsAccepted: true, noCbAndPjTermsAccepted: true },
    { checkTerms: true, noCbAndPjTermsAcceptanceNeeded: true },
    {},
  ],
  ['no card', {}, { requireCard: true }, { ...billing, creditCardData: required }],
  ['a good card', {}, { requireCard: true, cardData: { isValid: true } }, billing],
  [
    'a bad card',
    {},
    { requireCard: true, cardData: { isValid: false } },
    { ...billing, creditCardData: 'Credit card info is invalid or it was declined.' },
  ],
  ['a bad card that is not used', {}, { cardData: { isValid: false } }, {}],
])('%s', (_, change, requirements, expected) => {
  const { hasErrors, ...entries } = validateFormFields(
    makeVar({ ...filled, ...change }),
    formatter,
    requirements,
  )
  const errors = Object.entries(entries)
    .filter(([, { hasError }]) => hasError)
    .map(([name, { errorMessage }]) => [name, errorMessage])
  expect(Object.fromEntries(errors)).toEqual(expected)
  expect(hasErrors).toBe(errors.length > 0)
})

test("a missing name in a supplier's room fails the check, and is marked where the name is kept", () => {
  const adult = { ...newGuestName(' ', 'Lindvarr'), title: 'MR' as const }
  const child = { ...newGuestName('Mia', 'Lindvarr'), age: 5 }
  const roomsGuestsDetails = [{ index: 0, adultGuests: [adult], childrenGuests: [child] }]
  const form = makeVar<CheckoutFormFields>({ ...filled, roomsGuestsDetails })

  expect(validateFormFields(form, formatter).hasErrors).toBe(true)
  expect(form().roomsGuestsDetails).toMatchObject([
    {
      adultGuests: [{ ...adult, isFirstNameValid: false, firstNameErrorMessage: required }],
      childrenGuests: [child],
    },
  ])
})

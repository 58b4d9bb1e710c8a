import type { ReactiveVar } from '@apollo/client'
import type { RoomGuestsDetails } from './roomsGuestsDetails'

/** All that is entered during a checkout. It lives in memory only. */
export interface CheckoutFormFields {
  /** The e-mail address of the account whose profile has filled the form; empty until then. It is not edited. */
  account: string
  gender: 'MALE' | 'FEMALE'
  title: '' | 'Dr' | 'Prof' | 'ProfDr'
  firstName: string
  lastName: string
  street: string
  zip: string
  city: string
  /** The id in the list of countries, in digits; empty while none is chosen. */
  country: string
  phone: string
  email: string
  confirmEmail: string
  /** The guests of a club booking, in digits; empty while not chosen. */
  aurelisGuestsNumber: string
  /** Whether the booking is for somebody else: the guest of the next four fields. */
  isBookingOnBehalf: boolean
  guestFirstName: string
  guestLastName: string
  guestEmail: string
  confirmGuestEmail: string
  billingName: string
  billingStreet: string
  billingZip: string
  billingCity: string
  /** Two letters, as in AT. */
  billingCountry: string
  /** Until then the billing address is the contact person's. */
  isBillingAddressEdited: boolean
  selectedBonuses: number[]
  /** The special request. */
  question: string
  /** A full hour, as in 09:00. */
  arrivalTime: string
  termsAccepted: boolean
  /** The consent that a deal earns neither cashback nor Nivolets. */
  noCbAndPjTermsAccepted: boolean
  /** One for each room of a supplier's offer. */
  roomsGuestsDetails: RoomGuestsDetails[]
  roomsGuestsDetailsUpdateTimestamp: number
  /** The number of the club booking that this one continues. */
  linkableBookingReference: string
}

const noGuest = { guestFirstName: '', guestLastName: '', guestEmail: '', confirmGuestEmail: '' }

export const initialCheckoutFormFields: CheckoutFormFields = {
  account: '',
  gender: 'MALE',
  title: '',
  firstName: '',
  lastName: '',
  street: '',
  zip: '',
  city: '',
  country: '',
  phone: '+43',
  email: '',
  confirmEmail: '',
  aurelisGuestsNumber: '',
  isBookingOnBehalf: false,
  ...noGuest,
  billingName: '',
  billingStreet: '',
  billingZip: '',
  billingCity: '',
  billingCountry: '',
  isBillingAddressEdited: false,
  selectedBonuses: [],
  question: '',
  arrivalTime: '',
  termsAccepted: false,
  noCbAndPjTermsAccepted: false,
  roomsGuestsDetails: [],
  roomsGuestsDetailsUpdateTimestamp: Date.now(),
  linkableBookingReference: '',
}

/** Called without an argument it gives the newest record: for handlers, which need no redrawing. */
export type CheckoutForm = ReactiveVar<CheckoutFormFields>

/** Each setter changes its part of the newest record, so several calls in a row all count. */
export function checkoutFormSetters(form: CheckoutForm) {
  const change = (part: Partial<CheckoutFormFields>) => void form({ ...form(), ...part })
  const setterOf =
    <Name extends keyof CheckoutFormFields>(name: Name) =>
    (value: CheckoutFormFields[Name]) =>
      change({ [name]: value })

  return {
    /** The setter of a field by its name, for inputs that are told which field they edit. */
    setterOf,
    setGender: setterOf('gender'),
    setTitle: setterOf('title'),
    setFirstName: setterOf('firstName'),
    setLastName: setterOf('lastName'),
    setStreet: setterOf('street'),
    setZip: setterOf('zip'),
    setCity: setterOf('city'),
    setCountry: setterOf('country'),
    setPhone: setterOf('phone'),
    setEmail: setterOf('email'),
    setConfirmEmail: setterOf('confirmEmail'),
    setAurelisGuestsNumber: setterOf('aurelisGuestsNumber'),
    setGuestFirstName: setterOf('guestFirstName'),
    setGuestLastName: setterOf('guestLastName'),
    setGuestEmail: setterOf('guestEmail'),
    setConfirmGuestEmail: setterOf('confirmGuestEmail'),
    setBillingName: setterOf('billingName'),
    setBillingStreet: setterOf('billingStreet'),
    setBillingZip: setterOf('billingZip'),
    setBillingCity: setterOf('billingCity'),
    setBillingCountry: setterOf('billingCountry'),
    setSelectedBonuses: setterOf('selectedBonuses'),
    setQuestion: setterOf('question'),
    setArrivalTime: setterOf('arrivalTime'),
    setTermsAccepted: setterOf('termsAccepted'),
    setNoCbAndPjTermsAccepted: setterOf('noCbAndPjTermsAccepted'),
    setLinkableBookingReference: setterOf('linkableBookingReference'),
    setBillingAddress: (
      billingStreet: string,
      billingZip: string,
      billingCity: string,
      billingCountry: string,
    ) => change({ billingStreet, billingZip, billingCity, billingCountry }),
    setIsBookingOnBehalf: (isBookingOnBehalf: boolean, rooms: RoomGuestsDetails[]) =>
      change({ isBookingOnBehalf, ...noGuest, ...stamped(rooms) }),
    setRoomsGuestsDetails: (rooms: RoomGuestsDetails[]) => change(stamped(rooms)),
    resetFields: () => change(initialCheckoutFormFields),
  }
}

function stamped(roomsGuestsDetails: RoomGuestsDetails[]) {
  return { roomsGuestsDetails, roomsGuestsDetailsUpdateTimestamp: Date.now() }
}

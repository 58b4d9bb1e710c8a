import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { useSyncExternalStore } from 'react'
import type { RoomGuestsDetails } from './roomsGuestsDetails'

/** All that is entered during a checkout. It lives in memory only. */
export interface CheckoutFormFields {
  /** The e-mail address of the account that began the checkout. It is not edited. */
  account: string
  /** Tells one checkout from the next. */
  checkout: number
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
  checkout: 0,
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
export const checkoutFormFields = makeVar(initialCheckoutFormFields)

/** Each setter changes its part of the newest record, so several calls in a row all count. */
export const checkoutFormSetters = {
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

/** All fields and setters. Whoever uses it is drawn again at every typed letter. */
export const useCheckoutFormFields = () => ({
  ...useReactiveVar(checkoutFormFields),
  ...checkoutFormSetters,
})

/** Draws again only when the picked value changes. Pick what the record holds, not a new object. */
export function useCheckoutFormValue<Value>(pick: (fields: CheckoutFormFields) => Value): Value {
  return useSyncExternalStore(subscribe, () => pick(checkoutFormFields()))
}

/** The setter of a field by its name, for inputs that are told which field they edit. */
export function setterOf<Name extends keyof CheckoutFormFields>(name: Name) {
  return (value: CheckoutFormFields[Name]) => change({ [name]: value })
}

function change(part: Partial<CheckoutFormFields>) {
  checkoutFormFields({ ...checkoutFormFields(), ...part })
}

function stamped(roomsGuestsDetails: RoomGuestsDetails[]) {
  return { roomsGuestsDetails, roomsGuestsDetailsUpdateTimestamp: Date.now() }
}

function subscribe(onChange: () => void) {
  // A reactive variable tells each listener of one change only.
  let stop = checkoutFormFields.onNextChange(function listen() {
    stop = checkoutFormFields.onNextChange(listen)
    onChange()
  })
  return () => stop()
}

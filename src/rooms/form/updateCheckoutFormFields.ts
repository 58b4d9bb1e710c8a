import type { PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { titleEnumToString } from '#/account/PersonModel'
import { withCallingCode } from '#/account/phoneNumbers'
import type { ZantorOfferSelection } from '../selection/zantorOfferSelection'
import type { Checkout } from './checkout'
import { checkoutFormSetters, initialCheckoutFormFields } from './checkoutFormFields'
import { newGuestName, type AdultGuest, type RoomGuestsDetails } from './roomsGuestsDetails'

/** What a checkout takes from the profile. */
export interface CheckoutUser {
  email: string
  primaryAddress?: Partial<PrimaryAddress> | null
}

/** Fills the form with what the profile knows, once: what somebody has typed since then stays. */
export function updateCheckoutFormFields(
  { form, filledForm, offer }: Checkout,
  user: CheckoutUser,
  linkableBookingReference = '',
) {
  if (form().account) return
  const { gender, title, firstName, lastName, street, zip, city, countryId, telephone } =
    user.primaryAddress ?? {}
  form({
    ...initialCheckoutFormFields,
    account: user.email,
    email: user.email,
    confirmEmail: user.email,
    linkableBookingReference,
    gender: gender ?? initialCheckoutFormFields.gender,
    title: titleEnumToString(title),
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    street: street ?? '',
    zip: zip ?? '',
    city: city ?? '',
    country: String(countryId ?? ''),
    // Who has named no number begins with the calling code.
    phone: withCallingCode(telephone ?? '') || initialCheckoutFormFields.phone,
  })
  checkoutFormSetters(form).setRoomsGuestsDetails(prepareRoomsGuestsDetailsForm(offer(), user))
  filledForm(form())
}

/** The guests of each room of the offer, without names. Only each room's first adult is the user. */
export function prepareRoomsGuestsDetailsForm(
  offerSelection: ZantorOfferSelection | undefined,
  { primaryAddress }: Pick<CheckoutUser, 'primaryAddress'>,
): RoomGuestsDetails[] {
  const rooms = offerSelection?.offer.rooms ?? []
  return rooms.map(({ occupancyAdults, occupancyChildren }, index) => ({
    index,
    adultGuests: Array.from({ length: occupancyAdults }, (_, place) =>
      newAdult(place === 0 ? primaryAddress : undefined),
    ),
    childrenGuests: occupancyChildren.map((age) => ({
      ...newGuestName(),
      age: age ?? assumedChildAge,
    })),
  }))
}

const assumedChildAge = 12

function newAdult(person: CheckoutUser['primaryAddress']): AdultGuest {
  return {
    ...newGuestName(person?.firstName ?? '', person?.lastName ?? ''),
    title: person?.gender === 'FEMALE' ? 'MRS' : 'MR',
  }
}

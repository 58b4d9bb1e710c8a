import type { PrimaryAddress } from '#/account/PersonalInfoGetQuery'
import { titleEnumToString } from '#/account/PersonModel'
import type { ZantorOfferSelection } from '../selection/zantorOfferSelection'
import {
  checkoutFormFields,
  checkoutFormSetters,
  initialCheckoutFormFields,
} from './checkoutFormFields'
import { newGuestName, type AdultGuest, type RoomGuestsDetails } from './roomsGuestsDetails'

/** What a checkout takes from the profile. */
export interface CheckoutUser {
  email: string
  primaryAddress?: Partial<PrimaryAddress> | null
}

/** Begins a checkout: the form holds what the profile knows, and nothing of an earlier one. */
export function updateCheckoutFormFields(
  user: CheckoutUser,
  offerSelection?: ZantorOfferSelection,
  linkableBookingReference = '',
) {
  const { gender, title, firstName, lastName, street, zip, city, countryId, telephone } =
    user.primaryAddress ?? {}
  checkoutFormFields({
    ...initialCheckoutFormFields,
    account: user.email,
    checkout: checkoutFormFields().checkout + 1,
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
    phone: telephone ?? initialCheckoutFormFields.phone,
  })
  checkoutFormSetters.setRoomsGuestsDetails(prepareRoomsGuestsDetailsForm(offerSelection, user))
}

/** The guests of each room of the offer, without names. Only each room's first adult is the user. */
export function prepareRoomsGuestsDetailsForm(
  offerSelection: ZantorOfferSelection | undefined,
  { primaryAddress }: Pick<CheckoutUser, 'primaryAddress'>,
): RoomGuestsDetails[] {
  if (!offerSelection) return []
  const { rooms, mealType } = offerSelection.offer
  return rooms.map(({ name, nativeName, roomType, rateId, notes, ...room }, index) => ({
    index,
    name,
    nativeName,
    roomType,
    mealType,
    rateId,
    notes,
    adultGuests: Array.from({ length: room.occupancyAdults }, (_, place) =>
      newAdult(place === 0 ? primaryAddress : undefined),
    ),
    childrenGuests: room.occupancyChildren.map((age) => ({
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

import { useKeptEntries } from '#/session/drafts'
import { useCheckout } from './checkout'
import type { CheckoutFormFields } from './checkoutFormFields'
import { firstPaymentChoices, type PaymentChoices } from './paymentChoices'
import { type AdultGuest, type RoomGuestsDetails, withoutNames } from './roomsGuestsDetails'

interface Entries extends CheckoutFormFields {
  /** The guests as the profile had filled them in. Absent as long as they are still the same records. */
  filledRooms?: RoomGuestsDetails[]
  choices: PaymentChoices
}

/**
 * Gives back what the same account had typed and chosen for this property, see `useDraft`. An inquiry shows
 * less than a booking, and gets nothing of it that could not be seen there.
 */
export function useResumableCheckout(propertyId: string, isInquiry: boolean, isOnView: boolean) {
  const { form, filledForm, choices, isBooked } = useCheckout()
  const { account, roomsGuestsDetails: filledRooms } = filledForm()
  const name = { owner: account, form: `${isInquiry ? 'inquiry' : 'checkout'} of ${propertyId}` }
  useKeptEntries<Entries>(name, {
    start: { ...filledForm(), choices: firstPaymentChoices },
    read: () => ({
      ...form(),
      filledRooms: form().roomsGuestsDetails === filledRooms ? undefined : filledRooms,
      choices: choices(),
    }),
    fill({ choices: chosen, ...typed }) {
      form(resume(form(), typed))
      if (chosen) choices(chosen)
    },
    isDone: isBooked,
    isOnView,
  })
}

/** The rooms and their price may be others by now, so the consents are asked for anew. */
function resume(
  begun: CheckoutFormFields,
  { filledRooms = [], ...typed }: Partial<Omit<Entries, 'choices'>>,
): CheckoutFormFields {
  // Who books for somebody else does not travel, in further rooms neither.
  const asFirstShown = (rooms: RoomGuestsDetails[]) =>
    typed.isBookingOnBehalf ? withoutNames(rooms) : rooms
  const filled = asFirstShown(filledRooms)
  return {
    ...begun,
    ...typed,
    termsAccepted: false,
    noCbAndPjTermsAccepted: false,
    roomsGuestsDetails: asFirstShown(begun.roomsGuestsDetails).map((room) =>
      withNamesOf(typed.roomsGuestsDetails?.[room.index], filled[room.index], room),
    ),
  }
}

/** Who was not changed follows the profile. */
function withNamesOf(
  typed: RoomGuestsDetails | undefined,
  filled: RoomGuestsDetails | undefined,
  room: RoomGuestsDetails,
): RoomGuestsDetails {
  return {
    ...room,
    adultGuests: room.adultGuests.map((adult, place) => {
      const named = typed?.adultGuests[place]
      return named && !isSameGuest(named, filled?.adultGuests[place]) ? named : adult
    }),
    childrenGuests: room.childrenGuests.map((child, place) => {
      const named = typed?.childrenGuests[place]
      return named?.age === child.age ? named : child
    }),
  }
}

/** By what is entered: each check of the form makes new records of all guests. */
const isSameGuest = (guest: AdultGuest, other?: AdultGuest) =>
  guest.title === other?.title &&
  guest.firstName === other.firstName &&
  guest.lastName === other.lastName

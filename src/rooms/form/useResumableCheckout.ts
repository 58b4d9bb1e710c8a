import { useKeptEntries } from '#/session/drafts'
import { useCheckout } from './checkout'
import type { CheckoutFormFields } from './checkoutFormFields'
import { firstPaymentChoices } from './paymentChoices'
import { type RoomGuestsDetails, withoutNames } from './roomsGuestsDetails'

/** Gives back what the same account had typed and chosen for this property, see `useDraft`. */
export function useResumableCheckout(propertyId: string, isOnView: boolean) {
  const { form, filledForm, choices, isBooked } = useCheckout()
  const name = { owner: filledForm().account, form: `checkout of ${propertyId}` }
  useKeptEntries(name, {
    start: { ...filledForm(), choices: firstPaymentChoices },
    read: () => ({ ...form(), choices: choices() }),
    fill({ choices: chosen, ...typed }) {
      form(resume(form(), typed))
      if (chosen) choices(chosen)
    },
    isDone: isBooked,
    isOnView,
  })
}

/** The rooms and their price may be others by now, so the consents are asked for anew. */
function resume(begun: CheckoutFormFields, typed: Partial<CheckoutFormFields>): CheckoutFormFields {
  const rooms = begun.roomsGuestsDetails
  return {
    ...begun,
    ...typed,
    termsAccepted: false,
    noCbAndPjTermsAccepted: false,
    // Who books for somebody else does not travel, in further rooms neither.
    roomsGuestsDetails: (typed.isBookingOnBehalf ? withoutNames(rooms) : rooms).map((room) =>
      withNamesOf(typed.roomsGuestsDetails?.[room.index], room),
    ),
  }
}

function withNamesOf(typed: RoomGuestsDetails | undefined, room: RoomGuestsDetails) {
  return {
    ...room,
    adultGuests: room.adultGuests.map((adult, place) => typed?.adultGuests[place] ?? adult),
    childrenGuests: room.childrenGuests.map((child, place) => {
      const named = typed?.childrenGuests[place]
      return named?.age === child.age ? named : child
    }),
  }
}

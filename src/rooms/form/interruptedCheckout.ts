import { useEffect } from 'react'
import { checkoutFormFields, type CheckoutFormFields } from './checkoutFormFields'
import type { RoomGuestsDetails } from './roomsGuestsDetails'

/** The property whose checkout is open, on its first step or a later one. */
let openPropertyId: string | undefined
let interrupted: { propertyId: string; typed: CheckoutFormFields } | undefined

/** For when the session ends, which closes the checkout and empties its form. */
export function keepInterruptedCheckout() {
  if (openPropertyId === undefined) return
  interrupted = { propertyId: openPropertyId, typed: checkoutFormFields() }
}

/** Gives back what was typed, but only to the same account at the same property. */
export function useResumableCheckout(propertyId: string) {
  useEffect(() => {
    const begun = checkoutFormFields()
    if (interrupted?.propertyId === propertyId && interrupted.typed.account === begun.account) {
      checkoutFormFields(resume(begun, interrupted.typed))
    }
    interrupted = undefined
    openPropertyId = propertyId
    return () => (openPropertyId = undefined)
  }, [propertyId])
}

/** The rooms and their price may be others by now, so the consents are asked for anew. */
function resume(begun: CheckoutFormFields, typed: CheckoutFormFields): CheckoutFormFields {
  return {
    ...typed,
    termsAccepted: false,
    noCbAndPjTermsAccepted: false,
    linkableBookingReference: begun.linkableBookingReference,
    roomsGuestsDetails: begun.roomsGuestsDetails.map((room) =>
      withNamesOf(typed.roomsGuestsDetails[room.index], room),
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

import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { openDraft } from '#/session/drafts'
import { useCheckout } from './checkout'
import type { CheckoutFormFields } from './checkoutFormFields'
import type { RoomGuestsDetails } from './roomsGuestsDetails'

/** Gives back what the same account had typed and chosen for this property, see `useDraft`. */
export function useResumableCheckout(propertyId: string) {
  const { form, choices } = useCheckout()
  const { key: route } = useRoute()
  useEffect(() => {
    const begun = form()
    const name = { owner: begun.account, form: `checkout of ${propertyId}` }
    const { found, close } = openDraft(name, route, () => ({ typed: form(), chosen: choices() }))
    if (found) {
      form(resume(begun, found.typed))
      choices(found.chosen)
    }
    return close
  }, [form, choices, propertyId, route])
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

/*
 * Cuts the property down to what travels to the payment step in the route parameters.
 */
import { type CheckoutProperty } from './GetGenericPropertyQuery'

/** What the payment step is told of the property. */
export type PropertySnapshot = ReturnType<typeof takePropertySnapshot>

export function takePropertySnapshot(property: CheckoutProperty) {
  // Fields taken out by name are dropped or trimmed below; the others go along unchanged.
  const { address, voyaroProperty: own, aurelisMaxPersonsPerProperty: _, ...rest } = property
  return {
    ...rest,
    address: { city: address.city, country: address.country },
    voyaroProperty: own && {
      partnership: own.partnership,
      accommodationTypes: own.accommodationTypes,
      checkinTime: own.checkinTime,
      checkoutTime: own.checkoutTime,
    },
  }
}

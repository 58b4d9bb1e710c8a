import { StyleSheet } from 'react-native'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { NamedField } from '#/ui/forms/FormScrollView'
import { Sizes } from '#/ui/theme'
import { CheckoutCancellationPoliciesNotes } from './CheckoutCancellationPoliciesNotes'
import { CheckoutNotes } from './CheckoutNotes'

/** The name by which the form scrolls to the terms. */
export const termsBlock = 'terms'

export function OfferTerms({ offer }: { offer: PricedZantorOffer }) {
  return (
    <NamedField name={termsBlock} style={styles.cards}>
      <CheckoutNotes offer={offer} />
      <CheckoutCancellationPoliciesNotes offer={offer} />
    </NamedField>
  )
}

const styles = StyleSheet.create({ cards: { gap: Sizes.gutter } })

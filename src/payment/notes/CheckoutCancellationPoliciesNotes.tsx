import { CheckoutCard } from '#/checkout/CheckoutCard'
import { useLocalize } from '#/i18n/localization'
import { CancellationTerms } from '#/rooms/policy/CancellationTerms'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { messages } from './messages'

export function CheckoutCancellationPoliciesNotes({ offer }: { offer: PricedZantorOffer }) {
  const localize = useLocalize()
  if (!offer.cancelPoliciesText.some(Boolean)) return null
  return (
    <CheckoutCard title={localize(messages.cancellationPolicies)}>
      <CancellationTerms offer={offer} />
    </CheckoutCard>
  )
}

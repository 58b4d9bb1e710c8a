import { useLocalize } from '#/i18n/localization'
import { InfoBox, InfoText } from '#/ui/InfoBox'
import { parseNbsp } from '#/ui/parseNbsp'
import { messages } from './messages'

/** How to read the times and the amounts of a cancellation policy. */
export function PolicyInfoBox({ exchangeRateInEURHint }: { exchangeRateInEURHint: string | null }) {
  const localize = useLocalize()
  return (
    <InfoBox>
      <InfoText text={localize(messages.cancelPolicyLocalTimeText)} />
      {exchangeRateInEURHint !== null && (
        <InfoText
          text={`${localize(messages.cancelPolicyExchangeRateText)} ${parseNbsp(exchangeRateInEURHint)}`}
        />
      )}
    </InfoBox>
  )
}

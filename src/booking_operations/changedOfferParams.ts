import { type MessageDescriptor } from '#/i18n/localization'
import { messages } from './messages'

/** In what the supplier's offer differs from the one that was sent. */
export interface ChangedOfferParams {
  priceChanged: boolean | null
  cancellationPolicyChanged: boolean | null
  nodeInfoChanged: boolean | null
}

/** One line for each thing that has changed. */
export function prepareChangedOfferParamsText(
  changes: ChangedOfferParams | null | undefined,
  localize: (message: MessageDescriptor) => string,
): string {
  return [
    changes?.priceChanged && messages.priceChanged,
    changes?.cancellationPolicyChanged && messages.cancellationPolicyChanged,
    changes?.nodeInfoChanged && messages.noteInfoChanged,
  ]
    .flatMap((line) => (line ? localize(line) : []))
    .join('\n')
}

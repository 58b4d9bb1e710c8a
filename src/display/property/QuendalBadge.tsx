import { type ComponentProps } from 'react'
import { useLocalize } from '#/i18n/localization'
import { Badge } from '#/ui/Badge'
import { messages } from './messages'

/** Says that a stay comes with a bonus of the hotel. */
export function QuendalBadge({ size }: Pick<ComponentProps<typeof Badge>, 'size'>) {
  return <Badge text={useLocalize()(messages.quendal)} size={size} />
}

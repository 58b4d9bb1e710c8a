import { useLocalize } from '#/i18n/localization'
import { Pill, PillRow } from '#/ui/choices/Pills'
import type { BookingsTypeFilter } from './bookingFilters'
import { messages } from './messages'

interface Props {
  typeFilter: BookingsTypeFilter
  setTypeFilter: (typeFilter: BookingsTypeFilter) => void
}

const pills = [
  { value: 'all', label: messages.filterAll },
  { value: 'hotels', label: messages.filterHotels },
  { value: 'transports', label: messages.filterTransports },
  { value: 'deals', label: messages.filterDeals },
] as const

export function TypePills({ typeFilter, setTypeFilter }: Props) {
  const localize = useLocalize()
  return (
    <PillRow>
      {pills.map(({ value, label }) => (
        <Pill
          key={value}
          text={localize(label)}
          isSelected={value === typeFilter}
          onPress={() => setTypeFilter(value)}
        />
      ))}
    </PillRow>
  )
}

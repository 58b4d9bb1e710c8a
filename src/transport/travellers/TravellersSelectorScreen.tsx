import { useState } from 'react'
import { useRouteParams } from '#/navigation/useRouteParams'
import { GuestCounts } from '#/search/guests/GuestCounts'
import { GuestsPage } from '#/search/guests/GuestsPage'
import { type RoomGuests } from '#/search/roomGuests'
import { getDefaultTransportTravellers, type TransportTravellers } from '../transportSearch'
import { messages } from './messages'

const maxChildrenAge = 17
const defaultSelection = getDefaultTransportTravellers()

/**
 * Travellers are counted as the guests of one room are: nine at most, and one of them an adult. When
 * nothing was touched, Save hands back the very record that came in.
 */
export default function TravellersSelectorScreen() {
  const { travellers = defaultSelection, setTravellers } = useRouteParams<'TravellersSelector'>()
  const [selection, setSelection] = useState(travellers)

  return (
    <GuestsPage
      canClear={
        selection.adultsCount !== defaultSelection.adultsCount || selection.childrenCount > 0
      }
      onClear={() => setSelection(defaultSelection)}
      onSave={() => setTravellers?.(selection)}
    >
      <GuestCounts
        guests={toGuests(selection)}
        onChange={(change) => setSelection((current) => toTravellers(change(toGuests(current))))}
        ageHint={messages.specifyAgeOfChildren}
        maxAge={maxChildrenAge}
      />
    </GuestsPage>
  )
}

function toGuests({ adultsCount, childrenCount, childrenAge }: TransportTravellers): RoomGuests {
  return { adults: adultsCount, children: childrenCount, childrenAge }
}

function toTravellers({ adults, children, childrenAge }: RoomGuests): TransportTravellers {
  return { adultsCount: adults, childrenCount: children, childrenAge }
}

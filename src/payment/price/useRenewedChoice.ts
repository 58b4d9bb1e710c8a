import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { type AnswerStatus, useLatestAnswer } from '#/api/useLatestAnswer'
import { type Price } from '#/display/priceFields'
import { useCheckout } from '#/rooms/form/checkout'
import { getChosenAmount } from '#/rooms/selection/chosenRooms'
import { fetchPresentPrices } from '#/rooms/selection/presentPrices'
import { type SetRoomsSelections } from '#/rooms/selection/roomsSelections'
import { verifyOffer } from '../availability/verifyOffer'
import { type Purchase } from '../purchase'
import { reportContext } from '../reportContext'

/**
 * What was chosen yesterday may cost something else today, as its total tells. It is then asked for anew,
 * once for each total: else the page would show both amounts, and the order be refused for the old one.
 */
export function useRenewedChoice(
  purchase: Purchase,
  setRoomsSelections: SetRoomsSelections,
  total?: Price,
): { status: AnswerStatus; askAgain: () => void } {
  const client = useApolloClient()
  const { offer } = useCheckout()
  const { property, dates, guests, roomsSelections, zantorOfferSelection } = purchase
  // Stays while another total is awaited: one that never is the sum of the rooms asks no more than once.
  const [unexplained, setUnexplained] = useState<number>()
  if (total) {
    const isSum = Math.abs(total.value - getChosenAmount(purchase).value) < 0.005
    const next = isSum ? undefined : total.value
    if (next !== unexplained) setUnexplained(next)
  }

  const renew = async () => {
    const stay = { dates, guests }
    if (roomsSelections) {
      const renewed = await fetchPresentPrices(
        client,
        { id: property.id, ...stay },
        roomsSelections,
      )
      setRoomsSelections(() => renewed)
    } else if (zantorOfferSelection) {
      const chosen = { propertyId: property.id, selection: zantorOfferSelection, stay }
      const verdict = await verifyOffer(client, chosen)
      if ('selection' in verdict) offer(verdict.selection)
    }
    return true
  }
  const renewal = useLatestAnswer(unexplained, renew, reportContext)
  return unexplained === undefined ? { ...renewal, status: 'current' } : renewal
}

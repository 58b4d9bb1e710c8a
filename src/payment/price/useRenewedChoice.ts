import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { type AnswerStatus, useLatestAnswer } from '#/api/useLatestAnswer'
import { type ChangedOfferParams } from '#/booking_operations/changedOfferParams'
import { type Price } from '#/display/priceFields'
import { useCheckout } from '#/rooms/form/checkout'
import { getChosenAmount } from '#/rooms/selection/chosenRooms'
import { fetchPresentPrices } from '#/rooms/selection/presentPrices'
import { type SetRoomsSelections } from '#/rooms/selection/roomsSelections'
import { verifyOffer } from '../availability/verifyOffer'
import { type Purchase } from '../purchase'
import { reportContext } from '../reportContext'

/**
 * What was chosen yesterday may cost something else today, as its total tells. It is then asked for anew:
 * else the page would show both amounts, and the order be refused for the old one. The total that this
 * brings is taken as it is, as some server may have another one each time.
 */
export function useRenewedChoice(
  purchase: Purchase,
  setRoomsSelections: SetRoomsSelections,
  total?: Price,
): {
  status: AnswerStatus
  askAgain: () => void
  /** What but the price has changed with the offer, until the person was told. */
  newTerms?: ChangedOfferParams
  forgetNewTerms: () => void
} {
  const client = useApolloClient()
  const { offer } = useCheckout()
  const { property, dates, guests, roomsSelections, zantorOfferSelection } = purchase
  const [question, setQuestion] = useState<number>()
  const [isAnswerAwaited, setIsAnswerAwaited] = useState(false)
  const [knownTotal, setKnownTotal] = useState<Price>()
  const [newTerms, setNewTerms] = useState<ChangedOfferParams>()
  // A server may hold the order's price of the rooms against its own. So less is forgiven here than a person does.
  const isTotal = (price?: Pick<Price, 'value'>) =>
    total !== undefined && price !== undefined && Math.abs(total.value - price.value) < 0.025
  const isSum = isTotal(getChosenAmount(purchase))
  if (total && (isAnswerAwaited || !isTotal(knownTotal))) {
    setKnownTotal(total)
    setIsAnswerAwaited(false)
    if (isSum) setQuestion(undefined)
    else if (!isAnswerAwaited) setQuestion((question ?? 0) + 1)
  }

  const renew = async (_: number, isAwaited: () => boolean) => {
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
      // Nobody would be told of its terms. The next visit verifies the offer again.
      if (!isAwaited()) return true
      if ('selection' in verdict) offer(verdict.selection)
      const changes = verdict.kind === 'changed' && verdict.changes
      if (changes && (changes.cancellationPolicyChanged || changes.nodeInfoChanged)) {
        setNewTerms({ ...changes, priceChanged: false })
      }
    }
    setIsAnswerAwaited(true)
    return true
  }
  const renewal = useLatestAnswer(question, renew, reportContext)
  return {
    status: isSum || question === undefined ? 'current' : renewal.status,
    askAgain: renewal.askAgain,
    newTerms,
    forgetNewTerms: () => setNewTerms(undefined),
  }
}

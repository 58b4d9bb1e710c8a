/*
 * Keeps the chosen rooms in step with the latest prices. Each new answer is run through
 * adoptPricedRooms, which yields the selections that still hold, and what disappeared is gathered
 * in a ref until the page is in front and a toast can name it. Losses are passed over when the
 * stay has changed or the payment has already reported them.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { whenInFront } from '#/navigation/whenInFront'
import { type PricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { adoptPricedRooms } from '#/rooms/selection/adoptPricedRooms'
import { countChosenRooms, type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { useCheckoutState } from '#/rooms/selection/useCheckoutState'
import { isSameStay, type Stay } from '#/search/stay'
import { Toast } from '#/ui/notices/Toast'
import { type GenericProperty, type VoyaroProperty } from '../GenericPropertyQuery'
import { messages } from './messages'

/**
 * The rooms that are chosen on the page, at what they cost now. The person is told what has gone from them
 * by itself, unless the payment has told it.
 */
export function useChosenRooms(
  { id, voyaroProperty }: GenericProperty,
  stay: Stay,
  priced?: PricedRooms,
) {
  const localize = useLocalize()
  const navigation = useNavigation()
  const { setParams } = useNavigate()
  const { isLossTold } = useRouteParams<'HotelDetails'>()
  const [selections, setSelections] = useCheckoutState({ id, dates: stay.dates })
  // The stay of the last adopted answer. It starts as the current one, so the first answer counts
  // as the same stay.
  const pricedStay = useRef(stay)
  const untold = useRef<string[]>([])

  // The list is emptied before the toast appears. If several answers arrived while the page was
  // covered, the first call names all the losses and the later ones find nothing to say.
  const tell = () => {
    const losses = untold.current.join(', ')
    untold.current = []
    if (losses) Toast.showError(localize(messages.noLongerAvailable), losses)
  }
  // An effect event sees the latest stay, selections and flag without making them dependencies, so
  // adoption runs for a new answer and not for each change of selection.
  const adopt = useEffectEvent(({ pricedRoomsVoyaro }: PricedRooms) => {
    const adoptInto = (chosen: RoomsSelections) =>
      adoptPricedRooms(chosen, pricedRoomsVoyaro?.rooms ?? [], stay.guests)
    setSelections(adoptInto)
    // What another stay has no room for has not gone by itself.
    const isExpected = isLossTold || !isSameStay(pricedStay.current, stay)
    // Must follow the comparison above, which would otherwise match every time, and precede the
    // early return, so that the next answer is compared with this stay.
    pricedStay.current = stay
    if (isLossTold) setParams({ isLossTold: false })
    if (isExpected) return
    untold.current.push(...findLosses(selections, adoptInto(selections), voyaroProperty?.rooms))
    whenInFront(navigation, tell)
  })
  useEffect(() => {
    if (priced) adopt(priced)
  }, [priced])
  // Once the payment has told of the loss, anything still waiting to be told would be a
  // repetition.
  useEffect(() => {
    if (isLossTold) untold.current = []
  }, [isLossTold])

  return [selections, setSelections] as const
}

/** Such as "1 × Twin Room". */
function findLosses(
  former: RoomsSelections,
  present: RoomsSelections,
  rooms: VoyaroProperty['rooms'] = [],
) {
  // A set, because one room can be chosen under several keys and must be counted once. With 3 of a
  // Twin Room before and 1 now the result is "2 × Twin Room"; a count that stayed or grew is
  // filtered out.
  const roomIds = new Set(former.map(({ key }) => key.roomId))
  return [...roomIds]
    .map((roomId) => ({
      count: countChosenRooms(former, roomId) - countChosenRooms(present, roomId),
      name: rooms.find((room) => room?.id === roomId)?.name ?? '',
    }))
    .filter(({ count }) => count > 0)
    .map(({ count, name }) => `${count} × ${name}`)
}

import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useLocalize } from '#/i18n/localization'
import { whenInFront } from '#/navigation/whenInFront'
import { type PricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { adoptPricedRooms } from '#/rooms/selection/adoptPricedRooms'
import { countChosenRooms, type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { useCheckoutState } from '#/rooms/selection/useCheckoutState'
import { type Stay } from '#/search/stay'
import { Toast } from '#/ui/notices/Toast'
import { type GenericProperty, type VoyaroProperty } from '../GenericPropertyQuery'
import { messages } from './messages'

/**
 * The rooms that are chosen on the page, at what they cost now. The person is told what has gone from them
 * by itself, unless the payment has told it.
 */
export function useChosenRooms(
  { id, voyaroProperty }: GenericProperty,
  { dates, guests }: Stay,
  priced?: PricedRooms,
) {
  const localize = useLocalize()
  const navigation = useNavigation()
  const [selections, setSelections] = useCheckoutState({ id, dates })
  const wasPriced = useRef(false)
  const untold = useRef('')

  const tell = () => {
    if (untold.current) Toast.showError(localize(messages.noLongerAvailable), untold.current)
    untold.current = ''
  }
  const adopt = useEffectEvent(({ pricedRoomsVoyaro }: PricedRooms) => {
    const adoptInto = (chosen: RoomsSelections) =>
      adoptPricedRooms(chosen, pricedRoomsVoyaro?.rooms ?? [], guests)
    setSelections(adoptInto)
    const loss = describeLoss(selections, adoptInto(selections), voyaroProperty?.rooms)
    // Prices that begin anew in front are those of another stay, or a refused payment has led back here.
    const isExpected = !wasPriced.current && navigation.isFocused()
    if (!loss || isExpected) return
    untold.current = loss
    whenInFront(navigation, tell)
  })
  useEffect(() => {
    if (priced) adopt(priced)
    else untold.current = ''
    wasPriced.current = priced !== undefined
  }, [priced])

  return [selections, setSelections] as const
}

/** Such as "1 × Twin Room". */
function describeLoss(
  former: RoomsSelections,
  present: RoomsSelections,
  rooms: VoyaroProperty['rooms'] = [],
) {
  const roomIds = new Set(former.map(({ key }) => key.roomId))
  return [...roomIds]
    .map((roomId) => ({
      count: countChosenRooms(former, roomId) - countChosenRooms(present, roomId),
      name: rooms.find((room) => room?.id === roomId)?.name ?? '',
    }))
    .filter(({ count }) => count > 0)
    .map(({ count, name }) => `${count} × ${name}`)
    .join(', ')
}

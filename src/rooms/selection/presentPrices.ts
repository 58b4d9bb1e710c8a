import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { useRenewal } from '#/api/keptTrue'
import type { Stay } from '#/search/stay'
import { fetchPricedRooms } from '../HotelDetailPricedRoomsQuery'
import { adoptPricedRooms } from './adoptPricedRooms'
import {
  areAllPricesKnown,
  getRoomPrices,
  mapPrices,
  type RoomsSelections,
  type SetRoomsSelections,
} from './roomsSelections'
import { requestPrices } from './useCheckoutState'

interface PricedStay extends Stay {
  /** The property. */
  id: string
}

/** The chosen rooms at what they cost now. Once one of them has gone they stay as they were. */
export async function fetchPresentPrices(
  client: ApolloClient,
  stay: PricedStay,
  chosen: RoomsSelections,
): Promise<RoomsSelections> {
  const priced = await fetchPricedRooms(client, { ...stay, isZantor: false })
  if (!priced) throw new Error('fetchPresentPrices - empty response')

  const rooms = adoptPricedRooms(chosen, priced.pricedRoomsVoyaro?.rooms ?? [], stay.guests)
  const answers = await Promise.all(
    rooms
      .filter(({ roomsWithChildren }) => roomsWithChildren.length > 0)
      .map(({ key, roomsWithChildren }) => requestPrices(client, stay, key, roomsWithChildren)),
  )
  const renewed = mapPrices(
    rooms,
    (price) => answers.find((each) => each.has(price))?.get(price) ?? price,
  )
  const isComplete = getRoomPrices(renewed).length === getRoomPrices(chosen).length
  return isComplete && areAllPricesKnown(renewed) ? renewed : chosen
}

/** For a step of the checkout that shows what they cost. Gives back how to ask for that at once. */
export function useKeptPrices(
  stay: PricedStay,
  selections: RoomsSelections,
  setSelections: SetRoomsSelections,
  areOutdated?: boolean,
) {
  const client = useApolloClient()
  const askAnew = async () => {
    if (!selections.length) return selections
    const renewed = await fetchPresentPrices(client, stay, selections).catch(() => undefined)
    // A room that was taken out meanwhile stays out.
    if (renewed) setSelections((now) => (now === selections ? renewed : now))
    return renewed
  }
  useRenewal({ askAnew, beginsOutdated: areOutdated })
  return askAnew
}

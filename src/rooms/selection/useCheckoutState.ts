import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { useEffect, useState } from 'react'
import type { SearchDates } from '#/display/searchDates'
import { reportError } from '#/reporting/reportError'
import { CalculatePriceForRoomRate } from './CalculatePriceForRoomRate'
import {
  emptySelections,
  mapPrices,
  type PriceState,
  type RoomsSelections,
  type RoomWithChildren,
  type SelectionKey,
  type SetRoomsSelections,
} from './roomsSelections'

interface PricedStay {
  /** The property. */
  id: string
  dates: SearchDates
}

interface Options extends PricedStay {
  /** The selection to begin with; read once. */
  state?: RoomsSelections
}

/**
 * Holds the chosen rooms of one screen, and has the backend calculate the prices that they lack.
 *
 * Rooms with children have no id. Each awaited price is therefore an object of its own, and its
 * answer goes to wherever that object still stands: nowhere, once the room was changed or removed.
 */
export function useCheckoutState({
  id,
  dates,
  state = emptySelections,
}: Options): [RoomsSelections, SetRoomsSelections] {
  const client = useApolloClient()
  const [selections, setState] = useState(() => mapPrices(state, startCalculating))
  // What another screen was still waiting for is not in here, and so is asked for again.
  const [asked] = useState(() => new WeakSet<PriceState>())

  useEffect(() => {
    for (const { key, price, roomsWithChildren } of selections) {
      const pending = [...roomsWithChildren, { price, childrenAges: [] }].filter(
        ({ price }) => price.state === 'calculating' && !asked.has(price),
      )
      if (!pending.length) continue
      for (const { price } of pending) asked.add(price)
      void requestPrices(client, { id, dates }, key, pending).then((answers) =>
        setState((current) => mapPrices(current, (price) => answers.get(price) ?? price)),
      )
    }
  }, [selections, asked, client, id, dates])

  return [
    selections,
    (change) => setState((current) => mapPrices(change(current), startCalculating)),
  ]
}

function startCalculating(price: PriceState): PriceState {
  return price.state === 'notCalculated' ? { state: 'calculating' } : price
}

/** Never fails: a price that cannot be had is unavailable. */
export async function requestPrices(
  client: ApolloClient,
  { id, dates }: PricedStay,
  { roomId, rateId, persons }: SelectionKey,
  rooms: readonly RoomWithChildren[],
) {
  const input = {
    id,
    arrival: dates.checkIn,
    departure: dates.checkOut,
    roomId,
    rateId,
    roomRateOptionPrices: rooms.map(({ childrenAges }) => ({
      priceForPersons: persons,
      childrenAges: [...childrenAges],
    })),
  }
  const reply = await client
    .query({
      query: CalculatePriceForRoomRate,
      variables: { input },
      fetchPolicy: 'no-cache',
      // The request of the screen before may be one that never ends.
      context: { askAnew: true },
    })
    .then(({ data }) => data?.calculatePriceForRoomRate)
    .catch((error: Error) => void reportError(error.message, 'CheckoutStatePricedRateQuery'))
  const prices = reply?.status === 'OK' ? reply.pricedRoomRate?.prices : undefined

  return new Map(
    rooms.map((room, position): [PriceState, PriceState] => {
      const price = prices?.[position]?.price
      return [room.price, price ? { state: 'known', price } : { state: 'unavailable' }]
    }),
  )
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { createLocation } from '#/display/searchLocation'
import { type Routes } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { type PricedRooms, usePricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { useSearchFilters } from '#/search/searchFilters'
import { useUser } from '#/session/userSession'
import { useGenericPropertyQuery } from './GenericPropertyQuery'
import { type Stay } from './useStay'

export type PricedResult = ReturnType<typeof usePricedRoomsQuery>

/** Asks for the property and, at the same time, for the prices of the stay. */
export function useHotel(params: Routes['HotelDetails'], stay: Stay) {
  const id = params.id ?? params.propertyId ?? ''
  const propertyResult = useGenericPropertyQuery(id)
  const property =
    (propertyResult.state === 'data' && propertyResult.data.genericProperty) || undefined

  // A link does not say who sells the rooms. Until the property does, the supplier is the better guess.
  const isZantor = (params.propertyType ?? property?.propertyType ?? 'ZANTOR') === 'ZANTOR'
  const pricedResult = usePricedRoomsQuery({ id, ...stay, requestId: params.requestId, isZantor })

  useNewUser(() => {
    void propertyResult.refetch()
    void pricedResult.refetch()
  })
  useWayOutOfEmptyResult(getPricedRooms(pricedResult), stay, { id, text: property?.name ?? '' })

  return { propertyResult, property, pricedResult }
}

export function getPricedRooms(result: PricedResult): PricedRooms | undefined {
  return (result.state === 'data' && result.data.searchPropertyAvailabilities.data) || undefined
}

function isSoldOut({ pricedRoomsVoyaro, pricedRoomsZantor }: PricedRooms) {
  return (pricedRoomsVoyaro?.rooms ?? pricedRoomsZantor?.groupedRoomMealTypeOffers)?.length === 0
}

/** Prices depend on who asks, and people log in from this page. */
function useNewUser(onNewUser: () => void) {
  const [user] = useUser()
  const token = user.kind === 'LoggedIn' ? user.token : undefined
  const formerToken = useRef(token)
  const tell = useEffectEvent(onNewUser)
  useEffect(() => {
    if (token !== formerToken.current) tell()
    formerToken.current = token
  }, [token])
}

/** Whoever changes the stay and finds nothing free is shown the hotels around this one. */
function useWayOutOfEmptyResult(
  priced: PricedRooms | undefined,
  stay: Stay,
  hotel: { id: string; text: string },
) {
  const { navigate } = useNavigate()
  const { setLocation } = useSearchFilters()
  const isFocused = useIsFocused()
  const lastPriced = useRef<string>(undefined)

  const lookAt = useEffectEvent((result: PricedRooms) => {
    const former = lastPriced.current
    lastPriced.current = JSON.stringify(stay)
    const isChanged = former !== undefined && former !== lastPriced.current
    if (!isChanged || !isFocused || !isSoldOut(result)) return
    setLocation(createLocation({ ...hotel, itemType: 'hotel' }))
    navigate('SearchListView')
  })
  useEffect(() => {
    if (priced) lookAt(priced)
  }, [priced])
}

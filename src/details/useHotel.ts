import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { type Routes } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { type PricedRooms, usePricedRoomsQuery } from '#/rooms/HotelDetailPricedRoomsQuery'
import { useSearchFilters } from '#/search/searchFilters'
import { isSameStay, type Stay } from '#/search/stay'
import { useGenericPropertyQuery } from './GenericPropertyQuery'
import { type StayControls } from './useStay'

export type PricedResult = ReturnType<typeof usePricedRoomsQuery>

/** Asks for the property and, at the same time, for the prices of the stay. */
export function useHotel(params: Routes['HotelDetails'], stayControls: StayControls) {
  const { stay } = stayControls
  const id = params.id ?? params.propertyId ?? ''
  const propertyResult = useGenericPropertyQuery(id)
  const property = useProperty(propertyResult)

  // A link does not say who sells the rooms. Until the property does, the supplier is the better guess.
  const isZantor = (params.propertyType ?? property?.propertyType ?? 'ZANTOR') === 'ZANTOR'
  const pricedResult = usePricedRoomsQuery({ id, ...stay, requestId: params.requestId, isZantor })

  const destination = createLocation({ id, text: property?.name ?? '', itemType: 'hotel' })
  useWayOutOfEmptyResult(getPricedRooms(pricedResult), stayControls, destination)

  return { destination, propertyResult, property, pricedResult }
}

export function getPricedRooms(result: PricedResult): PricedRooms | undefined {
  return (result.state === 'data' && result.data.searchPropertyAvailabilities.data) || undefined
}

function isSoldOut({ pricedRoomsVoyaro, pricedRoomsZantor }: PricedRooms) {
  return (pricedRoomsVoyaro?.rooms ?? pricedRoomsZantor?.groupedRoomMealTypeOffers)?.length === 0
}

/** After a log-in everything is asked for anew. Meanwhile the page stays, and so does the place in it. */
function useProperty(result: ReturnType<typeof useGenericPropertyQuery>) {
  const answered = (result.state === 'data' && result.data.genericProperty) || undefined
  const [former, setFormer] = useState(answered)
  if (result.state === 'loading') return former
  if (answered !== former) setFormer(answered)
  return answered
}

/** Whoever changes the stay and finds nothing free is shown the hotels around this one. */
function useWayOutOfEmptyResult(
  priced: PricedRooms | undefined,
  { stay, isChangeWaiting }: StayControls,
  destination: SearchLocation,
) {
  const { returnTo } = useNavigate()
  const { setLocation } = useSearchFilters()
  const isFocused = useIsFocused()
  const lastPriced = useRef<Stay>(undefined)

  const lookAt = useEffectEvent((result: PricedRooms) => {
    const former = lastPriced.current
    lastPriced.current = stay
    const isChanged = former !== undefined && !isSameStay(former, stay)
    if (!isChanged || isChangeWaiting || !isFocused || !isSoldOut(result)) return
    setLocation(destination)
    returnTo('SearchListView')
  })
  useEffect(() => {
    if (priced) lookAt(priced)
  }, [priced])
}

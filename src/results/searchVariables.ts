import { getOneNightStay } from '#/display/searchDates'
import { type SearchLocation } from '#/display/searchLocation'
import { getNewRoomGuestsItem, toRoomInputs } from '#/search/roomGuests'
import { type Search } from '#/search/searchFilters'
import { type SearchVariables } from './SearchResultsQuery'

/** What the server is asked for a search. */
export function getSearchVariables(search: Search, dealId?: number): SearchVariables {
  const { location, mealType } = search
  const isChosen = location.text !== ''
  const cityIds = location.ids.length > 0 ? location.ids : location.id ? [location.id] : undefined
  return {
    ...getStay(search),
    ...getSurroundings(location),
    cityIds: isChosen && location.itemType === 'city' ? cityIds?.map(Number) : undefined,
    includePropertyId: isChosen && location.itemType === 'hotel' ? location.id : undefined,
    dealId,
    multiPolygon: (location.type === 'REGION' && location.multiPolygon) || undefined,
    placeProvider: location.placeProvider || undefined,
    mealType: mealType || undefined,
  }
}

/** What is asked when a search has found nothing: tonight for two, and less of the destination. */
export function getInspirationVariables(location: SearchLocation, today: string): SearchVariables {
  return {
    ...getStay({ dates: getOneNightStay(0, today), guests: [getNewRoomGuestsItem()] }),
    ...getSurroundings(location),
  }
}

function getStay({ dates, guests }: Pick<Search, 'dates' | 'guests'>) {
  const tonight = getOneNightStay(0)
  return {
    from: dates.checkIn || tonight.checkIn,
    to: dates.checkOut || tonight.checkOut,
    rooms: toRoomInputs(guests),
  }
}

const kilometresAroundPoint = 50

function getSurroundings({ itemType, properties, poi, viewport, countryCode }: SearchLocation) {
  const isPlace = itemType === 'google_suggestion'
  return {
    propertyIds: itemType === 'properties' ? properties : [],
    geo:
      isPlace && poi ? { lat: poi.lat, long: poi.lng, distance: kilometresAroundPoint } : undefined,
    viewport: isPlace ? viewport : undefined,
    countryCode: countryCode || undefined,
  }
}

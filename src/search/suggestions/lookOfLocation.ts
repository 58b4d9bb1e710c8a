import { type ImageRequireSource } from 'react-native'
import { type SearchLocation } from '#/display/searchLocation'
import { type ItemType } from '#/reporting/analytics'
import { type SuggestionLook } from './SuggestionRow'

export function lookOfLocation(item: SearchLocation): SuggestionLook {
  const { itemType, id, text, subtext } = item
  // Each category counts its ids for itself.
  return { key: `${itemType} ${id}`, icon: iconOf(item), text, subtext }
}

function iconOf({ itemType, type = '' }: SearchLocation) {
  return (itemType === 'google_suggestion' ? placeIcons.get(type) : icons[itemType]) ?? landmark
}

const hotel = require('../../../assets/images/qz_icon_search_hotel.webp')
const location = require('../../../assets/images/qz_icon_search_location.webp')
const landmark: ImageRequireSource = require('../../../assets/images/qz_icon_search_landmark.webp')

const icons: Partial<Record<ItemType, ImageRequireSource>> = {
  hotel,
  city: location,
  show_more: require('../../../assets/images/qz_icon_searchmagnifier.webp'),
}

const placeIcons = new Map<string, ImageRequireSource>([
  ['GOOGLE_AIRPORT', require('../../../assets/images/qz_icon_search_airport.webp')],
  ['GOOGLE_TRAIN_STATION', require('../../../assets/images/qz_icon_search_train.webp')],
  ['GOOGLE_HOTEL', hotel],
  ['GOOGLE_CITY', location],
  ['GOOGLE_STREET', location],
])

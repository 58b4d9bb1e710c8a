import { sortByText } from '#/ui/sortByText'
import type {
  RecommendedAccommodation,
  RecommendedAccommodationType,
} from '../recommendedAccommodation'

export interface AccommodationTypeItem {
  accommodationType: RecommendedAccommodationType
  name: string
  image: string
  properties: string[]
}

/** One tile for each type, with the picture of its first property, ordered by character codes. */
export function groupByType(
  recommendations: readonly RecommendedAccommodation[],
  getName: (type: RecommendedAccommodationType) => string,
): AccommodationTypeItem[] {
  const tiles: AccommodationTypeItem[] = []
  for (const { type_, propertyId, pictureUrl } of recommendations) {
    const tile = tiles.find(({ accommodationType }) => accommodationType === type_)
    if (tile) {
      tile.properties.push(propertyId)
    } else {
      tiles.push({
        accommodationType: type_,
        name: getName(type_),
        // The backend's addresses can hold a line feed.
        image: pictureUrl.replace('\n', ''),
        properties: [propertyId],
      })
    }
  }
  return sortByText(tiles, ({ name }) => name)
}

interface Amenity {
  id?: number | null
  name: string | null
  iconName: string | null
}

interface AmenityGroup extends Amenity {
  amenities: readonly (Amenity | null)[]
}

export function mapAmenitiesBest(amenities?: readonly (Amenity | null)[] | null) {
  return (amenities ?? []).filter((amenity) => amenity !== null).map(withTexts)
}

export function mapAmenitiesTypes(groups?: readonly (AmenityGroup | null)[] | null) {
  return (groups ?? [])
    .filter((group) => group !== null)
    .map((group) => ({ ...withTexts(group), amenities: mapAmenitiesBest(group.amenities) }))
}

function withTexts({ id, name, iconName }: Amenity) {
  return { id, name: name ?? '', iconName: iconName ?? '' }
}

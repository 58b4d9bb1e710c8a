interface Point {
  latitude: number
  longitude: number
}

/** What a map shows after it was told to go somewhere. */
export function regionAfter(command: string, [target]: unknown[]) {
  if (command === 'animateToRegion') return JSON.parse(String(target))
  if (command !== 'fitToCoordinates') return undefined
  const points: Point[] = JSON.parse(String(target))
  const [south = 0, north = 0] = rangeOf(points.map(({ latitude }) => latitude))
  const [west = 0, east = 0] = rangeOf(points.map(({ longitude }) => longitude))
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  }
}

const rangeOf = (numbers: number[]) => [Math.min(...numbers), Math.max(...numbers)]

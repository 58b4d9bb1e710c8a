import { getCentreClearOfCard } from './clearOfCard'

// At this latitude and zoom a point is 1/1024 of a degree wide, and half of that high.
const zoom = Math.log2((360 * 1024) / 256)
const centre = { latitude: 60, longitude: 10 }
const at = (east: number, north: number) => ({
  latitude: centre.latitude + north / 2048,
  longitude: centre.longitude + east / 1024,
})
const { latitude: south, longitude: west } = at(-200, -400)
const { latitude: north, longitude: east } = at(200, 400)
const sight = { south, west, north, east, zoom }

test.each<[string, [number, number], { left: number; bottom: number }, [number, number] | null]>([
  ['under the card below', [0, -300], { left: 0, bottom: 260 }, [0, -200]],
  ['under the card at the left', [-150, 0], { left: 100, bottom: 0 }, [-90, 0]],
  ['above the card', [0, -90], { left: 0, bottom: 260 }, null],
])('what is chosen %s', (_, [toEast, toNorth], covered, moved) => {
  const centred = getCentreClearOfCard(at(toEast, toNorth), sight, covered)
  if (!moved) return expect(centred).toBeUndefined()
  // A point is a little less high further south.
  expect(centred?.latitude).toBeCloseTo(at(...moved).latitude, 2)
  expect(centred?.longitude).toBeCloseTo(at(...moved).longitude, 2)
})

import { getClearOfPin } from './clearOfPin'

// At this latitude and zoom a point is 1/1024 of a degree wide, and half of that high.
const place = { latitude: 60, longitude: 10 }
const zoom = Math.log2((360 * 1024) / 256)
const pointsFromTip = (east: number, north: number) => ({
  latitude: expect.closeTo(place.latitude + north / 2048, 6),
  longitude: expect.closeTo(place.longitude + east / 1024, 6),
})

test.each([
  ['at the tip steps below it', [2, 0], [2, -16]],
  ['behind the head steps to the nearer side', [-10, 22], [-35, 22]],
  ['beside the pin stays', [40, 20], [40, 20]],
  ['above the pin stays', [0, 60], [0, 60]],
] as const)('a cluster %s', (_, [east, north], [toEast, toNorth]) => {
  const cluster = {
    latitude: place.latitude + north / 2048,
    longitude: place.longitude + east / 1024,
  }
  expect(getClearOfPin(cluster, place, zoom)).toEqual(pointsFromTip(toEast, toNorth))
})

/*
 * Checks that the picture paths made for houses, rooms, cities and bonuses lead to pictures that
 * load, and that they vary enough. The first two tests go through the whole generated world, not a
 * sample. Paths are compared without the number of the house, since it would make one picture look
 * like two.
 */
import { homePictures } from '../../prepareHome'
import { loadPicture } from '../../pictures/loadPicture'
import { inventoryOf } from '../inventory/inventory'
import { picturesOfRoom } from '../inventory/roomLooks'
import { cities } from '../places/cities'
import { bonusesOf } from './bonuses'
import { clubProperties } from './club'
import { houseFactsOf } from './houseFacts'
import { hotels, hotelsIn } from './hotels'
import { pictureOfCity } from './housePictures'
import { popularityOf } from './reviews'

/**
 * "210185/club/x.webp" becomes "club/x.webp"; the picture of a city has no number in front and
 * stays as it is.
 */
const withoutOwner = (path: string) => path.replace(/^\d+\//, '')

test('there is a picture for whatever the houses, their rooms and the cities show', async () => {
  const houses = [...hotels(), ...clubProperties]
  const shown = new Set(
    [
      ...houses.flatMap((house) => houseFactsOf(house).pictures),
      ...houses.flatMap((house) =>
        inventoryOf(house).rooms.flatMap((room) => picturesOfRoom(house, room)),
      ),
      ...cities.map(pictureOfCity),
      ...hotels().flatMap((hotel) => bonusesOf(hotel).map(({ picture }) => picture)),
    ].map(withoutOwner),
  )
  // Gathered before the check, so that a failure names every missing path and not just the first.
  const missing = []
  for (const path of shown) if (!(await loadPicture(path))) missing.push(path)
  expect(missing).toEqual([])
})

test('neighbours in the results of a city look different, and no gallery repeats itself', () => {
  for (const city of cities) {
    // Sorted by popularity as in turnOf, which hands out the pictures in that order; any other
    // order would compare houses that are not neighbours.
    const galleries = [...hotelsIn(city)]
      .sort((one, other) => popularityOf(other) - popularityOf(one))
      .map((hotel) => houseFactsOf(hotel).pictures.map(withoutOwner))
      .filter((pictures) => pictures.length > 0)
    galleries.forEach((pictures, index) => {
      expect(new Set(pictures).size).toBe(pictures.length)
      // The last gallery has no neighbour and is compared with undefined, which passes.
      expect(pictures[0]).not.toBe(galleries[index + 1]?.[0])
    })
  }
})

test('no two pictures of the home page are alike', async () => {
  const paths = (await homePictures()).map(withoutOwner)
  expect(new Set(paths).size).toBe(12 + 7 + 16)
})

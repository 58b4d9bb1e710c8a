import { loadPicture } from './pictures/loadPicture'
import { createBackend } from './schema'

const query = `{
  homePageTopRecommendedProperties { property { images(input: { limit: 1 }) { items { src } } } }
  homePageTopRecommendedAccommodationTypes { pictureUrl }
  homePageTopRecommendedCities { image }
}`

/** The paths of the pictures that the home page's answers name. */
export async function homePictures(): Promise<string[]> {
  const answer = JSON.stringify(await createBackend({ pictureAddress: '' }).execute({ query }))
  return [...new Set(answer.match(/(?<="\/)[^"]+/g))]
}

/** Builds the hotels and resizes their pictures, so that the first visitor does not wait for it. */
export async function prepareHome() {
  await Promise.all((await homePictures()).map(loadPicture))
}

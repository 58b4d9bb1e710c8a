/*
 * Puts together what is shown of a room: the paths of its pictures and a short description in
 * HTML. Both are derived from the house and the room at each call, and no state is kept here.
 */
import { houseFactsOf } from '../hotels/houseFacts'
import { pictureOfRoom } from '../hotels/housePictures'
import { type House, type Room } from './inventory'

/** Paths below the address of all pictures. A house without pictures has none of its rooms. */
export function picturesOfRoom(house: House, room: Room): string[] {
  // Also the answer for a room that lists no kinds of its own.
  const { pictures } = houseFactsOf(house)
  if (!room.pictures || !pictures.length) return pictures
  return room.pictures.split(' ').map((kind) => pictureOfRoom(house, kind))
}

/** In HTML. */
export function descriptionOfRoom(house: House, { beds, capacity, name }: Room): string {
  if ('kind' in house) return `<p>${house.name} is yours alone, for up to ${beds} guests.</p>`
  // Two beds in a house of 3 stars give 8 + 12 + 6 = 26 m².
  const size = Math.round(8 + beds * 6 + house.stars * 2)
  const sleeps = beds === 1 ? 'one guest' : `${beds} guests`
  const features = [
    /shared/.test(name) ? 'Shared bathroom and a locker' : 'Private bathroom with shower',
    'Free Wi-Fi',
    ...(house.stars >= 3 ? ['Desk, safe and television'] : []),
    ...(house.stars >= 4 ? ['Coffee machine, bathrobes and slippers'] : []),
    ...(capacity > beds ? ['A cot or an extra bed for one child'] : []),
  ]
  return `<p>${size} m² for ${sleeps}, quiet and full of daylight.</p><ul>${features.map((text) => `<li>${text}</li>`).join('')}</ul>`
}

import { houseFactsOf } from '../hotels/houseFacts'
import { type House, type Room } from './inventory'

/** Paths below the address of all pictures. A house without pictures has none of its rooms. */
export function picturesOfRoom(house: House, room: Room): string[] {
  const { pictures } = houseFactsOf(house)
  if ('kind' in house || !pictures.length) return pictures
  return [1, 2].map((number) => `room/${sceneOfRoom(room)}-${room.id}-${number}.svg`)
}

function sceneOfRoom({ name, beds }: Room) {
  if (/suite/i.test(name)) return 'suite'
  if (beds > 2) return 'family'
  if (beds === 1) return /shared/.test(name) ? 'dormitory' : 'single'
  return /double/i.test(name) ? 'double' : 'twin'
}

/** In HTML. */
export function descriptionOfRoom(house: House, { beds, capacity, name }: Room): string {
  if ('kind' in house) return `<p>${house.name} is yours alone, for up to ${beds} guests.</p>`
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

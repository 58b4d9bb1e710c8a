import { createRandom } from '../random'
import { type Hotel } from './hotels'

/** What the house gives on top to guests who book here. */
export interface Bonus {
  title: string
  teaser: string
  description: string
  /** In euros. */
  value: number
  minimumNights: number
}

export function bonusesOf(hotel: Hotel): Bonus[] {
  if (hotel.source === 'ZANTOR') return []
  const random = createRandom(`${hotel.id} bonuses`)
  return random.pickSeveral(bonuses, random.whole(0, 2))
}

const bonuses: Bonus[] = [
  {
    title: 'Bottle of wine on arrival',
    teaser: 'A welcome from the region',
    description: 'A bottle of wine from a nearby grower waits in your room.',
    value: 18,
    minimumNights: 1,
  },
  {
    title: 'Late check-out',
    teaser: 'Stay until the afternoon',
    description: 'Keep your room until 15:00 on the day you leave.',
    value: 40,
    minimumNights: 2,
  },
  {
    title: 'Dinner for two',
    teaser: 'Three courses in the house',
    description: 'One three-course dinner for two, without drinks, on an evening of your choice.',
    value: 75,
    minimumNights: 3,
  },
  {
    title: 'Bicycles for a day',
    teaser: 'See the city on two wheels',
    description: 'Two bicycles with helmets and locks for one day of your stay.',
    value: 30,
    minimumNights: 2,
  },
]

/*
 * Chooses the bonuses of a hotel from a fixed table, with a generator seeded by the hotel's id.
 * Hotels of the supplier leave with an empty list before anything is drawn. For the rest, one
 * generator first settles how many there are and then which.
 */
import { createRandom } from '../random'
import { type Hotel } from './hotels'

/** What the house gives on top to guests who book here. */
export interface Bonus {
  id: number
  iconName: string
  title: string
  teaser: string
  description: string
  /** In euros. */
  value: number
  minimumNights: number
  /** Its path below the address of all pictures. */
  picture: string
}

export function bonusesOf(hotel: Hotel): Bonus[] {
  // The house itself gives the bonuses, so only hotels of the own inventory can have them.
  if (hotel.source === 'ZANTOR') return []
  const random = createRandom(`${hotel.id} bonuses`)
  // The number comes from the inner pick, which runs before pickSeveral. Two of its six values are
  // 0, so many hotels have no bonus, and 1 is missing, so none is asked for alone. The highest, 5,
  // stays below the seven bonuses in the table.
  return random.pickSeveral(bonuses, random.pick([0, 0, 2, 3, 4, 5]))
}

/**
 * The draw is made from this list, so adding, removing or moving a bonus can change what existing
 * hotels give.
 */
const bonuses: Bonus[] = [
  {
    id: 801,
    iconName: 'Flasche Top-Wein',
    title: 'Bottle of wine on arrival',
    teaser: 'A welcome from the region',
    description: 'A bottle of wine from a nearby grower waits in your room.',
    value: 18,
    minimumNights: 1,
    picture: 'rooms/south-2/restaurant.webp',
  },
  {
    id: 802,
    iconName: 'Late Check out',
    title: 'Late check-out',
    teaser: 'Stay until the afternoon',
    description: 'Keep your room until 15:00 on the day you leave.',
    value: 40,
    minimumNights: 2,
    picture: 'rooms/town-1/suite.webp',
  },
  {
    id: 803,
    iconName: 'Candlelight-Dinner',
    title: 'Dinner for two',
    teaser: 'Three courses in the house',
    description: 'One three-course dinner for two, without drinks, on an evening of your choice.',
    value: 75,
    minimumNights: 3,
    picture: 'rooms/town-2/restaurant.webp',
  },
  {
    id: 804,
    iconName: 'Fahrradverleih',
    title: 'Bicycles for a day',
    teaser: 'See the city on two wheels',
    description: 'Two bicycles with helmets and locks for one day of your stay.',
    value: 30,
    minimumNights: 2,
    picture: 'towns/river-town-3.webp',
  },
  {
    id: 805,
    iconName: 'Frühstück im Bett',
    title: 'Breakfast in bed',
    teaser: 'Begin one day slowly',
    description: 'Breakfast for all guests of the room, brought up on a morning of your choice.',
    value: 25,
    minimumNights: 1,
    picture: 'accommodation/bb.webp',
  },
  {
    id: 806,
    iconName: 'Geführte Wanderung',
    title: 'Guided walking tour',
    teaser: 'Two hours with a local',
    description: 'A guide from the neighbourhood shows you what the guidebooks leave out.',
    value: 35,
    minimumNights: 1,
    picture: 'towns/old-roofs-2.webp',
  },
  {
    id: 807,
    iconName: 'Zimmer Upgrade',
    title: 'Room upgrade',
    teaser: 'One class higher',
    description: 'You move into the next better room if one is free when you arrive.',
    value: 60,
    minimumNights: 2,
    picture: 'rooms/sea-1/suite.webp',
  },
]

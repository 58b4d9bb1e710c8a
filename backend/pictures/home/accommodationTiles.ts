import { bungalows } from '../hotels/bungalows'
import { cityTower } from '../hotels/cityTower'
import { villa } from '../hotels/villa'
import { suite } from '../rooms/bedrooms'
import { apartment, breakfastByTheBed, dormitory } from '../rooms/otherStays'
import { decors } from '../shared/decor'
import { between, inLight, type Scene, seeded } from '../shared/scene'

/** Twice as wide as high, and small: each steps close to its subject. */
export const accommodationTiles: Record<string, Scene> = {
  appartament: between(
    -265,
    85,
    inLight('noon', (stage) => apartment(stage, decors[1]!)),
  ),
  bb: between(
    -265,
    85,
    inLight('morning', (stage) => breakfastByTheBed(stage, decors[0])),
  ),
  'beach-resort': between(-240, 130, inLight('noon', seeded('1', bungalows))),
  'city-hotel': between(-340, 100, inLight('golden', seeded('1', cityTower))),
  hostel: between(
    -265,
    85,
    inLight('noon', (stage) => dormitory(stage, decors[4]!)),
  ),
  luxury: between(
    -275,
    105,
    inLight('dusk', (stage) => suite(stage, decors[7]!, 'sea')),
  ),
  villa: between(-230, 120, inLight('noon', seeded('2', villa))),
}

import { yacht } from '../club/yacht'
import { palazzo } from '../hotels/palazzo'
import { villa } from '../hotels/villa'
import { between, inLight, type Scene, seeded } from '../shared/scene'
import { box, path } from '../shared/svg'

/** The app ships these. It writes a name across their middle, so the subject keeps below it. */
export const clubCards: Record<string, Scene> = {
  network: shaded(between(-600, 110, inLight('dusk', seeded('4', yacht)))),
  villa: shaded(between(-640, 110, inLight('night', seeded('2', villa)))),
  hotel: shaded(between(-720, 90, inLight('dusk', seeded('1', palazzo)))),
}

function shaded(scene: Scene): Scene {
  return (stage) => {
    const { left, right, top, bottom } = stage.frame
    const shade = stage.down('#071a3059', '#071a3066', '#071a3066', '#071a301a', '#071a3000')
    return scene(stage) + path(box(left, top, right - left, bottom - top), shade)
  }
}

/*
 * Shows a yacht, a villa and a hotel as night scenes, each cut close and given its own sky and
 * haze. Fixed seeds keep the subjects the same at each drawing.
 */
import { yacht } from '../club/yacht'
import { grandHotel } from '../hotels/grandHotel'
import { villa } from '../hotels/villa'
import { type Light, lights } from '../shared/light'
import { between, type Scene, seeded } from '../shared/scene'

/** The app ships these. It writes a name across their middle, so the subject keeps below it. */
export const clubCards: Record<string, Scene> = {
  network: atNightfall(
    ['#0b1c3d', '#33356f', '#f08f72'],
    '#5a4a80',
    between(-600, 100, seeded('1', yacht)),
  ),
  villa: atNightfall(
    ['#06222f', '#0d4a5c', '#6fc0b0'],
    '#256672',
    between(-680, 92, seeded('2', villa)),
  ),
  hotel: atNightfall(
    ['#140f33', '#3a2560', '#d9728a'],
    '#4d3468',
    between(-760, 66, seeded('1', grandHotel)),
  ),
}

/**
 * Called while `clubCards` is being filled, above its own definition; that works for a function
 * declaration but not for a const.
 */
function atNightfall(sky: Light['sky'], haze: string, scene: Scene): Scene {
  const light = { ...lights.night, sky, haze, tint: '#a9a6c8', lamps: 0.8, isSkyBare: true }
  return (stage) => scene(stage.part({ light }))
}

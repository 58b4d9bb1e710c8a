import { lighten, mix } from './color'
import { sky } from './sky'
import { type Stage, widestReach } from './stage'
import { box, circle, path } from './svg'

/** High up in the air: clouds seen from above, one row before the other, down to the lower edge. */
export function aboveTheClouds(stage: Stage): string {
  const { frame, light, random } = stage
  const white = mix(lighten(light.sky[2], 0.7), light.tint, 0.35)
  const rows = [20, 62, 108]
    .map((top, row) => {
      let puffs = box(frame.left, top + 26, frame.right - frame.left, frame.bottom - top)
      for (let x = -widestReach; x < widestReach; x += random.between(38, 74)) {
        const radius = random.between(22, 40) * (1 + row * 0.25)
        puffs += stage.near(x, radius, circle(x, top + 30, radius))
      }
      return path(puffs, mix(white, light.sky[1], 0.5 - row * 0.22))
    })
    .join('')
  return sky(stage, 60, false) + rows
}

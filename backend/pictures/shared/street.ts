/*
 * Composes a street from the ground line towards the viewer: pavement down to 42, a kerb of 6
 * units, then the road to the lower edge of the frame, which must lie below 48. The centre line
 * has fixed ends, so its dashes stay put in any frame, and the car comes last to cover it.
 */
import { groundLines } from './forecourt'
import { ground } from './land'
import { type Stage } from './stage'
import { box, path, stroke } from './svg'
import { car } from './vehicles'

/** A pavement, and a road with a car on it. */
export function street(stage: Stage): string {
  const { frame, random } = stage
  const width = frame.right - frame.left
  const color = random.pick(['#40b5a8', '#f2c46d', '#e98b76', '#f5efe3'])
  return (
    ground(stage, 0, '#e8dfd0') +
    groundLines(stage, 0, '#b9a78f', 0.16) +
    path(box(frame.left, 42, width, 6), stage.tone('#f6f0e4')) +
    path(
      box(frame.left, 48, width, frame.bottom - 48),
      stage.down(stage.tone('#9fb0b2'), stage.tone('#8a9da1')),
    ) +
    stroke('M-900 104h1800', stage.tone('#f6efe0'), 4, {
      'stroke-dasharray': '46 34',
      opacity: 0.7,
    }) +
    car(stage, random.between(-200, 200), 78, color)
  )
}

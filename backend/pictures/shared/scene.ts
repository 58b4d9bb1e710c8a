import { Random } from '../random'
import { lights, type TimeOfDay } from './light'
import { type Stage } from './stage'
import { group, short } from './svg'

export type Scene = (stage: Stage) => string

export function inLight(time: TimeOfDay, scene: Scene): Scene {
  return (stage) => scene(stage.part({ light: lights[time] }))
}

/** The scene with these random numbers, whichever picture shows it. */
export function seeded(seed: string, scene: Scene): Scene {
  return (stage) => scene(stage.part({ random: new Random(seed) }))
}

/** Fills the picture with what lies between two heights of the scene, around its middle. */
export function between(top: number, bottom: number, scene: Scene): Scene {
  return (stage) => {
    const { frame } = stage
    const scale = (frame.bottom - frame.top) / (bottom - top)
    const reach = (frame.right - frame.left) / 2 / scale + 1
    const origin = [(frame.left + frame.right) / 2, frame.top - top * scale]
    const part = stage.part({
      frame: { left: -reach, right: reach, top: top - 1, bottom: bottom + 1 },
    })
    return group(scene(part), {
      transform: `translate(${origin.map(short).join(' ')})scale(${scale.toFixed(4)})`,
    })
  }
}

import { Random } from './random'
import { lights, type TimeOfDay } from './shared/light'
import { frameFor, Stage } from './shared/stage'
import { hotels } from './hotels/hotels'
import { rooms } from './scenes/room'
import { cities } from './scenes/city'

export function drawPicture(path: string): string | undefined {
  const [, name = '', w, h] = /^([^?]+)\??(?:w=(\d+))?&?(?:h=(\d+))?/.exec(path) ?? []
  const width = Number(w ?? 1200)
  const height = Number(h ?? 800)
  const random = new Random(name)
  const time = random.pick<TimeOfDay>([
    'morning',
    'noon',
    'noon',
    'golden',
    'golden',
    'dusk',
    'night',
  ])
  const all = name.startsWith('room') ? rooms : name.startsWith('city') ? cities : hotels
  const list = Object.values(all)
  const forced = /#(\w+)/.exec(name)?.[1]
  const forcedTime = /@(\w+)/.exec(name)?.[1] as TimeOfDay
  const style = forced ? all[forced as never] : random.pick(list as never)
  const frame = frameFor(width, height, random.between(0.96, 1.1), random.between(-30, 30))
  const stage = new Stage(random, lights[forcedTime ?? time], frame)
  const mirrored = random.chance(0.5)
  const content = (style as unknown as (s: Stage) => string)(stage)
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="${mirrored ? -frame.right : frame.left} ${frame.top} ${frame.right - frame.left} ${frame.bottom - frame.top}" preserveAspectRatio="xMidYMid slice">${stage.definitions(content)}${mirrored ? `<g transform="scale(-1 1)">${content}</g>` : content}</svg>`
}

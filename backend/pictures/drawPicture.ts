import { galleries } from './galleries'
import { Random } from './random'
import { lights, type TimeOfDay } from './shared/light'
import { frameFor, Stage } from './shared/stage'
import { short } from './shared/svg'

/**
 * The SVG for a path such as `town-hotel/210037-1.svg?w=1600&h=600`: picture 1 of hotel 210037.
 * The same path gives the same picture. The path only chooses: none of its text gets into the SVG.
 */
export function drawPicture(path: string): string | undefined {
  const [, kind = '', subject = '', number = '1', query] =
    /^([a-z-]+)\/([\w-]+?)(?:-(\d{1,3}))?\.svg(\?.*)?$/.exec(path) ?? []
  if (!Object.hasOwn(galleries, kind)) return undefined

  const seed = `${kind}/${subject}`
  const house = new Random(seed)
  const scenes = galleries[kind]!(house, subject)
  const scene = scenes[(Number(number) + scenes.length - 1) % scenes.length]
  if (!scene) return undefined

  const { width, height } = readSize(query)
  const frame = frameFor(width, height, house.between(1, 1.12), house.between(-20, 20))
  const isMirrored = house.chance(0.5)
  const random = new Random(`${seed}/${number}`)
  const light =
    lights[random.pick<TimeOfDay>(['morning', 'noon', 'noon', 'golden', 'golden', 'dusk'])]
  const stage = new Stage(random, light, frame)
  const content = scene(stage)

  const left = isMirrored ? -frame.right : frame.left
  const box = [left, frame.top, frame.right - frame.left, frame.bottom - frame.top]
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"` +
    ` width="${width}" height="${height}" viewBox="${box.map(short).join(' ')}"` +
    ` preserveAspectRatio="xMidYMid slice">${stage.definitions(content)}` +
    `${isMirrored ? `<g transform="scale(-1 1)">${content}</g>` : content}</svg>`
  )
}

function readSize(query = '') {
  const wanted = new URLSearchParams(query)
  const side = (name: string, byDefault: number) => {
    const pixels = Math.round(Number(wanted.get(name)))
    return pixels > 0 ? Math.min(4000, Math.max(16, pixels)) : byDefault
  }
  return { width: side('w', 1200), height: side('h', 800) }
}

import { galleries } from './galleries'
import { Random } from './random'
import { lights, type TimeOfDay } from './shared/light'
import { frameFor, Stage } from './shared/stage'
import { bannerFrame, nightExpress } from './travel/nightExpress'

/**
 * The SVG for a path such as `town-hotel/210037-1.svg?w=1600&h=600`: picture 1 of hotel 210037.
 * The same path gives the same picture. The path only chooses: none of its text gets into the SVG.
 */
export function drawPicture(path: string): string | undefined {
  const [, kind = '', subject = '', number = '1', query] =
    /^([a-z-]+)\/([\w-]+?)(?:-(\d{1,3}))?\.svg(\?.*)?$/.exec(path) ?? []
  if (kind === 'banner' && subject === 'transport') return transportBanner()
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
  return stage.svgOf(scene(stage), width, height, isMirrored)
}

/** Made to measure for the app's texts, so no size can be asked for. */
function transportBanner() {
  const stage = new Stage(new Random('banner'), lights.night, bannerFrame)
  return stage.svgOf(nightExpress(stage), 3200, 660)
}

function readSize(query = '') {
  const wanted = new URLSearchParams(query)
  const side = (name: string, byDefault: number) => {
    const pixels = Math.round(Number(wanted.get(name)))
    return pixels > 0 ? Math.min(4000, Math.max(16, pixels)) : byDefault
  }
  return { width: side('w', 1200), height: side('h', 800) }
}

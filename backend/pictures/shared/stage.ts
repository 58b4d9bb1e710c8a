import { Random } from '../random'
import { isDark, type Light, tone } from './light'
import { short } from './svg'

/**
 * The visible part of a scene. A scene is always drawn around the origin: x = 0 is its middle,
 * y = 0 the ground on which its subject stands. Other sizes show more or less of the same scene.
 */
interface Frame {
  left: number
  right: number
  top: number
  bottom: number
}

/** The subject of every scene stays within this distance to both sides of the middle. */
const subjectReach = 300

/** The widest frame ends here: what fills the background goes this far to both sides. */
export const widestReach = 920

const widestRatio = 2.8

/** What part of a scene a picture of this size shows; a closeness above 1 steps towards the subject. */
export function frameFor(width: number, height: number, closeness = 1, shift = 0): Frame {
  const ratio = Math.min(widestRatio, width / height)
  const visibleHeight = Math.max(520, (2 * subjectReach) / ratio) / closeness
  const visibleWidth = visibleHeight * ratio
  return {
    left: shift - visibleWidth / 2,
    right: shift + visibleWidth / 2,
    top: -visibleHeight * 0.73,
    bottom: visibleHeight * 0.27,
  }
}

/** What a scene is drawn with: its light, its frame and its random numbers. Light falls from the left. */
export class Stage {
  constructor(
    readonly random: Random,
    readonly light: Light,
    readonly frame: Frame,
    private readonly paints = new Map<string, string>(),
  ) {}

  /** A part of the picture with a light, a frame or random numbers of its own, such as the view from a room. */
  part(change: { random?: Random; light?: Light; frame?: Frame }): Stage {
    const { random, light, frame } = { ...this, ...change }
    return new Stage(random, light, frame, this.paints)
  }

  /**
   * For what takes more random numbers by night or in a wider picture: what is drawn after it must
   * stay the same.
   */
  apart(): Stage {
    return this.part({ random: new Random(String(this.random.next())) })
  }

  get dark(): boolean {
    return isDark(this.light)
  }

  tone(color: string, distance = 0): string {
    return tone(this.light, color, distance)
  }

  /** Colours that run into each other; #rrggbbaa where they let the ground shine through. */
  down(...colors: string[]): string {
    return this.paint('linearGradient x2="0" y2="1"', colors)
  }

  /** The same colours for everything at the same height of the scene. */
  overHeight(from: number, to: number, ...colors: string[]): string {
    return this.paint(
      `linearGradient gradientUnits="userSpaceOnUse" x2="0" y1="${from}" y2="${to}"`,
      colors,
    )
  }

  across(...colors: string[]): string {
    return this.paint('linearGradient ', colors)
  }

  outwards(...colors: string[]): string {
    return this.paint('radialGradient ', colors)
  }

  /** Cuts off everything outside of a shape: for the clip-path of a group. */
  within(shape: string): string {
    return this.define('clipPath ', `<path d="${shape}"/>`)
  }

  /** Leaves out what lies beside the frame, but only after it was drawn: the random numbers must not depend on the size. */
  near(x: number, reach: number, drawn: string): string {
    return x + reach < this.frame.left || x - reach > this.frame.right ? '' : drawn
  }

  /** The finished picture of what was drawn on this stage, with its size in pixels. */
  svgOf(drawing: string, width: number, height: number, isMirrored = false): string {
    const { left, right, top, bottom } = this.frame
    const box = [isMirrored ? -right : left, top, right - left, bottom - top]
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"` +
      ` width="${width}" height="${height}" viewBox="${box.map(short).join(' ')}"` +
      ` preserveAspectRatio="xMidYMid slice">${this.definitions(drawing)}` +
      `${isMirrored ? `<g transform="scale(-1 1)">${drawing}</g>` : drawing}</svg>`
    )
  }

  /** The colours that a drawing refers to; those of things beside the frame are left out. */
  private definitions(drawing: string): string {
    return [...this.paints]
      .filter(([, id]) => drawing.includes(`url(#${id})`))
      .map(([paint, id]) => paint.replace(' ', ` id="${id}" `))
      .join('')
  }

  private paint(element: string, colors: string[]): string {
    const stops = colors.map((color, index) => {
      const offset = Math.round((index / (colors.length - 1)) * 100) / 100
      const opacity = color.length > 7 ? parseInt(color.slice(7), 16) / 255 : 1
      return (
        `<stop${offset ? ` offset="${offset}"` : ''} stop-color="${color.slice(0, 7)}"` +
        (opacity < 1 ? ` stop-opacity="${opacity.toFixed(2)}"/>` : '/>')
      )
    })
    return this.define(element, stops.join(''))
  }

  private define(element: string, content: string): string {
    const definition = `<${element}>${content}</${element.split(' ')[0]}>`
    const id = this.paints.get(definition) ?? `p${this.paints.size}`
    this.paints.set(definition, id)
    return `url(#${id})`
  }
}

import { mix, multiply } from './color'

export type TimeOfDay = 'morning' | 'noon' | 'golden' | 'dusk' | 'night'

export interface Light {
  time: TimeOfDay
  /** From the top down to the horizon. */
  sky: readonly [string, string, string]
  /** Falls on everything near. */
  tint: string
  /** What far things fade into. */
  haze: string
  sun: string
  shadow: string
  /** Share of windows with lamps behind them. */
  lamps: number
  /** Neither sun, moon nor clouds: for a sky on which a text will stand. */
  isSkyBare?: boolean
}

export const lights: Record<TimeOfDay, Light> = {
  morning: {
    time: 'morning',
    sky: ['#8ccbd2', '#c9e6dd', '#fdeccb'],
    tint: '#fff8ec',
    haze: '#e0ebdc',
    sun: '#fffdf2',
    shadow: '#3f6f7a',
    lamps: 0.04,
  },
  noon: {
    time: 'noon',
    sky: ['#5db6cb', '#9bd9dc', '#e2f4ea'],
    tint: '#ffffff',
    haze: '#cbe8e4',
    sun: '#ffffff',
    shadow: '#2a6172',
    lamps: 0,
  },
  golden: {
    time: 'golden',
    sky: ['#7db5c3', '#f7dcb6', '#fdb48e'],
    tint: '#ffead6',
    haze: '#f8cfae',
    sun: '#fff3d6',
    shadow: '#67507c',
    lamps: 0.15,
  },
  dusk: {
    time: 'dusk',
    sky: ['#2f5a80', '#9083ac', '#f6ab92'],
    tint: '#c3b3d0',
    haze: '#ad91b0',
    sun: '#ffd9b8',
    shadow: '#232f55',
    lamps: 0.55,
  },
  night: {
    time: 'night',
    sky: ['#0f2941', '#1b4660', '#44798a'],
    tint: '#6f90b4',
    haze: '#2d5a70',
    sun: '#f4f3df',
    shadow: '#081a2c',
    lamps: 0.6,
  },
}

/** How a surface looks in this light; distance runs from 0 (here) to 1 (lost in the haze). */
export function tone(light: Light, color: string, distance = 0): string {
  return mix(multiply(color, light.tint), light.haze, distance)
}

export function isDark(light: Light): boolean {
  return light.lamps > 0.3
}

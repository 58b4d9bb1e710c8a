/**
 * Palettes of wall, textile and wood colours that the room drawings tone to the light of their
 * stage.
 */
export interface Decor {
  wall: string
  /** Textiles that catch the eye. */
  accent: string
  wood: string
}

/**
 * The tuple type rules out an empty list, so the first entry is typed as present.
 */
export const decors: readonly [Decor, ...Decor[]] = [
  { wall: '#d3e3d8', accent: '#40b5a8', wood: '#b98a63' },
  { wall: '#f0e4d2', accent: '#d98a6a', wood: '#a5714f' },
  { wall: '#f3dcd0', accent: '#3f8f8a', wood: '#c49a75' },
  { wall: '#5d9a96', accent: '#f2c48d', wood: '#9a6d4e' },
  { wall: '#c3d6df', accent: '#e0a15e', wood: '#b98a63' },
  { wall: '#f5efe4', accent: '#6f9fb5', wood: '#d0ab85' },
  { wall: '#d9a387', accent: '#f3e3cb', wood: '#8a5f47' },
  { wall: '#49707f', accent: '#e9b08d', wood: '#b98a63' },
]

import { type City } from './cities'

/** What surrounds the hotels of a city: their pictures show it. */
export type Setting = 'town' | 'seaside' | 'alpine' | 'desert' | 'tropical'

export function settingOf({ name, land, latitude, sea }: City): Setting {
  if (name === 'Innsbruck' || name === 'Salzburg') return 'alpine'
  if (land.iso2 === 'AE' || land.iso2 === 'MA') return 'desert'
  if (!sea || Math.abs(latitude) > 44) return 'town'
  return Math.abs(latitude) < 24 ? 'tropical' : 'seaside'
}

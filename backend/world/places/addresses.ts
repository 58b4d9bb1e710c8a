import { type Random } from '../random'
import { type City } from './cities'
import { beginningsOf, properNamesOf } from './tongues'

/** An address within the city that exists nowhere. */
export function inventAddress(city: City, random: Random): { street: string; postcode?: string } {
  const { street, tongue } = city.land
  return {
    street: street
      .replace('{root}', () => random.pick(beginningsOf(tongue)))
      .replace('{name}', () => random.pick(properNamesOf(tongue)))
      .replace('{number}', () => String(random.whole(1, 120))),
    postcode: city.postcode
      ?.replace(/#/g, () => String(random.whole(0, 9)))
      .replace(/@/g, () => random.pick([...'ABDEFHJLNPRSTW'])),
  }
}

/**
 * Numbers that are reserved for stories, so that nobody is called by mistake. Most countries have
 * reserved none: their hotels answer through a desk in London.
 */
export function inventPhoneNumber(iso2: string, random: Random): string {
  const pattern = reservedNumbers[iso2] ?? '+44 20 7946 0###'
  return pattern.replace(/#/g, () => String(random.whole(0, 9)))
}

const reservedNumbers: Partial<Record<string, string>> = {
  DE: '+49 30 23125 ###',
  FR: '+33 1 99 00 ## ##',
  GB: '+44 20 7946 0###',
  US: '+1 212 555 01##',
  CA: '+1 416 555 01##',
  AU: '+61 2 5550 ####',
}

import { createRandom } from '../random'
import { type Hotel } from './hotels'

/** What guests give the house, from 0 to 5. Nobody has reviewed some houses yet. */
export function reviewScoreOf(hotel: Hotel): number | undefined {
  const random = createRandom(`${hotel.id} reviews`)
  if (random.chance(0.06)) return undefined
  const score = 2.5 + hotel.stars * 0.27 + random.fraction() * 1.1
  return Math.round(score * 10) / 10
}

/** The order of a search without a place: well-liked hotels lead, with some luck in it. */
export function popularityOf(hotel: Hotel): number {
  return (
    Math.round((reviewScoreOf(hotel) ?? 3) * 1000) + createRandom(`${hotel.id} rank`).whole(0, 900)
  )
}

export function reviewsCountOf(hotel: Hotel): number {
  if (reviewScoreOf(hotel) === undefined) return 0
  return createRandom(`${hotel.id} number of reviews`).whole(12, 1800)
}

/** The word that goes with a score, in English for a language that has none here. */
export function scoreInWords(score: number, language: string): string {
  const words = wordsByLanguage[language.slice(0, 2)] ?? english
  return words[lowestScores.findIndex((lowest) => score >= lowest)]!
}

const lowestScores = [4.5, 4, 3.5, 0]

const english = ['Excellent', 'Very good', 'Good', 'Pleasant']
const norwegian = ['Utmerket', 'Veldig bra', 'Bra', 'Greit']

const wordsByLanguage: Record<string, string[]> = {
  be: ['Выдатна', 'Вельмі добра', 'Добра', 'Нядрэнна'],
  cs: ['Vynikající', 'Velmi dobré', 'Dobré', 'Příjemné'],
  de: ['Hervorragend', 'Sehr gut', 'Gut', 'Ansprechend'],
  es: ['Excelente', 'Muy bien', 'Bien', 'Agradable'],
  fi: ['Erinomainen', 'Erittäin hyvä', 'Hyvä', 'Miellyttävä'],
  it: ['Eccellente', 'Ottimo', 'Buono', 'Piacevole'],
  mk: ['Одлично', 'Многу добро', 'Добро', 'Пријатно'],
  nb: norwegian,
  no: norwegian,
  pl: ['Znakomity', 'Bardzo dobry', 'Dobry', 'Przyjemny'],
  pt: ['Excelente', 'Muito bom', 'Bom', 'Agradável'],
  ru: ['Превосходно', 'Очень хорошо', 'Хорошо', 'Неплохо'],
  sl: ['Odlično', 'Zelo dobro', 'Dobro', 'Prijetno'],
  sv: ['Utmärkt', 'Mycket bra', 'Bra', 'Trevligt'],
}

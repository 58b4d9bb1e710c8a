interface Named<Thing> {
  thing: Thing
  /** All that it is called. */
  names: string[]
  /** The names of what it lies in: a city, a country. */
  within: string[]
}

/** Gives the things that hold every word of a text, in any order, the best match first. */
export type NameSearch<Thing> = (text: string) => Thing[]

/** Things that match equally well keep their order. */
export function createNameSearch<Thing>(all: Named<Thing>[]): NameSearch<Thing> {
  const entries = all.map(({ thing, names, within }) => ({
    thing,
    names: names.map(spaced),
    within: spaced(within.join(' ')),
  }))

  return (text) => {
    const words = [...new Set(wordsOf(text))].map(formsOf)
    if (words.length === 0) return []
    const beginning = spaced(text).trimEnd()

    /** The whole name comes first, then its beginning, then its words one by one. */
    const distanceOf = (name: string, within: string) => {
      if (name === `${beginning} `) return -2
      if (name.startsWith(beginning)) return -1
      let sum = 0
      for (const word of words) {
        sum += distanceOfWord(word, name, within)
        if (sum === Infinity) break
      }
      return sum
    }
    return entries
      .map(({ thing, names, within }) => ({
        thing,
        distance: Math.min(...names.map((name) => distanceOf(name, within))),
      }))
      .filter(({ distance }) => distance < Infinity)
      .sort((one, other) => one.distance - other.distance)
      .map(({ thing }) => thing)
  }
}

/** "rome" means the hotels of Rome sooner than a Hotel Romeo, and that sooner than a Jerome. */
function distanceOfWord(word: ReturnType<typeof formsOf>, name: string, within: string) {
  if (name.includes(word.whole)) return 0
  if (within.includes(word.whole)) return 1
  if (name.includes(word.beginning)) return 2
  if (within.includes(word.beginning)) return 3
  return name.includes(word.anywhere) ? 4 : Infinity
}

const formsOf = (word: string) => ({ whole: ` ${word} `, beginning: ` ${word}`, anywhere: word })

/** With a space on both sides of every word. */
const spaced = (text: string) => ` ${wordsOf(text).join(' ')} `

function wordsOf(text: string): string[] {
  const plain = text
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[\p{M}'’]/gu, '')
    .replace(/[^a-z]/g, (letter) => plainLetters[letter] ?? letter)
  return plain.match(/[\p{L}\p{N}]+/gu) ?? []
}

/** Letters that Unicode does not take apart into a plain one and an accent. */
const plainLetters: Partial<Record<string, string>> = {
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ð: 'd',
  þ: 'th',
  ı: 'i',
  ς: 'σ',
}

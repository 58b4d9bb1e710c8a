/** Numbers that look random and are the same on every start: each seed has its own series. */
export interface Random {
  /** From 0 up to, but without, 1. */
  fraction(): number
  /** A whole number, both ends included. */
  whole(lowest: number, highest: number): number
  chance(share: number): boolean
  pick<T>(choices: readonly T[]): T
  /** Several different choices, in the order of the list. */
  pickSeveral<T>(choices: readonly T[], count: number): T[]
  shuffle<T>(items: readonly T[]): T[]
}

export function createRandom(seed: string): Random {
  let state = hash(seed)

  function fraction() {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }

  function whole(lowest: number, highest: number) {
    return lowest + Math.floor(fraction() * (highest - lowest + 1))
  }

  function shuffle<T>(items: readonly T[]) {
    const shuffled = [...items]
    for (let last = shuffled.length - 1; last > 0; last--) {
      const other = whole(0, last)
      const item = shuffled[last]!
      shuffled[last] = shuffled[other]!
      shuffled[other] = item
    }
    return shuffled
  }

  return {
    fraction,
    whole,
    chance: (share) => fraction() < share,
    pick: (choices) => {
      if (!choices.length) throw new Error('There is nothing to choose from.')
      return choices[whole(0, choices.length - 1)]!
    },
    pickSeveral: (choices, count) => {
      const chosen = new Set(shuffle(choices).slice(0, count))
      return choices.filter((choice) => chosen.has(choice))
    },
    shuffle,
  }
}

function hash(text: string) {
  let value = 0x811c9dc5
  for (let index = 0; index < text.length; index++) {
    value = Math.imul(value ^ text.charCodeAt(index), 0x01000193)
  }
  return value
}

export function createRandom(seed: string): Random {
  return new Random(hash(seed))
}

/**
 * Numbers that look random and are the same on every start: each seed has its own series. A class,
 * because one search makes tens of thousands of them.
 */
class Random {
  constructor(private state: number) {}

  /** From 0 up to, but without, 1. */
  fraction(): number {
    const state = (this.state = (this.state + 0x6d2b79f5) | 0)
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }

  /** A whole number, both ends included. */
  whole(lowest: number, highest: number): number {
    return lowest + Math.floor(this.fraction() * (highest - lowest + 1))
  }

  chance(share: number): boolean {
    return this.fraction() < share
  }

  pick<T>(choices: readonly T[]): T {
    if (!choices.length) throw new Error('There is nothing to choose from.')
    return choices[this.whole(0, choices.length - 1)]!
  }

  /** Several different choices, in the order of the list. */
  pickSeveral<T>(choices: readonly T[], count: number): T[] {
    const chosen = new Set(this.shuffle(choices).slice(0, count))
    return choices.filter((choice) => chosen.has(choice))
  }

  shuffle<T>(items: readonly T[]): T[] {
    const shuffled = [...items]
    for (let last = shuffled.length - 1; last > 0; last--) {
      const other = this.whole(0, last)
      const item = shuffled[last]!
      shuffled[last] = shuffled[other]!
      shuffled[other] = item
    }
    return shuffled
  }
}

export type { Random }

function hash(text: string) {
  let value = 0x811c9dc5
  for (let index = 0; index < text.length; index++) {
    value = Math.imul(value ^ text.charCodeAt(index), 0x01000193)
  }
  return value
}

import { housePatternsOf, type HouseRank, properNamesOf, type Tongue } from '../places/tongues'
import { type Random } from '../random'

/** Gives one house after the other its name; no two in a tongue are called the same. */
export function createHouseNames(tongue: Tongue, random: Random): (rank: HouseRank) => string {
  const properNames = random.shuffle(properNamesOf(tongue))
  let given = 0
  return (rank) => {
    const patterns = housePatternsOf(tongue, rank)
    const position = given % properNames.length
    const round = Math.floor(given / properNames.length)
    if (round >= patterns.length) throw new Error(`The ${tongue} names for houses are used up.`)
    given++
    return patterns[(position + round) % patterns.length]!.replace('{name}', properNames[position]!)
  }
}

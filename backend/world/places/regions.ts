/**
 * Outlines some regions as rough polygons and answers two questions about them: how the outline is
 * written for a map, and whether a point lies within it. Outlines are kept open, without repeating
 * the first corner, so both answers close the ring themselves. Corners give the longitude first.
 */
export interface Region {
  /** The English name first. */
  names: string[]
  iso2: string
  /** Roughly its border, corner by corner. */
  outline: [longitude: number, latitude: number][]
}

export const regions: readonly Region[] = [
  region('AT', 'Tyrol, Tirol', '10.1 46.9, 11 46.8, 12.2 47.1, 12.7 47.5, 12.2 47.7, 10.4 47.6'),
  region(
    'AT',
    'Styria, Steiermark',
    '13.6 47.4, 13.9 46.9, 15 46.6, 16.1 46.7, 16.1 47.5, 15.3 47.8',
  ),
  region('DE', 'Bavaria, Bayern', '9.6 47.5, 13 47.5, 13.8 48.7, 12.1 50.3, 10.1 50.5, 9 50'),
  region('IT', 'Tuscany, Toscana, Toskana', '9.7 44.4, 10.5 42.9, 11.4 42.4, 12.3 43.6, 11.3 44.2'),
  region(
    'IT',
    'Sicily, Sicilia, Sizilien',
    '12.4 37.7, 15.1 36.6, 15.7 38.3, 13.3 38.3, 12.5 38.1',
  ),
  region('IT', 'Lazio, Latium', '11.4 42.4, 13 41.2, 14 41.4, 13.3 42.7, 11.8 42.8'),
  region('FR', 'French Riviera, Côte d’Azur', '5.9 43, 6.7 43.1, 7.6 43.8, 7.4 44, 5.9 43.4'),
  region(
    'ES',
    'Andalusia, Andalucía',
    '-7.5 37.2, -5.6 36, -2.1 36.7, -1.6 37.4, -2.8 38.5, -5.1 38.7',
  ),
  region('ES', 'Mallorca, Majorca', '2.3 39.55, 3.05 39.25, 3.5 39.7, 3.2 39.97, 2.7 39.85'),
  region('PT', 'Madeira', '-17.28 32.8, -16.95 32.62, -16.65 32.73, -16.9 32.85, -17.2 32.88'),
  region('HR', 'Dalmatia, Dalmacija', '14.8 44.2, 16 42.9, 18.5 42.4, 17.3 43.5, 16.1 44.3'),
  region('GR', 'Crete, Kreta, Κρήτη', '23.5 35.2, 24.8 34.9, 26.3 35, 26.3 35.35, 23.6 35.7'),
]

/** The outline as well-known text, in which a ring ends where it began. */
export function multiPolygonOf({ outline }: Region): string {
  // Four corners thus become five pairs, the last equal to the first.
  const ring = [...outline, outline[0]!].map((corner) => corner.join(' '))
  return `MULTIPOLYGON(((${ring.join(', ')})))`
}

/** From within, a line to the east crosses the border an odd number of times. */
export function liesIn(
  { outline }: Pick<Region, 'outline'>,
  point: { latitude: number; longitude: number },
) {
  // Innsbruck, at 47.2692 north and 11.4041 east, has Tyrol's border to its east once, near 12.41,
  // and once to its west, near 10.26. One crossing is odd, so it lies within.
  const crossed = outline.filter(([x1, y1], index) => {
    // For the first corner the index is -1, which gives the last one and closes the ring.
    const [x2, y2] = outline.at(index - 1)!
    // Skips edges that don't pass the point's latitude, level ones among them, so the division
    // below can't be by zero.
    if (y1 > point.latitude === y2 > point.latitude) return false
    return point.longitude < x1 + ((point.latitude - y1) / (y2 - y1)) * (x2 - x1)
  })
  return crossed.length % 2 === 1
}

/**
 * Corners are split at a comma with a space: without that space two of them would run together and
 * give NaN.
 */
function region(iso2: string, names: string, corners: string): Region {
  const outline = corners.split(', ').map((corner) => corner.split(' ').map(Number))
  return { iso2, names: names.split(', '), outline: outline as Region['outline'] }
}

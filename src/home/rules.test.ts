/*
 * Checks three rules of the home page that need no rendering: the width of cards in a window, the
 * campaign picture for a language and device, and the grouping of recommended accommodations into
 * tiles by type.
 */
import { groupByType } from './accommodationTypes/groupByType'
import { getCampaignBanner } from './banner/bannerContent'
import { getCardWidth } from './cardWidth'

// Cards widen to fill the window but don't shrink below their default. One card in 400 gets 368,
// which leaves 32 for the margins. Four cards in 1200 get 280, as 4 * 280 + 5 * 16 = 1200. Seven
// in 1000 would be narrower than 166 and so keep it.
test.each([
  [400, { count: 1, defaultWidth: 166 }, 368],
  [1000, { count: 7, defaultWidth: 166 }, 166],
  [1020, { count: 3, defaultWidth: 340 }, 340],
  [1200, { count: 3, defaultWidth: 340 }, 384],
  [1008, { count: 4, defaultWidth: 252, gap: 16 }, 252],
  [1200, { count: 4, defaultWidth: 252, gap: 16 }, 280],
])('in a window of %d, cards %j are %d wide', (window, cards, width) => {
  expect(getCardWidth(window, cards)).toBe(width)
})

// Several languages may share a picture: Slovenian takes the one named sk, and Polish falls to the
// English one. A bare 'de' without a region works as well.
test.each([
  ['CS_CZ', false, 'phone-cz'],
  ['SL_SI', false, 'phone-sk'],
  ['PT_BR', false, 'phone-pt'],
  ['PL_PL', false, 'phone-en'],
  ['de', true, 'tablet-de'],
])('the campaign in %s (tablet: %s) is the picture %s', (language, isTablet, name) => {
  expect(getCampaignBanner(language, isTablet).imageUrl).toBe(
    `http://localhost:4000/pictures/campaign/${name}.png`,
  )
})

test('a type has one tile, with its first picture and all its properties, in the order of character codes', () => {
  const names: Record<string, string> = { CITY_HOTEL: 'Ästhetik', VILLA: 'Villen', BB: 'b&b' }
  // Five entries of three types. The repeated type brings a second and third picture, a repeated
  // property id and line breaks inside a picture address.
  const tiles = groupByType(
    [
      { type_: 'CITY_HOTEL', propertyId: '3', pictureUrl: 'first\n.png\n' },
      { type_: 'BB', propertyId: '5', pictureUrl: 'bed.png' },
      { type_: 'CITY_HOTEL', propertyId: '1', pictureUrl: 'second.png' },
      { type_: 'VILLA', propertyId: '4', pictureUrl: 'villa.png' },
      { type_: 'CITY_HOTEL', propertyId: '3', pictureUrl: 'third.png' },
    ],
    (type) => names[type]!,
  )
  // V (86) comes before b (98) and Ä (196). The first picture wins, with only the first of its two
  // line breaks removed; the ids keep their order and their duplicate. `toMatchObject` ignores
  // further fields of a tile but does require exactly three tiles.
  expect(tiles).toMatchObject([
    { name: 'Villen' },
    { name: 'b&b' },
    { name: 'Ästhetik', image: 'first.png\n', properties: ['3', '1', '3'] },
  ])
})

import { amenitiesIconDecoder } from './amenitiesIconDecoder'

it.each([
  ['Außenschwimmbecken', 'aussenschwimmbecken'],
  ['Spa / Wellnessbereich', 'spa___wellnessbereich'],
  ['Süße Überraschung ', 'suesse_ueberraschung_'],
  ['ÄÖẞ\u00A0ã', 'aeoess_ss'],
  ['Kinder-Club & Café', 'kinder-club_&_café'],
  ['', ''],
  [null, undefined],
])('finds the picture of %j under %j', (iconName, key) => {
  expect(amenitiesIconDecoder(iconName)).toBe(key)
})

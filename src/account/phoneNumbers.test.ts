import {
  countryOfPhoneNumber,
  formatPhoneNumber,
  movePhoneNumber,
  readPhoneNumber,
  withCallingCode,
} from './phoneNumbers'

test.each([
  ['+43 (664) 123-45 67', undefined, '+436641234567'],
  ['0043 664 1234567', 'DE', '+436641234567'],
  ['+43 (0)664/1234567', undefined, '+436641234567'],
  ['0664 123 45 67', 'AT', '+436641234567'],
  ['06 1234 5678', 'IT', '+390612345678'],
  ['0664 1234567', undefined, '06641234567'],
  ['+43+49 171 1234567', 'AT', '+491711234567'],
  ['+43 0049 171 1234567', 'AT', '+491711234567'],
  ['+49 171 1234567+43', 'AT', '+491711234567'],
  ['+43 ＋49 171 1234567', 'AT', '+491711234567'],
  ['+43 664 1234567+', 'AT', '+436641234567'],
  ['+7 8 (912) 345-67-89', 'RU', '+79123456789'],
  ['+7 812 345-67-89', 'RU', '+78123456789'],
  ['+375 8 029 491-19-11', 'BY', '+375294911911'],
  ['+598 094 231 234', 'UY', '+59894231234'],
  ['0', 'AT', '0'],
  ['+', 'AT', '+'],
  ['', 'AT', ''],
])('"%s" typed in %s is the number %s', (text, country, number) => {
  expect(readPhoneNumber(text, country)).toBe(number)
})

test.each([
  ['+436', '+436'],
  ['+4366', '+43 66'],
  ['+12125550123', '+1 212 555 0123'],
  // Saved elsewhere, and sent like that.
  ['+43 (0)664/1234567', '+43 (0)664/1234567'],
  ['06641234567', '06641234567'],
])('%s is written %s', (number, text) => {
  expect(formatPhoneNumber(number)).toBe(text)
})

test.each([
  ['+43', undefined, 'AT'],
  ['+1', undefined, 'US'],
  ['+1', 'CA', 'CA'],
  ['+12125550123', 'CA', 'US'],
  ['+4', 'AT', undefined],
  ['', 'AT', 'AT'],
])('the country of "%s", with %s known before, is %s', (number, knownCountry, country) => {
  expect(countryOfPhoneNumber(number, knownCountry)).toBe(country)
})

test.each([
  ['+43', 'DE', '+49'],
  ['+436641234567', 'DE', '+496641234567'],
  ['+390612345678', 'DE', '+49612345678'],
  ['06641234567', 'AT', '+436641234567'],
  ['+4', 'US', '+1'],
  ['', 'US', '+1'],
  // Nobody lives there, so there are no numbers.
  ['+43', 'AQ', '+43'],
])('"%s" moved to %s becomes %s', (number, country, moved) => {
  expect(movePhoneNumber(number, country)).toBe(moved)
})

test.each([
  ['0171 1234567', 'DE', '+491711234567'],
  ['0664 1234567', 'US', '0664 1234567'],
  ['+436641234567', 'DE', '+436641234567'],
])('"%s", saved at home in %s, is "%s" in a booking', (saved, country, number) => {
  expect(withCallingCode(saved, country)).toBe(number)
})

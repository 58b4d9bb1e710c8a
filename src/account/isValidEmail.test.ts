import { isValidEmail } from './isValidEmail'

test.each([
  'Anna.Lindvarr+trips@Mail.Voyaro.EXAMPLE',
  'jörg@a-b.at',
  '"anna @ home"@voyaro.example',
  'anna@[10.0.0.1]',
])('%s is an address', (text) => expect(isValidEmail(text)).toBe(true))

test.each([
  '',
  'anna',
  'anna@voyaro',
  'anna@voyaro.e',
  'anna@voyaro.c0m',
  'anna@vöyaro.at',
  'an..na@voyaro.example',
  '.anna@voyaro.example',
  'an na@voyaro.example',
  ' anna@voyaro.example',
  'anna@voyaro.example\n',
])('%j is none', (text) => expect(isValidEmail(text)).toBe(false))

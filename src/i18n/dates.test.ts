import { dayjs, readDay, setDateLocale } from './dates'
import { availableLanguages, getLanguageCodeFromLanguage } from './languages'

afterEach(() => setDateLocale('en'))

test('dates speak every language of the interface', () => {
  const codes = new Set(
    availableLanguages.map((language) => getLanguageCodeFromLanguage(language, true)),
  )
  for (const code of codes) {
    setDateLocale(code)
    expect(dayjs.locale()).toBe(code)
  }
})

test.each([
  ['en', '05. January 2030', 'January 2030'],
  ['de', '05. Januar 2030', 'Januar 2030'],
  ['be', '05. студзеня 2030', 'студзень 2030'],
  ['cs', '05. ledna 2030', 'leden 2030'],
  ['fi', '05. tammikuuta 2030', 'tammikuu 2030'],
  ['pl', '05. stycznia 2030', 'styczeń 2030'],
  ['ru', '05. января 2030', 'январь 2030'],
  ['sl', '05. januarja 2030', 'januar 2030'],
])('in "%s" a day reads %s and its month %s', (code, day, month) => {
  setDateLocale(code)
  expect(dayjs('2030-01-05').format('DD. MMMM YYYY')).toBe(day)
  expect(dayjs('2030-01-05').format('MMMM YYYY')).toBe(month)
})

test.each([
  '2030-01-05',
  '2030-01-05 00:00',
  '2030-01-05T00:00:00.000Z',
  '2030-01-05T00:00:00-12:00',
  '2030-01-05T00:00:00+14:00',
  // A moment counts where the phone is.
  new Date(2030, 0, 5, 0, 1).toISOString(),
  new Date(2030, 0, 5, 23, 59).toISOString(),
])('%s is the fifth', (text) => {
  expect(readDay(text).format('YYYY-MM-DD HH:mm')).toBe('2030-01-05 00:00')
})

test('without a known code dates are in English', () => {
  setDateLocale('de')
  setDateLocale('EN_US')
  expect(dayjs('2030-05-01').format('D MMM')).toBe('1 May')
})

import { act, render, screen } from '@testing-library/react-native'
import { type ReactNode } from 'react'
import { Text } from 'react-native'
import { createIntl, useIntl } from 'react-intl'
import * as catalogs from './catalogs'
import {
  DefinedMessage,
  formatPrice,
  LanguageProvider,
  localize,
  localizeWithValues,
  useLocalize,
} from './localization'

const bookings = { id: 'app.BottomTabNavigation.bookings', defaultMessage: 'Default of bookings' }
const nights = {
  id: 'noCatalog.nights',
  defaultMessage: '{count, plural, one {# night} few {# nights (few)} other {# nights}} in {city}',
}

function Bookings() {
  return <Text>{useLocalize()(bookings)}</Text>
}

const spoken = (language: string, children: ReactNode = <Bookings />) => (
  <LanguageProvider language={language}>{children}</LanguageProvider>
)

afterEach(() => jest.restoreAllMocks())

test.each([
  ['EN_US', 'Bookings'],
  ['DE_DE', 'Buchungen'],
  ['nb', 'Bestillinger'],
  ['br', 'Reservas'],
  ['xx', 'Bookings'],
])('the language %s shows its catalog', async (language, text) => {
  await render(spoken(language))
  expect(await screen.findByText(text)).toBeTruthy()
})

test('a new language replaces the old one once it is loaded, never leaving a gap', async () => {
  const view = await render(spoken('DE_DE'))
  await screen.findByText('Buchungen')

  let finishLoading = (_: catalogs.TranslationCatalog) => {}
  jest
    .spyOn(catalogs, 'loadCatalog')
    .mockReturnValueOnce(new Promise((resolve) => (finishLoading = resolve)))
  await view.rerender(spoken('FI_FI'))
  expect(screen.getByText('Buchungen')).toBeTruthy()

  await act(async () => finishLoading({ [bookings.id]: 'Varaukset' }))
  expect(screen.getByText('Varaukset')).toBeTruthy()
})

test('the last chosen language wins over one that loads longer', async () => {
  let finishLoading = (_: catalogs.TranslationCatalog) => {}
  jest
    .spyOn(catalogs, 'loadCatalog')
    .mockReturnValueOnce(new Promise((resolve) => (finishLoading = resolve)))
  const view = await render(spoken('FI_FI'))
  await view.rerender(spoken('SV_SE'))
  await screen.findByText('Bokningar')

  await act(async () => finishLoading({ [bookings.id]: 'Varaukset' }))
  expect(screen.getByText('Bokningar')).toBeTruthy()
})

test('the texts stay when a catalog cannot be loaded', async () => {
  const view = await render(spoken('DE_DE'))
  await screen.findByText('Buchungen')

  jest.spyOn(catalogs, 'loadCatalog').mockRejectedValueOnce(new Error('no connection'))
  await view.rerender(spoken('FI_FI'))
  expect(screen.getByText('Buchungen')).toBeTruthy()
})

test('an id that the catalog lacks shows its default text by the rules of the language, silently', async () => {
  const complaints = jest.spyOn(console, 'error')
  function Nights() {
    return <Text>{localizeWithValues(useIntl(), nights, { count: 3, city: 'Kraków' })}</Text>
  }
  await render(spoken('PL_PL', <Nights />))
  expect(await screen.findByText('3 nights (few) in Kraków')).toBeTruthy()
  expect(complaints).not.toHaveBeenCalled()
})

test('elements among the values stay elements within the text', async () => {
  function Nights() {
    const city = <Text testID="city">Ljubljana</Text>
    return <Text>{useLocalize()(nights, { count: 1, city })}</Text>
  }
  await render(spoken('EN_US', <Nights />))
  expect(screen.getByText('1 night in Ljubljana')).toBeTruthy()
  expect(screen.getByTestId('city')).toHaveTextContent('Ljubljana')
})

test('a defined message is a text of its own', async () => {
  await render(spoken('DE_DE', <DefinedMessage message={bookings} />))
  expect(await screen.findByText('Buchungen')).toBeTruthy()
})

describe('with a German formatter', () => {
  const formatter = createIntl({ locale: 'de', defaultLocale: 'de' })

  test.each([
    [
      'a count is grouped as the language does it',
      { count: 1234, city: 'Wien' },
      '1.234 nights in Wien',
    ],
    ['a count may come as text', { count: '1', city: 'Wien' }, '1 night in Wien'],
    ['a plain argument shows its digits alone', { count: 2, city: 1234 }, '2 nights in 1234'],
  ])('%s', (_, values, text) => {
    expect(localizeWithValues(formatter, nights, values)).toBe(text)
  })

  test('blanks and line breaks of a text survive', () => {
    expect(localize(formatter, { id: 'noCatalog.blanks', defaultMessage: ' a\nb ' })).toBe(' a\nb ')
  })

  test('a price is written as the language writes prices', () => {
    expect(formatPrice(formatter, 1234.5, { style: 'currency', currency: 'EUR' })).toBe(
      '1.234,50\u00a0€',
    )
  })
})

test('a catalog that failed to load is tried again', async () => {
  jest.useFakeTimers()
  jest.spyOn(catalogs, 'loadCatalog').mockRejectedValueOnce(new Error('offline'))
  await render(spoken('DE_DE'))
  screen.getByText('Default of bookings')
  await act(() => jest.advanceTimersByTimeAsync(3000))
  screen.getByText('Buchungen')
  jest.useRealTimers()
})

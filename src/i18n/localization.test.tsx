import { render, screen } from '@testing-library/react-native'
import { type ReactNode } from 'react'
import { Text } from 'react-native'
import { createIntl, useIntl } from 'react-intl'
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
  screen.getByText(text)
})

test('an id that the catalog lacks shows its default text by the rules of the language, silently', async () => {
  const complaints = jest.spyOn(console, 'error')
  function Nights() {
    return <Text>{localizeWithValues(useIntl(), nights, { count: 3, city: 'Kraków' })}</Text>
  }
  await render(spoken('PL_PL', <Nights />))
  screen.getByText('3 nights (few) in Kraków')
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
  screen.getByText('Buchungen')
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

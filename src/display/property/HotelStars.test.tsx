import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { LanguageProvider } from '#/i18n/localization'
import { HotelStars } from './HotelStars'

test.each([
  [{ stars: 4 }, { gold: 4 }],
  [{ stars: 3.5 }, { gold: 3, text: 'S' }],
  [{ stars: 0.5 }, { text: 'S' }],
  [{ stars: 4.5, compactView: true }, { text: '4\u2009★' }],
  [
    { stars: 3, showInactiveStars: true },
    { gold: 3, grey: 2 },
  ],
  [{ stars: 0 }, {}],
  [{ stars: null }, {}],
])('%j shows %j', async (properties, { gold = 0, grey = 0, text }: Shown) => {
  await render(
    <LanguageProvider language="EN_US">
      <HotelStars {...properties} />
    </LanguageProvider>,
  )
  const pictures =
    screen.root?.queryAll(({ type }) => type === 'ViewManagerAdapter_ExpoImage') ?? []
  const count = (isGrey: boolean) => {
    const row = pictures.find(({ props }) => (props.tintColor != null) === isGrey)
    return row ? (StyleSheet.flatten(row.props.style).width + 2) / 13 : 0
  }
  expect([count(false), count(true)]).toEqual([gold, grey])
  expect(screen.queryByText(/./)?.props.children).toBe(text)
})

interface Shown {
  gold?: number
  grey?: number
  text?: string
}

/*
 * Checks the cashback wording for each kind of source, then the way from the badge through its
 * dialog to the programme's page. The table renders CashbackValue alone; the second test puts the
 * badge into a real navigator, because the last step changes the screen.
 */
import { createStaticNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import { CashbackValue } from './CashbackValue'
import { CashbackValueBadge } from './CashbackValueBadge'
import { defaultPrice } from './defaultPrice'

/**
 * The long fraction has to be gone from the text: 12.0012345678901 becomes 12.
 */
const price = { ...defaultPrice, cashbackPriceDisplay: '€ 4.50', nivolets: 12.0012345678901 }
const cashbackPrice = { ...defaultPrice, priceDisplay: '€ 3.00' }
/**
 * In floating point 0.07 * 100 is a little more than 7, yet the text has to read "7%".
 */
const cashbackInfo = {
  longText: '',
  shortText: '',
  cashbackPercentCoefficient: 0.07,
  nivoletCoefficient: 0.02,
}

// The first row passes every source, and `price` wins: 12 points, not 30. The third shows that
// zero points are still written, the fifth that missing points leave out the plus as well.
test.each<[string, ComponentProps<typeof CashbackValue>]>([
  ['€ 4.50 Cashback + 12 PJ', { price, cashbackPrice, cashbackPointsDisplay: '30', cashbackInfo }],
  ['€ 4.50 CB + 12', { price, useCbShortText: true, showPjText: false }],
  ['- Cashback + 0 PJ', { price: defaultPrice }],
  ['€ 3.00 Cashback + 30 PJ', { cashbackPrice, cashbackPointsDisplay: '30', cashbackInfo }],
  ['€ 3.00 Cashback', { cashbackPrice }],
  ['7% Cashback + 2 PJ', { cashbackInfo }],
])('reads "%s"', async (text, props) => {
  await render(<CashbackValue {...props} />, {
    wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider>,
  })
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test('a press explains the programme and leads to its page', async () => {
  // The dialog reports its end only after some time, which the test moves forward by hand.
  jest.useFakeTimers()
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({
      screens: {
        Home: () => <CashbackValueBadge price={price} isPressable />,
        AboutCashbackGlobal: () => <Text>About the programme</Text>,
      },
    }),
  )
  await render(
    <IntlProvider locale="en">
      <Navigation />
    </IntlProvider>,
  )
  // A function, so that each check searches the screen as it is then.
  const explanation = () => screen.queryByText(/^Rebatica members receive Cashback/)
  const badge = screen.getByRole('button', { name: '€ 4.50 Cashback + 12 Nivolets' })
  expect(explanation()).toBeNull()

  await fireEvent.press(badge)
  expect(explanation()).toBeOnTheScreen()
  await fireEvent(screen.getByTestId('CustomModal.backdrop'), 'responderRelease')
  expect(explanation()).toBeNull()
  // Lets the first closing end, so that the next press opens the dialog afresh.
  await act(() => jest.advanceTimersByTime(500))

  await fireEvent.press(badge)
  await fireEvent.press(screen.getByRole('button', { name: 'Learn More' }))
  // The text has gone at once, but the page comes only when the closing has ended.
  expect(explanation()).toBeNull()
  await act(() => jest.advanceTimersByTime(500))
  expect(screen.getByText('About the programme')).toBeOnTheScreen()
  jest.useRealTimers()
})

/*
 * Renders the frame as the second screen of a real stack and reads the styles that a given scroll
 * position leads to. The helpers query the current `screen`, so `open` comes first, and a test
 * that opens twice unmounts in between.
 */
import { createStaticNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { render, screen, userEvent, waitFor } from '@testing-library/react-native'
import { type ComponentProps } from 'react'
import { IntlProvider } from 'react-intl'
import { Animated, StyleSheet, Text } from 'react-native'
import { HeaderScreenContainer } from './HeaderScreenContainer'

type Frame = Partial<ComponentProps<typeof HeaderScreenContainer>>

/** A screen in the frame, opened above another one. */
async function open(frame: Frame, scrolledBy = 0) {
  const Page = () => (
    <HeaderScreenContainer scrollPosY={new Animated.Value(scrolledBy)} {...frame}>
      <Text>The page</Text>
    </HeaderScreenContainer>
  )
  // Both routes are in the initial state, which gives the page a screen to go back to. The
  // navigator's own header is off, as the frame brings one.
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({
      screenOptions: { headerShown: false },
      screens: { Start: () => <Text>The start</Text>, Page },
    }),
  )
  await render(
    <IntlProvider locale="en">
      <Navigation initialState={{ routes: [{ name: 'Start' }, { name: 'Page' }] }} />
    </IntlProvider>,
  )
}

const getTitleMove = () => {
  // The transform is on the animated view around the heading, not on the text.
  const { transform } = StyleSheet.flatten(screen.getByRole('heading').parent!.props.style)
  // Merges the list of single transforms into one object, so that a row can name all three values
  // at once.
  return Object.assign({}, ...transform)
}
const getBorderOpacity = () =>
  StyleSheet.flatten(
    screen.getByTestId('HeaderScreenContainer.border', { includeHiddenElements: true }).props.style,
  ).opacity

// The title moves between 1 and 39, so 20 is halfway: "Login" has 5 letters, which makes the full
// shift 30 - 5 = 25 and half of it 12.5. The border only fades in from 29 to 39 and reaches 0.5 at
// 34. Positions outside the range are clamped, as -50 and 200 show.
test.each([
  { y: -50, move: { translateX: 0, translateY: 0, scale: 1 }, border: 0 },
  { y: 0, move: { translateX: 0, translateY: 0, scale: 1 }, border: 0 },
  { y: 20, move: { translateX: 12.5, translateY: -19.5, scale: 0.9 }, border: 0 },
  { y: 34, move: expect.anything(), border: 0.5 },
  { y: 200, move: { translateX: 25, translateY: -39, scale: 0.8 }, border: 1 },
])('scrolled by $y', async ({ y, move, border }) => {
  await open({ title: 'Login' }, y)
  expect(getTitleMove()).toEqual(move)
  expect(getBorderOpacity()).toBeCloseTo(border)
})

// Without a title the fade spans 1 to 39, so 20 gives one half, where a titled screen still has 0.
test('without a title the border shows sooner, and it can always show', async () => {
  await open({}, 20)
  expect(getBorderOpacity()).toBeCloseTo(0.5)
  await screen.unmount()
  await open({ bottomBorderVisible: true })
  expect(getBorderOpacity()).toBe(1)
})

test('the arrow goes back, or does what the screen wants instead', async () => {
  const onBackPress = jest.fn()
  await open({ onBackPress })
  await userEvent.press(screen.getByRole('button', { name: 'Back' }))
  await waitFor(() => expect(onBackPress).toHaveBeenCalledTimes(1))
  expect(screen.getByText('The page')).toBeOnTheScreen()
  await screen.unmount()

  // With no handler given, the frame falls back to `goBack`, which takes the page off the stack.
  await open({})
  await userEvent.press(screen.getByRole('button', { name: 'Back' }))
  expect(await screen.findByText('The start')).toBeOnTheScreen()
  expect(screen.queryByText('The page')).not.toBeOnTheScreen()
})

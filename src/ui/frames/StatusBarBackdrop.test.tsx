/*
 * Checks the fade before, within and beyond its range of 10 to 30: halfway, at 20, the opacity is
 * half of 0.4.
 */
import { render, screen } from '@testing-library/react-native'
import { Animated } from 'react-native'
import { StatusBarBackdrop } from './StatusBarBackdrop'

test.each([
  [5, 0],
  [20, 0.2],
  [500, 0.4],
])('scrolled by %d, the backdrop has the opacity %d', async (offset, opacity) => {
  await render(<StatusBarBackdrop scrollPosY={new Animated.Value(offset)} />)
  expect(screen.getByTestId('StatusBarBackdrop')).toHaveStyle({ opacity })
})

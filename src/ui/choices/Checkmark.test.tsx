/*
 * Renders the check mark in several themes and reads its look from the styles and tint that reach
 * the screen. The first test runs each row twice, enabled and then disabled, while the second
 * follows the tick's colour through the same change. Both find the box and the tick by test IDs.
 */
import { render, screen } from '@testing-library/react-native'
import { Checkmark } from './Checkmark'
import { Colors } from '../theme'

test.each([
  ['error', false, { borderColor: Colors.red, backgroundColor: Colors.white }],
  ['error', true, { borderColor: Colors.grey, backgroundColor: Colors.white }],
  ['dark', false, { backgroundColor: Colors.white }],
  ['dark', true, { backgroundColor: Colors.greenyBlue }],
  ['aurelisDark', true, { backgroundColor: Colors.transparent }],
] as const)('the box of the theme %s, selected: %s', async (theme, isSelected, look) => {
  await render(<Checkmark {...{ theme, isSelected }} testIDSuffix="terms" />)
  expect(screen.getByTestId('Checkmark.terms')).toHaveStyle(look)
  expect(screen.queryByTestId('Checkmark.terms.selected') !== null).toBe(isSelected)

  // Disabling wins over the theme and the selection. Even the filled dark box loses its
  // background, because the transparent style comes last in the component's list.
  await screen.rerender(<Checkmark {...{ theme, isSelected }} testIDSuffix="terms" isDisabled />)
  expect(screen.getByTestId('Checkmark.terms')).toHaveStyle({ backgroundColor: Colors.transparent })
})

test('the tick is white only where the box behind it is dark', async () => {
  const tint = () => screen.getByTestId('Checkmark..selected').props.tintColor
  await render(<Checkmark theme="dark" isSelected />)
  const white = tint()
  expect(white).toBeTruthy()

  await screen.rerender(<Checkmark theme="dark" isSelected isDisabled />)
  // Without the filled box a white tick could vanish, so the image goes back to its own colours.
  expect(tint()).toBeFalsy()
})

/*
 * Checks what a labelled value reads as in each orientation.
 */
import { render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { TextCell } from './TextCell'

// Only the first colon of a title is replaced: "From: Vienna:" becomes "From Vienna:", and the
// heading then adds its own colon.
test.each([
  ['column', 'Arrival:', 'Arrival: 15:00'],
  ['rowAlt', 'Arrival', 'Arrival: 15:00'],
  ['row', 'Arrival:', 'Arrival 15:00'],
  ['column', 'From: Vienna:', 'From Vienna:: 15:00'],
  ['column', undefined, '15:00'],
] as const)('in a %s, the title "%s" reads "%s"', async (orientation, title, text) => {
  await render(
    <View testID="cell">
      <TextCell text="15:00" {...{ orientation, title }} />
    </View>,
  )
  expect(screen.getByTestId('cell')).toHaveTextContent(text)
})

/*
 * Plays whole touches on the slider, from layout to release, and checks which values it reports.
 * The sizes are chosen so that distances on the screen equal distances in value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { LanguageProvider } from '#/i18n/localization'
import { RangeSelector } from './RangeSelector'

type Values = [number, number]

// In the first row the finger ends at 230, which is 2.6 steps above 100. That rounds to 3 steps,
// so 250.
it.each<[string, Values, boolean, from: number, to: number, Values]>([
  ['snaps to a step', [100, 500], false, 100, 230, [250, 500]],
  ['stops at its end', [100, 300], false, 300, 900, [100, 500]],
  ['stops a step before the other', [100, 300], false, 100, 450, [250, 300]],
  ['may stand on the other', [100, 300], true, 100, 450, [300, 300]],
  ['leaves the other in the direction of the drag', [500, 500], true, 500, 400, [400, 500]],
  ['comes to a tap on the track', [100, 500], false, 390, 390, [100, 400]],
])('a thumb %s', async (_case, values, allowOverlap, from, to, expected) => {
  const onValuesChange = jest.fn()
  await render(
    <LanguageProvider language="EN_US">
      <RangeSelector min={100} max={500} step={50} {...{ values, allowOverlap, onValuesChange }} />
    </LanguageProvider>,
  )
  // One point on the screen is one unit.
  const send = (name: string, value: number) =>
    fireEvent(screen.getByTestId('RangeSelector'), name, {
      nativeEvent: { layout: { width: 428 }, pageX: value, locationX: value - 100 + 14 },
    })
  // The layout must come first: until the width is known, the slider ignores a touch. 428 less the
  // inset of 14 on both sides leaves 400 points for 400 units.
  await send('layout', 0)
  await send('responderGrant', from)
  await send('responderMove', to)
  await send('responderRelease', to)
  // One call in all: a release after a drag reports nothing more.
  expect(onValuesChange.mock.calls).toEqual([[expected]])
})

/*
 * Renders the details of a booked room with real English texts and checks how guests, club rates
 * and long room names are worded. Every test goes through one helper that draws a second room
 * beside the tested one and waits for its text. That second room stays on screen throughout, so
 * expectations must use texts that it doesn't share.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { LanguageProvider } from '#/i18n/localization'
import { BookingRoomDetailsBlock } from './BookingRoomDetailsBlock'

type Props = ComponentProps<typeof BookingRoomDetailsBlock>

const room: Props['room'] = {
  roomText: 'Double room',
  rateText: 'Breakfast included',
  nativeRoomName: null,
  price: { priceDisplay: '€ 234' },
  adultsCount: 2,
  childrenAges: [5],
  zantorGuests: { adults: [], children: [] },
}
const anna = { firstName: 'Anna', lastName: 'Lindvarr' }
const felix = { firstName: 'Felix', lastName: 'Lindvarr' }
const emma = { firstName: 'Emma', lastName: 'Lindvarr' }

/** Waits for the language, whose texts differ from the default ones. */
async function show(props: Partial<Props>) {
  // Nine adults and no list of children give "9 guests in the room", a text that no tested room
  // produces. Finding it shows that the language has arrived.
  await render(
    <LanguageProvider language="EN_US">
      <BookingRoomDetailsBlock room={room} {...props} />
      <BookingRoomDetailsBlock room={{ ...room, adultsCount: 9, childrenAges: null }} />
    </LanguageProvider>,
  )
  await screen.findByText('9 guests in the room')
}

// Two adults and one child's age make three.
test('without names the guests are counted', async () => {
  await show({})
  expect(screen.getByText('3 guests in the room')).toBeTruthy()
})

test.each([
  [{ adults: [anna, felix], children: [emma] }, 'Anna Lindvarr, Felix Lindvarr, Emma Lindvarr'],
  [{ adults: [anna, felix], children: [] }, 'Anna Lindvarr, Felix Lindvarr'],
])('the guests are named, adults first', async (zantorGuests, names) => {
  await show({ room: { ...room, zantorGuests } })
  expect(screen.getByText('Guests')).toBeTruthy()
  expect(screen.getByText(names)).toBeTruthy()

  await screen.unmount()
  await show({ room: { ...room, zantorGuests }, compactView: true })
  // The string has to match a whole text, so the compact line that begins with "Guests:" is not
  // found here.
  expect(screen.queryByText('Guests')).toBeNull()
  expect(screen.getByText(`Guests: ${names}`)).toBeTruthy()
})

// Without a rate name only "Rate" may remain, with no space before it, and without nights there is
// no comma either.
test.each([
  ['VIP', 3, 'VIP Rate, 3 nights'],
  ['VIP', undefined, 'VIP Rate'],
  [null, undefined, 'Rate'],
])('a club booking with the rate %s for %s nights reads "%s"', async (rateText, nights, text) => {
  await show({ room: { ...room, rateText }, nights, isAurelis: true })
  expect(screen.getByText(text)).toBeTruthy()
})

test("the supplier's name of a room is shortened, and whole in a dialog that only its button closes", async () => {
  // The name has 56 characters, and the button keeps the first 50 and adds dots. The whole name
  // can therefore be found only in the dialog, which is how the test tells open from closed.
  const nativeRoomName = 'DOUBLE SUPERIOR 1 KING BED BALCONY CITY VIEW NON SMOKING'
  await show({ room: { ...room, nativeRoomName } })
  await userEvent.press(screen.getByText('DOUBLE SUPERIOR 1 KING BED BALCONY CITY VIEW NON S...'))
  expect(screen.getByText(nativeRoomName)).toBeTruthy()

  await fireEvent(screen.getByTestId('CustomModal.backdrop'), 'responderRelease')
  expect(screen.getByText(nativeRoomName)).toBeTruthy()
  await userEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(screen.queryByText(nativeRoomName)).toBeNull()
})

// The limit itself still fits: exactly 50 characters appear in full and without dots.
test('a name of 50 characters is not shortened', async () => {
  const nativeRoomName = 'D'.repeat(50)
  await show({ room: { ...room, nativeRoomName } })
  expect(screen.getByText(nativeRoomName)).toBeTruthy()
})

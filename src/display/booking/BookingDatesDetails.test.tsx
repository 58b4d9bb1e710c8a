/*
 * Checks the running text of the booking dates: which parts are left out, where the line may break
 * and which language is used. The texts are compared with plain spaces where the component writes
 * non-breaking ones, because the default normalizer of `getByText` makes both alike.
 */
import { render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { Dimensions } from 'react-native'
import { dayjs } from '#/i18n/dates'
import { BookingDatesDetails } from './BookingDatesDetails'

// Otherwise the enlarged font scale of one test would carry over to the next.
afterEach(() => jest.restoreAllMocks())

const times = { checkInTime: '15:00', checkOutTime: '10:00' }

test.each([
  ['2025-02-03', '2025-02-05', {}, 'Mon 3 Feb - Wed 5 Feb 2025'],
  ['2025-02-03', '2025-02-05', times, 'Mon 3 Feb, From 15:00 - Wed 5 Feb 2025, To 10:00'],
  ['2025-12-30', '2026-01-02', {}, 'Tue 30 Dec 2025 - Fri 2 Jan 2026'],
  ['2025-02-05', '2025-02-05', {}, 'Wed 5 Feb 2025'],
  ['2025-02-05', '2025-02-05', { checkOutTime: '10:00' }, 'Wed 5 Feb 2025, To 10:00'],
  ['2025-02-05', '2025-02-05', times, 'Wed 5 Feb, From 15:00 - Wed 5 Feb 2025, To 10:00'],
])('from %s to %s with %j reads "%s"', async (from, to, givenTimes, text) => {
  await render(
    <IntlProvider locale="en">
      <BookingDatesDetails
        fromDate={dayjs(from)}
        toDate={dayjs(to)}
        {...givenTimes}
        useSimpleText
      />
    </IntlProvider>,
  )
  expect(screen.getByText(text)).toBeTruthy()
})

test.each([
  [1, ['Mon 3 Feb, From 15:00 -', 'Wed 5 Feb 2025, To 10:00']],
  [1.15, ['Mon 3 Feb,', 'From 15:00 -', 'Wed 5 Feb 2025,', 'To 10:00']],
])('with texts at %d times their size the line may break into %j', async (fontScale, pieces) => {
  const window = { ...Dimensions.get('window'), fontScale }
  jest.spyOn(Dimensions, 'get').mockReturnValue(window)
  await render(
    <IntlProvider locale="en">
      <BookingDatesDetails
        fromDate={dayjs('2025-02-03')}
        toDate={dayjs('2025-02-05')}
        {...times}
        useSimpleText
      />
    </IntlProvider>,
  )
  // Leaves the non-breaking spaces as they are. Splitting at plain spaces then yields the pieces
  // between which the line can break.
  const text = screen.getByText(/^Mon/, { normalizer: (each) => each })
  expect(text.props.children.split(' ')).toEqual(
    pieces.map((each) => each.replaceAll(' ', '\u00A0')),
  )
})

// The same element is rendered twice, so its dates are still those made under English. Only the
// changed context makes it render again, and the component has to bring the dates into the new
// language.
test('dates made before the language changed are shown in the new one', async () => {
  const dates = <BookingDatesDetails fromDate={dayjs('2025-03-03')} toDate={dayjs('2025-03-05')} />
  await render(<IntlProvider locale="en">{dates}</IntlProvider>)
  expect(screen.getByText('Mon 3 Mar 2025')).toBeTruthy()
  await screen.rerender(
    <IntlProvider locale="de" onError={() => {}}>
      {dates}
    </IntlProvider>,
  )
  expect(screen.getByText('Mo. 3 März 2025')).toBeTruthy()
})

/*
 * Tests the whole calendar through its list: which months it offers, which days can be tapped, how
 * they look and what a screen reader says. The clock stands still at a fixed evening, from which
 * every expected date follows. The tests draw the list with `show`, which also gives it a layout,
 * and then look at days by their date. The last one counts what is drawn again after a change.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { type ComponentProps } from 'react'
import { getDay, layOutCalendar, scrollCalendar } from '../../../testing/calendar'
import { setDateLocale } from '#/i18n/dates'
import { LanguageProvider } from '#/i18n/localization'
import * as text from '../CustomText'
import { Colors } from '../theme'
import { CalendarList } from './CalendarList'
import { type Marking, plainMarking } from './markedDates'

type Props = Partial<ComponentProps<typeof CalendarList>>

// Half an hour before midnight, local time, so that one test can let the day end.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 10, 23, 30) }))
// The date locale is set outside the tree and would otherwise carry over to the next test.
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  setDateLocale('en')
})

const calendar = (props: Props, language = 'EN_US') => (
  <LanguageProvider language={language}>
    <CalendarList currentDate="" markedDates={{}} onDayPress={() => {}} {...props} />
  </LanguageProvider>
)

/**
 * The layout has to follow the drawing, for the list must be there to be measured.
 */
async function show(props: Props, language?: string) {
  await render(calendar(props, language))
  await layOutCalendar()
}

/**
 * A test names only the marks it is about; `plainMarking` fills in the rest.
 */
const marking = (marks: Partial<Marking>) => ({ ...plainMarking, ...marks })

// Opening month, first and last. October 2029 is over, so that list opens at the current month
// instead. With ranges of 1 and 2 around June, it runs from May to August.
test.each<[Props, string, string, string]>([
  [{}, '2030-01', '2030-01', '2032-01'],
  [{ currentDate: '2030-06-30' }, '2030-06', '2030-01', '2032-01'],
  [{ currentDate: '2029-10-05' }, '2030-01', '2030-01', '2032-01'],
  [
    { currentDate: '2030-06-30', pastScrollRange: 1, futureScrollRange: 2 },
    '2030-06',
    '2030-05',
    '2030-08',
  ],
])('with %j it opens at %s and lists %s to %s', async (props, opening, first, last) => {
  const onVisibleMonthsChange = jest.fn()
  // Reads the newest report each time, so it has to be called again after scrolling.
  const visible = () => onVisibleMonthsChange.mock.lastCall[0]
  await show({ ...props, onVisibleMonthsChange })
  expect(visible()[0].dateString).toBe(`${opening}-01`)
  await scrollCalendar(99)
  expect(visible().at(-1).dateString).toBe(`${last}-01`)
  // The 31st exists in each last month of the table, January and August.
  expect(await screen.findByTestId(`CalendarDay.${last}-31`)).toBeEnabled()
  await scrollCalendar(0)
  expect(visible()[0].dateString).toBe(`${first}-01`)
})

test('a tablet shows two months abreast', async () => {
  const onVisibleMonthsChange = jest.fn()
  await show({ onVisibleMonthsChange })
  expect(onVisibleMonthsChange.mock.lastCall[0]).toHaveLength(2)
  // The same list is laid out anew at a tablet's width and now reports four months instead of two.
  await layOutCalendar(820)
  expect(onVisibleMonthsChange.mock.lastCall[0]).toHaveLength(4)
})

// The date locale and the language of the app are set separately, and the names of the days need
// both: "Сегодня" beside the date.
test('speaks the language of the app, and its weeks begin on Monday', async () => {
  setDateLocale('ru')
  const markedDates = { '2030-01-13': marking({ marked: true }) }
  await show({ markedDates, markedMeaning: 'золото', futureScrollRange: 0 }, 'RU_RU')
  expect(await screen.findByRole('heading', { name: 'Январь 2030' })).toBeOnTheScreen()
  // The 1st of January 2030 is a Tuesday, but the empty place before it adds no text, so the
  // numbers follow the weekdays directly.
  expect(screen.root).toHaveTextContent(/ПнВтСрЧтПтСбВс123/)
  expect(getDay('2030-01-10')).toHaveAccessibleName('Сегодня, четверг, 10 января 2030')
  expect(getDay('2030-01-13')).toHaveAccessibleName('воскресенье, 13 января 2030, золото')
})

test('a calendar that is left open knows when the day is over', async () => {
  await show({ futureScrollRange: 0 })
  expect(getDay('2030-01-10')).toBeEnabled()
  // From 23:30 this leads to 00:01 of the 11th, which makes the 10th a past day.
  await act(() => jest.advanceTimersByTimeAsync(31 * 60_000))
  expect(getDay('2030-01-10')).toBeDisabled()
  expect(getDay('2030-01-11')).toHaveAccessibleName('Today, Friday, 11 January 2030')
})

// The bounds win over the marking: `disabled: false` opens neither a past day nor one after
// `maxDate`. It does open a day that is disabled by default. `maxDate` itself can still be tapped.
test.each<[string, Props, Partial<Marking> | undefined, boolean]>([
  ['2030-01-10', {}, undefined, true],
  ['2030-01-09', {}, undefined, false],
  ['2030-01-09', {}, { disabled: false }, false],
  ['2030-01-20', {}, { disabled: true }, false],
  ['2030-01-20', { datesDisabledByDefault: true }, undefined, false],
  ['2030-01-20', { datesDisabledByDefault: true }, { disabled: false }, true],
  ['2030-01-20', { minDate: '2030-01-21' }, undefined, false],
  ['2030-01-20', { maxDate: '2030-01-20' }, undefined, true],
  ['2030-01-21', { maxDate: '2030-01-20' }, { disabled: false }, false],
])('%s with %j and the marking %j can be tapped: %s', async (day, props, marks, canBeTapped) => {
  const onDayPress = jest.fn()
  const markedDates = marks ? { [day]: marking(marks) } : {}
  await show({ ...props, markedDates, onDayPress, futureScrollRange: 0 })
  await fireEvent.press(getDay(day))
  // The handler gets the date and its number, such as 20 for "2030-01-20"; a disabled day must not
  // call it at all.
  expect(onDayPress.mock.calls).toEqual(
    canBeTapped ? [[{ dateString: day, day: Number(day.slice(8)) }]] : [],
  )
})

// The third case starts and ends on one day and so has no band. In the fourth, the gold of a
// marked day replaces the colour of text in a circle.
test.each<[Props['theme'], Partial<Marking>, string, string[]]>([
  ['light', { selected: true }, Colors.textGreyDark, ['band']],
  ['light', { startingDay: true }, Colors.white, ['band', 'circle']],
  ['light', { selected: true, startingDay: true, endingDay: true }, Colors.white, ['circle']],
  ['aurelis', { endingDay: true, marked: true }, Colors.darkGold, ['band', 'circle', 'dot']],
  ['dark', { selected: true }, Colors.white, ['band']],
  ['dark', { endingDay: true }, Colors.textGreyDark, ['band', 'circle']],
])('the %s look of %j', async (theme, marks, color, shapes) => {
  await show({ theme, markedDates: { '2030-01-20': marking(marks) }, futureScrollRange: 0 })
  const day = within(getDay('2030-01-20'))
  // Holds for each case, also where only `startingDay` or `endingDay` is set.
  expect(getDay('2030-01-20')).toBeSelected()
  expect(day.getByText('20')).toHaveStyle({ color })
  expect(['band', 'circle', 'dot'].filter((id) => day.queryByTestId(`CalendarDay.${id}`))).toEqual(
    shapes,
  )
})

// `start` makes new objects at each call, so the 20th of January stays undrawn only if markings
// are compared by content.
test('a new marking draws only its day and its month again, and taps reach the newest handler', async () => {
  const start = () => ({ '2030-01-20': marking({ startingDay: true }) })
  await show({ markedDates: start() })
  // Several months must be drawn by now, or there would be little that could be drawn again
  // needlessly.
  expect(screen.getAllByRole('heading').length).toBeGreaterThan(3)

  // The spy comes after the first drawing and so records only what the new props cause.
  const drawn = jest.spyOn(text, 'CustomText')
  const onDayPress = jest.fn()
  const markedDates = { ...start(), '2030-02-03': marking({ endingDay: true }) }
  await screen.rerender(calendar({ markedDates, onDayPress }))

  // The heading of February and its 3rd, nothing else: the new `onDayPress` alone redraws no day.
  expect(drawn.mock.calls.map(([{ text }]) => text)).toEqual(['February 2030', '3'])
  // The 5th of March was not drawn again, and its tap still has to reach the handler given last.
  await fireEvent.press(getDay('2030-03-05'))
  expect(onDayPress).toHaveBeenCalled()
})

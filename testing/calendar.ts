import { fireEvent, screen } from '@testing-library/react-native'
import { monthHeight } from '#/ui/calendar/monthSizes'

export const getDay = (day: string) => screen.getByTestId(`CalendarDay.${day}`)

/** Gives the calendar the width of a phone and the height of two months. */
export const layOutCalendar = (width = 390) =>
  fireEvent(screen.getByTestId('CalendarList'), 'layout', {
    nativeEvent: { layout: { width, height: 2 * monthHeight } },
  })

/** Until that many months are above what is seen. */
export const scrollCalendar = (months: number) =>
  fireEvent.scroll(screen.getByTestId('CalendarList'), {
    nativeEvent: { contentOffset: { x: 0, y: months * monthHeight } },
  })

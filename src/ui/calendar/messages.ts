/*
 * Holds the texts of the calendar as descriptors, each an id with an English default, which the
 * components pass to `localize`. The lists are read by position, so their order is part of their
 * meaning and must match the way months and weekdays are counted in the calendar.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks the shape but keeps the exact keys, so a misspelt message fails to compile.
 */
export const messages = {
  today: { id: 'app.CalendarList.today', defaultMessage: 'Today' },
} satisfies Record<string, MessageDescriptor>

/**
 * Needs one entry for each remainder of `month % 12`, because the lookup asserts with `!` that
 * there is a name.
 */
export const monthNames: MessageDescriptor[] = [
  { id: 'MonthModel.january', defaultMessage: 'January' },
  { id: 'MonthModel.february', defaultMessage: 'February' },
  { id: 'MonthModel.march', defaultMessage: 'March' },
  { id: 'MonthModel.april', defaultMessage: 'April' },
  { id: 'MonthModel.may', defaultMessage: 'May' },
  { id: 'MonthModel.june', defaultMessage: 'June' },
  { id: 'MonthModel.july', defaultMessage: 'July' },
  { id: 'MonthModel.august', defaultMessage: 'August' },
  { id: 'MonthModel.september', defaultMessage: 'September' },
  { id: 'MonthModel.october', defaultMessage: 'October' },
  { id: 'MonthModel.november', defaultMessage: 'November' },
  { id: 'MonthModel.december', defaultMessage: 'December' },
]

/** From Monday on, whose ids lack the "n" in all catalogs. */
export const weekdayNames: MessageDescriptor[] = [
  { id: 'app.CalendarList.moday', defaultMessage: 'Monday' },
  { id: 'app.CalendarList.tuesday', defaultMessage: 'Tuesday' },
  { id: 'app.CalendarList.wednesday', defaultMessage: 'Wednesday' },
  { id: 'app.CalendarList.thursday', defaultMessage: 'Thursday' },
  { id: 'app.CalendarList.friday', defaultMessage: 'Friday' },
  { id: 'app.CalendarList.saturday', defaultMessage: 'Saturday' },
  { id: 'app.CalendarList.sunday', defaultMessage: 'Sunday' },
]

/**
 * Stands above the columns in this order, so Monday must come first. The ids also serve as React
 * keys and must differ from one another.
 */
export const shortWeekdayNames: MessageDescriptor[] = [
  { id: 'app.CalendarList.modayShort', defaultMessage: 'Mon' },
  { id: 'app.CalendarList.tuesdayShort', defaultMessage: 'Tue' },
  { id: 'app.CalendarList.wednesdayShort', defaultMessage: 'Wed' },
  { id: 'app.CalendarList.thursdayShort', defaultMessage: 'Thu' },
  { id: 'app.CalendarList.fridayShort', defaultMessage: 'Fri' },
  { id: 'app.CalendarList.saturdayShort', defaultMessage: 'Sat' },
  { id: 'app.CalendarList.sundayShort', defaultMessage: 'Sun' },
]

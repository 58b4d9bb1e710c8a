/*
 * Holds the texts of the date picker, each with an id for translation and an English default.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * `checkIn` and `checkOut` have to be named like the ends of a stay, because the labels look their
 * texts up with `messages[end]`. `satisfies` checks each entry but keeps the exact keys, so a
 * misspelt key fails to compile.
 */
export const messages = {
  checkIn: { id: 'NewDatePickerLocale.startDate', defaultMessage: 'Check-in' },
  checkOut: { id: 'NewDatePickerLocale.endDate', defaultMessage: 'Check-out' },
  save: { id: 'app.DateRangePicker.save', defaultMessage: 'Save' },
  availableDatesInfo: {
    id: 'DateRangePicker.availableDatesInfo',
    defaultMessage: 'These dates may be available for you',
  },
  freeDaysFailed: {
    id: 'app.DateRangePicker.freeDaysFailed',
    defaultMessage: 'We could not load the free days.',
  },
  ok: { id: 'app.DateRangePicker.ok', defaultMessage: 'OK' },
  warningTooManyDays: {
    id: 'SearchPanel.warningTooManyDays',
    defaultMessage:
      'Unfortunately you can not book more than 30 nights. Please correct your entry and try again.',
  },
  warningLongerStayRequired: {
    id: 'SearchPanel.warningLongerStayRequired',
    defaultMessage:
      'Unfortunately you cannot book less than 2 nights. Please change your dates and try again.',
  },
  checkInPassed: {
    id: 'app.CheckInPassed.text',
    defaultMessage: 'The check-in date has passed.',
  },
} satisfies Record<string, MessageDescriptor>

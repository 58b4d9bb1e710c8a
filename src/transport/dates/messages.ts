import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  departureDate: { id: 'AurelisFlightInquiryForm.departureDate', defaultMessage: 'Departure Date' },
  returnDate: { id: 'AurelisFlightInquiryForm.returnDate', defaultMessage: 'Return Date' },
  date: { id: 'app.AurelisFlightInquiry.date', defaultMessage: 'Date' },
  save: { id: 'app.DateRangePicker.save', defaultMessage: 'Save' },
} satisfies Record<string, MessageDescriptor>

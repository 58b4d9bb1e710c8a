/**
 * Holds the texts of the trip form, each an id with an English default. `LegBox` looks up
 * `catering` and `flightAttendant` with the same names that it uses for the leg's flags, so
 * renaming either key here breaks that lookup. `person` picks its form by `count`: 1 gives "1
 * Person", while 0 and 3 give "0 People" and "3 People". `flightNumber` needs a `number`, which
 * `LegBox` uses to label the group for screen readers.
 */
export const messages = {
  roundTrip: { id: 'AurelisFlightInquiryForm.roundTrip', defaultMessage: 'Round trip' },
  multiCity: { id: 'AurelisFlightInquiryForm.multiCity', defaultMessage: 'Multi-city' },
  grazOrStopover: {
    id: 'AurelisFlightInquiryForm.grazOrStopover',
    defaultMessage: 'To Graz (GRZ) or Stopover',
  },
  destination: { id: 'AurelisFlightInquiryForm.destination', defaultMessage: 'Destination' },
  precedingFlightDestination: {
    id: 'app.AurelisFlightInquiry.precedingFlightDestination',
    defaultMessage: "Preceding flight's destination",
  },
  person: {
    id: 'AurelisFlightInquiryForm.person',
    defaultMessage: '{count, plural, one {# Person} other {# People}}',
  },
  departureDate: { id: 'AurelisFlightInquiryForm.departureDate', defaultMessage: 'Departure Date' },
  returnDate: { id: 'AurelisFlightInquiryForm.returnDate', defaultMessage: 'Return Date' },
  date: { id: 'app.AurelisFlightInquiry.date', defaultMessage: 'Date' },
  catering: { id: 'AurelisFlightInquiryForm.catering', defaultMessage: 'Catering' },
  flightAttendant: {
    id: 'AurelisFlightInquiryForm.flightAttendent',
    defaultMessage: 'Flight Attendant',
  },
  addFlight: { id: 'AurelisFlightInquiryForm.addFlight', defaultMessage: 'Add flight' },
  calculate: { id: 'AurelisFlightInquiryForm.calculate', defaultMessage: 'Calculate' },
  selectPassengers: {
    id: 'app.AurelisFlightInquiry.selectPassengers',
    defaultMessage: 'Select Passengers',
  },
  removeFlight: { id: 'app.AurelisFlightInquiry.removeFlight', defaultMessage: 'Remove flight' },
  flightNumber: { id: 'app.AurelisFlightInquiry.flightNumber', defaultMessage: 'Flight {number}' },
}

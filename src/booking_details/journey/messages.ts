export const messages = {
  departureFlights: {
    id: 'UserBookingsDetailsPage.departureFlights',
    defaultMessage: 'Departure Flights',
  },
  returnFlights: { id: 'UserBookingsDetailsPage.returnFlights', defaultMessage: 'Return Flights' },
  departureTransport: {
    id: 'UserBookingsDetailsPage.departureTransport',
    defaultMessage: 'Departure Transport',
  },
  returnTransport: {
    id: 'UserBookingsDetailsPage.returnTransport',
    defaultMessage: 'Return Transport',
  },
  durationHours: { id: 'BookingFlightsSection.durationHours', defaultMessage: '{value}h' },
  durationMinutes: { id: 'BookingFlightsSection.durationMinutes', defaultMessage: '{value}m' },
  baggageAllowance: {
    id: 'BookingFlightsSection.baggageAllowance',
    defaultMessage: 'Baggage allowance',
  },
  baggageAllowanceNoInfo: {
    id: 'BookingFlightsSection.baggageAllowanceNoInfo',
    defaultMessage: 'Info not available',
  },
  baggageAllowancePc: {
    id: 'BookingFlightsSection.baggageAllowancePc',
    defaultMessage: '{quantity} pc / person included',
  },
  baggageAllowanceSb: {
    id: 'BookingFlightsSection.baggageAllowanceSb',
    defaultMessage: 'Standard baggage / person included',
  },
  baggageAllowanceKg: {
    id: 'BookingFlightsSection.baggageAllowanceKg',
    defaultMessage: '{quantity} kg / person included',
  },
  pnr: { id: 'BookingFlightsSection.pnr', defaultMessage: 'Booking Reference' },
  cabinClass: { id: 'BookingFlightsSection.cabinClass', defaultMessage: 'Cabin Class' },
  changePlanesText: {
    id: 'BookingFlightsSection.changePlanesText',
    defaultMessage: 'Change planes in {airport}',
  },
  passenger: { id: 'BookingPassengersSection.passenger', defaultMessage: 'Passenger {index}' },
  title: { id: 'BookingPassengersSection.title', defaultMessage: 'Title' },
  mr: { id: 'BookingPassengersSection.mr', defaultMessage: 'Mr.' },
  mrs: { id: 'BookingPassengersSection.mrs', defaultMessage: 'Mrs.' },
  ms: { id: 'BookingPassengersSection.ms', defaultMessage: 'Ms.' },
  firstName: { id: 'BookingPassengersSection.firstName', defaultMessage: 'First Name' },
  lastName: { id: 'BookingPassengersSection.lastName', defaultMessage: 'Last Name' },
  email: { id: 'BookingPassengersSection.email', defaultMessage: 'Email' },
  telephone: { id: 'BookingPassengersSection.telephone', defaultMessage: 'Phone Number' },
}

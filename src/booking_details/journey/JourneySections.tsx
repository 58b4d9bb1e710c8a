import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { getPlaceholderImageType } from '#/display/booking/transport'
import { useLocalize } from '#/i18n/localization'
import { BookingFlightsSection } from './BookingFlightsSection'
import { BookingPassengersSection } from './BookingPassengersSection'
import { messages } from './messages'

/** A section for each leg, and one for the travellers. */
export function JourneySections({ journey }: { journey: NonNullable<Booking['qwFlight']> }) {
  const localize = useLocalize()
  const roundTripTitles =
    getPlaceholderImageType(journey.legs) === 'Plane'
      ? [messages.departureFlights, messages.returnFlights]
      : [messages.departureTransport, messages.returnTransport]
  const titles = journey.isRoundTrip ? roundTripTitles.map((title) => localize(title)) : []
  return (
    <>
      {journey.legs.map((leg, index) => (
        <BookingFlightsSection key={index} leg={leg} title={titles[index]} />
      ))}
      <BookingPassengersSection passengers={journey.passengers} />
    </>
  )
}

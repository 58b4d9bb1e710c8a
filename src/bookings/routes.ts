import { type ScrollToTopParameters } from '#/navigation/headerParameters'

declare module '#/navigation/routes' {
  interface Routes {
    Bookings: ScrollToTopParameters
    BookingConfirmation: {
      bookingNumber?: string
      isZantorUnknownError?: boolean
      isTimeoutError?: boolean
      isFlightImportError?: boolean
    }
  }
}

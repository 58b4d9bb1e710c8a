import { type ScrollToTopParameters } from '#/navigation/headerParameters'

declare module '#/navigation/routes' {
  interface Routes {
    Bookings: ScrollToTopParameters
    BookingConfirmation: {
      bookingNumber?: string
      isZantorUnknownError?: boolean
      isTimeoutError?: boolean
      isFlightImportError?: boolean
      /** Called when the outcome of the booking stands in front. Until then it may still be loading. */
      onTold?: () => void
      onClose?: () => void
    }
  }
}

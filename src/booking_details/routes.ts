declare module '#/navigation/routes' {
  interface Routes {
    BookingDetails: { bookingNumber: string; isAfterCancellation?: boolean }
    BookingCancellation: { bookingNumber: string }
    BookingCancellationConfirmation: undefined
    FlightCancellation: { bookingNumber: string; onMessageSent?: () => void }
    InvoiceRequest: {
      bookingNumber: string
      setInvoiceRequested?: (isInvoiceRequested: boolean) => void
    }
  }
}

export {}

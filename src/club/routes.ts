declare module '#/navigation/routes' {
  interface Routes {
    Aurelis: undefined
    AurelisAccommodations: undefined
    AurelisBookingConfirmation: { email?: string; bookingNumber?: string; propertyName?: string }
    AurelisInquiryConfirmation: { email?: string; bookingNumber?: string }
    AurelisFlightInquiry: undefined
    AurelisFlightInquiryForm: { flights: unknown[]; planeType: unknown }
    AurelisFlightInquiryConfirmation: undefined
    AurelisFlightDestination: {
      returnAirport?: unknown
      airports?: unknown[]
      setAirport?: (airport: unknown) => void
      tripType?: 'roundTrip' | 'multiCity'
    }
    AurelisOptionPicker: {
      items?: { value: string; label: string }[]
      setValue?: (value: string) => void
    }
  }
}

export {}

import {
  type CleanButtonParameters,
  type HeaderRightParameters,
} from '#/navigation/headerParameters'

/** Days are "YYYY-MM-DD". Both bounds can be chosen. */
interface TransportDatePickerParameters {
  isSingleDateSelection?: boolean
  dateFrom?: string
  dateTo?: string
  minDate?: string
  maxDate?: string
  useDarkTheme?: boolean
  updateDates?: (departure: string, returning?: string) => void
}

declare module '#/navigation/routes' {
  interface Routes {
    TransportSearch: CleanButtonParameters & { performSearch?: boolean }
    DestinationSuggestionsGlobal: CleanButtonParameters & {
      location?: unknown
      setLocation?: (place: unknown) => void
    }
    TravellersSelector: { travellers?: unknown; setTravellers?: (travellers: unknown) => void }
    DatePicker: {
      minDate?: string
      /** The first day that cannot be chosen any more. */
      maxDate?: string
      disableWeekend?: boolean
      pastScrollRange?: number
      futureScrollRange?: number
      selectedDate?: string
      setDate?: (date: string) => void
    }
    TransportDatePicker: TransportDatePickerParameters
    AurelisFlightDatePicker: TransportDatePickerParameters
    TransportWebView: HeaderRightParameters & { searchFilters: unknown }
    TransportVoucherWebView: { bookingNumber: string }
  }
}

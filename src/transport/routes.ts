/*
 * Adds the parameters of the transport screens to the app-wide Routes interface, so that navigate
 * and useRouteParams can check them by route name. Selector screens take the present value
 * together with a setter, through which they hand the choice back.
 */
import {
  type CleanButtonParameters,
  type HeaderRightParameters,
} from '#/navigation/headerParameters'
import {
  type FlightDestination,
  type TransportSearchFilters,
  type TransportTravellers,
} from './transportSearch'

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
    /**
     * The search screen itself sets performSearch back to false once it has acted on it.
     */
    TransportSearch: CleanButtonParameters & { performSearch?: boolean }
    DestinationSuggestionsGlobal: CleanButtonParameters & {
      location?: FlightDestination
      setLocation?: (place: FlightDestination) => void
    }
    TravellersSelector: {
      travellers?: TransportTravellers
      setTravellers?: (travellers: TransportTravellers) => void
    }
    /**
     * Mind the differing upper bounds: maxDate is excluded here but can be chosen in
     * TransportDatePickerParameters. To allow the 10th as the last day, pass the 11th here and the
     * 10th there.
     */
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
    TransportWebView: HeaderRightParameters & { searchFilters: TransportSearchFilters }
    TransportVoucherWebView: { bookingNumber: string }
  }
}

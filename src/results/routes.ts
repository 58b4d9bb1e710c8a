import { type DealParameters, type DiscountDealsType } from '#/display/property/deals'

declare module '#/navigation/routes' {
  interface Routes {
    SearchListView: DealParameters & {
      /** Where leaving the results of a deal leads: back to the hotel search, else to the deals. */
      referer?: 'hotelSearch'
    }
    SearchFilters: {
      properties?: unknown[]
      filteredProperties?: unknown[]
      setFilteredProperties?: (properties?: unknown[]) => void
      dealType?: DiscountDealsType
    }
  }
}

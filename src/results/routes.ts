declare module '../navigation/routes' {
  interface Routes {
    SearchListView: {
      dealId?: number
      dealType?: string
      /** Where leaving the results of a deal leads: back to the hotel search, else to the deals. */
      referer?: 'hotelSearch'
    }
    SearchFilters: {
      properties?: unknown[]
      filteredProperties?: unknown[]
      setFilteredProperties?: (properties?: unknown[]) => void
      dealType?: string
    }
  }
}

export {}

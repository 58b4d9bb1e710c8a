import { type DealParameters, type DiscountDealsType } from '#/display/property/deals'
import { type PricedProperty } from './filterProperties'

declare module '#/navigation/routes' {
  interface Routes {
    SearchListView: DealParameters & {
      /** Where leaving the results of a deal leads: back to the hotel search, else to the deals. */
      referer?: 'hotelSearch'
    }
    SearchFilters: {
      /** All results of the search, and the nights that their prices are for. */
      properties?: readonly PricedProperty[]
      nightsCount?: number
      dealType?: DiscountDealsType
    }
  }
}

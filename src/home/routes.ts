import { type DealParameters } from '../display/property/deals'
import { type ScrollToTopParameters } from '../navigation/headerParameters'

declare module '../navigation/routes' {
  interface Routes {
    Home: ScrollToTopParameters
    DealsSearch: DealParameters & { banner?: unknown }
  }
}

import { type ScrollToTopParameters } from '../navigation/headerParameters'

declare module '../navigation/routes' {
  interface Routes {
    Home: ScrollToTopParameters
    DealsSearch: { banner?: unknown; dealId?: number; dealType?: string }
  }
}

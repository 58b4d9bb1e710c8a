/*
 * Adds the home page and the deal page to the app's typed routes, with the parameters each
 * accepts.
 */
import { type DealParameters } from '#/display/property/deals'
import { type ScrollToTopParameters } from '#/navigation/headerParameters'
import { type BannerContent } from './banner/bannerContent'

declare module '#/navigation/routes' {
  // Merges with the `Routes` interface of that module instead of replacing it, so these keys join
  // the ones declared elsewhere.
  interface Routes {
    Home: ScrollToTopParameters
    /**
     * `banner` may be missing; the screen then uses empty texts.
     */
    DealsSearch: DealParameters & { banner?: BannerContent }
  }
}

/*
 * Puts a banner on top and below it either the search form of a deal or the two entry buttons. The
 * banner is the one given by the parent or a built-in one; with neither, the lower part is drawn
 * alone.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { DealParameters } from '#/display/property/deals'
import { shuffle } from '#/display/shuffle'
import { useLocalize } from '#/i18n/localization'
import { Banner } from './Banner'
import { type BannerContent, builtInBanners } from './bannerContent'
import { EntryButtons } from './EntryButtons'
import { HotelSearchForm } from './HotelSearchForm'

interface Props extends DealParameters {
  banner?: BannerContent
  /** One of the app's own in place of `banner`. */
  showRandomBanner?: boolean
  showLogo?: boolean
  displaySearchButtonsInsideBanner?: boolean
  minBannerHeight?: number
}

/** A banner and, over its lower edge, the ways into the searches or the search form of a deal. */
export function SearchWithBanner({
  banner: givenBanner,
  showRandomBanner = false,
  showLogo = true,
  dealId,
  dealType,
  displaySearchButtonsInsideBanner = false,
  minBannerHeight,
}: Props) {
  const localize = useLocalize()
  // What is kept is a function that makes the banner, so its texts follow the current language
  // while the choice survives redraws. The outer arrow is needed, as React calls a function passed
  // to useState.
  const [getOwnBanner] = useState(() => shuffle(builtInBanners)[0])
  const banner = showRandomBanner ? getOwnBanner?.(localize) : givenBanner
  // The form needs both halves of a deal, whereas the id alone darkens the banner. Comparing with
  // undefined lets an id of 0 count.
  return (
    <View>
      {banner && (
        <Banner
          banner={banner}
          showLogo={showLogo}
          minBannerHeight={minBannerHeight}
          isDarkened={dealId !== undefined}
        />
      )}
      {dealId !== undefined && dealType !== undefined ? (
        <HotelSearchForm dealId={dealId} dealType={dealType} />
      ) : (
        <EntryButtons isInsideBanner={displaySearchButtonsInsideBanner} />
      )}
    </View>
  )
}

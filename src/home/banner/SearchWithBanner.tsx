import { View } from 'react-native'
import type { DealParameters } from '#/display/property/deals'
import { Banner } from './Banner'
import type { BannerContent } from './bannerContent'
import { EntryButtons } from './EntryButtons'
import { HotelSearchForm } from './HotelSearchForm'

interface Props extends DealParameters {
  banner: BannerContent
  showLogo?: boolean
  displaySearchButtonsInsideBanner?: boolean
  minBannerHeight?: number
}

/** A banner and, over its lower edge, the ways into the searches or the search form of a deal. */
export function SearchWithBanner({
  banner,
  showLogo = true,
  dealId,
  dealType,
  displaySearchButtonsInsideBanner = false,
  minBannerHeight,
}: Props) {
  return (
    <View>
      <Banner
        banner={banner}
        showLogo={showLogo}
        minBannerHeight={minBannerHeight}
        isDarkened={dealId !== undefined}
      />
      {dealId !== undefined && dealType !== undefined ? (
        <HotelSearchForm dealId={dealId} dealType={dealType} />
      ) : (
        <EntryButtons isInsideBanner={displaySearchButtonsInsideBanner} />
      )}
    </View>
  )
}

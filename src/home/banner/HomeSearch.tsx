import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppQuery } from '#/api/useAppQuery'
import { HomePageBannersQuery } from '#/display/HomePageBannersQuery'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { useUser } from '#/session/userSession'
import { Colors } from '#/ui/theme'
import { getCampaignBanner } from './bannerContent'
import { SearchWithBanner } from './SearchWithBanner'
import { useIsTablet } from '#/ui/useIsTablet'

/** The top of the home page: the app's own banner, or the picture of a running campaign. */
export function HomeSearch() {
  const [{ language }] = useUser()
  const { campaignIsActive } = useLocalConfiguration()
  const isTablet = useIsTablet()
  useFreshBanners()

  if (!campaignIsActive) return <SearchWithBanner showRandomBanner />
  return (
    <View style={styles.campaign}>
      <SearchWithBanner
        banner={getCampaignBanner(language, isTablet)}
        showLogo={false}
        displaySearchButtonsInsideBanner
        minBannerHeight={isTablet ? 380 : 450}
      />
    </View>
  )
}

/**
 * The backend's banners are not shown. They are kept up to date in the cache, and so on the device. For
 * a logged-in user they come with the bookings that are kept there (see bookings/refreshCache.ts).
 */
function useFreshBanners() {
  const [user] = useUser()
  const { connectivity, refetch } = useAppQuery(HomePageBannersQuery, {
    fetchPolicy: 'cache-first',
  })
  const isConnected = connectivity !== 'notConnected'
  const askAgain = useEffectEvent(refetch)
  useEffect(() => {
    if (isConnected && user.kind === 'Anonymous') askAgain()
  }, [user, isConnected])
}

const styles = StyleSheet.create({
  campaign: { backgroundColor: Colors.black },
})

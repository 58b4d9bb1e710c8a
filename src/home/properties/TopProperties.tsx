/*
 * Shows the recommended properties of the home page as a slider. The query result passes through
 * `BlockQueryView` to `PropertiesSlider`, along with a handler that opens a pressed property. The
 * surrounding box reserves the height of the cards from the start and, during a campaign, adds a
 * gradient.
 */
import { StyleSheet, View } from 'react-native'
import { PropertiesSlider } from '#/display/property/PropertiesSlider'
import { PropertySliderLoading } from '#/display/property/PropertySliderLoading'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { gradient } from '#/ui/gradient'
import { Colors } from '#/ui/theme'
import { BlockQueryView } from '../BlockQueryView'
import { useHomeScreenPropertiesQuery } from './HomeScreenPropertiesQuery'
import { useNavigateToHotelDetails } from './useNavigateToHotelDetails'

export function TopProperties() {
  const { campaignIsActive } = useLocalConfiguration()
  const result = useHomeScreenPropertiesQuery()
  // The argument is the name under which clicks in this block are reported to analytics.
  const navigateToHotelDetails = useNavigateToHotelDetails('your_voyaro')
  // Later styles win, so `campaign` has to follow `box`: its minimum height of 372 then replaces
  // 346.
  return (
    <View style={[styles.box, campaignIsActive && styles.campaign]}>
      <BlockQueryView
        result={result}
        loading={<PropertySliderLoading isLoading />}
        noticeStyle={styles.notice}
      >
        {({ homePageTopRecommendedProperties }) => (
          <PropertiesSlider
            properties={homePageTopRecommendedProperties}
            navigateToHotelDetails={navigateToHotelDetails}
          />
        )}
      </BlockQueryView>
    </View>
  )
}

const styles = StyleSheet.create({
  // As high as the cards, so that nothing below moves when they arrive.
  box: { minHeight: 346 },
  notice: { flexGrow: 1 },
  campaign: {
    // Its cards have a line more, for the price before the discount.
    minHeight: 372,
    ...gradient(Colors.black, Colors.white),
  },
})

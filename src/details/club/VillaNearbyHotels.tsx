import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { PropertiesSlider } from '#/display/property/PropertiesSlider'
import { PropertySliderLoading } from '#/display/property/PropertySliderLoading'
import { getOneNightStay } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { BlockTitle } from '../BlockTitle'
import { messages } from './messages'
import { useVillaNearbyPropertiesQuery } from './VillaNearbyPropertiesQuery'

/** Hotels for the nights before and after a stay in a villa. */
export function VillaNearbyHotels({ propertyId }: { propertyId: string }) {
  const localize = useLocalize()
  const { push } = useNavigate()
  const result = useVillaNearbyPropertiesQuery(propertyId)

  return (
    <View>
      <BlockTitle text={localize(messages.nearbyVillaTitle)} isAurelis />
      <View style={styles.subtitle}>
        <CustomText text={localize(messages.nearbyVillaSubtitle)} size="small" />
      </View>
      <View style={styles.cards}>
        <QueryView result={result} loading={<PropertySliderLoading isLoading />}>
          {({ genericProperty }) =>
            genericProperty && (
              <PropertiesSlider
                properties={genericProperty.nearbyRecommendedProperties}
                navigateToHotelDetails={({ id, propertyType }) =>
                  push('HotelDetails', {
                    propertyId: id,
                    propertyType,
                    customDates: getOneNightStay(14),
                  })
                }
              />
            )
          }
        </QueryView>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  subtitle: { marginHorizontal: Sizes.gutter, marginVertical: Sizes.gutter / 2 },
  // As high as the cards, so that nothing below moves when they arrive.
  cards: { minHeight: 346 },
})

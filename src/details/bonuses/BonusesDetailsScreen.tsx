import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ImagesSwiper } from '#/display/pictures/ImagesSwiper'
import { amenitiesIconDecoder } from '#/display/property/amenitiesIconDecoder'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { ImagePlaceholder } from '#/ui/pictures/ImagePlaceholder'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useIsTablet } from '#/ui/useIsTablet'
import { type DescribedBonus } from '../routes'
import { bonusIcons } from './bonusIcons'
import { messages } from './messages'

export default function BonusesDetailsScreen() {
  const localize = useLocalize()
  const { bonuses = [], isAurelis = false } = useRouteParams<'BonusesDetails'>()
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentTransparent')

  // Title and photos stay in place, unless that leaves the texts no room: on a phone on its side.
  const isLow = useWindowDimensions().height < 480
  const head = (
    <View style={Elements.wideColumn}>
      <View style={styles.title}>
        <CustomText
          role="heading"
          aria-level={1}
          text={localize(messages.quendalInfos)}
          fontType="semiBold"
          size="header"
        />
      </View>
      <BonusesSwiper bonuses={bonuses} />
    </View>
  )

  return (
    <View style={styles.page}>
      {!isLow && head}
      <ScrollView
        tabIndex={Platform.OS === 'web' ? 0 : undefined}
        contentContainerStyle={{ paddingBottom: bottom + gutter * 1.5 }}
      >
        {isLow && head}
        <View style={styles.list}>
          {bonuses.map((bonus, index) => (
            <BonusSection
              key={index}
              bonus={bonus}
              color={isAurelis ? Colors.black : Colors.darkGreen}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  )
}

function BonusesSwiper({ bonuses }: { bonuses: DescribedBonus[] }) {
  const height = Math.min(useIsTablet() ? 560 : 280, useWindowDimensions().height * 0.45)
  const images = bonuses.flatMap(({ photos }) => photos[0] || [])
  const placeholder = <ImagePlaceholder width="100%" height={height} />
  if (images.length === 0) return placeholder
  return <ImagesSwiper images={images} height={height} placeholder={placeholder} />
}

function BonusSection({ bonus, color }: { bonus: DescribedBonus; color: string }) {
  const { title, iconName, teaserDescription, description } = bonus
  const icon = bonusIcons.get(amenitiesIconDecoder(iconName) ?? '')
  return (
    <View style={styles.section}>
      <CustomText role="heading" aria-level={2} text={title} fontType="semiBold" color={color} />
      <View style={styles.row}>
        {icon !== undefined && <CustomImage source={icon} tintColor={color} style={styles.icon} />}
        <View style={styles.texts}>
          {teaserDescription !== '' && (
            <CustomText text={teaserDescription} fontType="semiBold" size="small" />
          )}
          {description !== '' && <CustomText text={description} size="small" />}
        </View>
      </View>
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  title: { marginHorizontal: gutter, marginBottom: gutter },
  list: {
    ...Elements.wideColumn,
    gap: gutter * 1.5,
    paddingTop: gutter * 1.5,
    paddingHorizontal: gutter,
  },
  section: { gap: gutter / 2 },
  row: { flexDirection: 'row', gap: gutter * 0.75 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
})

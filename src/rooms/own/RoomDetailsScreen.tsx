import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ImagesSwiper } from '#/display/pictures/ImagesSwiper'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { ImagePlaceholder } from '#/ui/pictures/ImagePlaceholder'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useIsTablet } from '#/ui/useIsTablet'
import { messages } from '../messages'
import type { PropertyRoom } from '../pricedRoomsFields'

/** One room of the own inventory. The photos scroll too: a phone on its side has room for no more. */
export default function RoomDetailsScreen() {
  const { room } = useRouteParams<'RoomDetails'>()
  const localize = useLocalize()
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentTransparent')
  if (!room) return null

  return (
    <ScrollView contentContainerStyle={[Elements.wideColumn, { paddingBottom: bottom }]}>
      <View style={styles.title}>
        <CustomText
          text={localize(messages.roomDetails)}
          fontType="semiBold"
          size="header"
          role="heading"
          aria-level={1}
        />
      </View>
      <RoomSwiper room={room} />
      <View style={styles.texts}>
        <CustomText text={room.name} fontType="semiBold" role="heading" aria-level={2} />
        {!!room.occupancyMax && (
          <View style={styles.occupancy}>
            <CustomImage source={require('../../../assets/images/bed.webp')} style={styles.bed} />
            <CustomText
              text={localize(messages.roomMaxOccupancy, { count: room.occupancyMax })}
              size="small"
            />
          </View>
        )}
        {!!room.description && (
          <View style={styles.description}>
            <CustomText
              text={localize(messages.roomDescription)}
              fontType="semiBold"
              role="heading"
              aria-level={2}
            />
            <HtmlContent html={room.description} applyHorizontalPadding={false} />
          </View>
        )}
      </View>
    </ScrollView>
  )
}

function RoomSwiper({ room: { photos, name } }: { room: PropertyRoom }) {
  const height = useIsTablet() ? 560 : 280
  const images = photos.flatMap((photo) => photo?.url ?? [])
  if (!images.length) return <ImagePlaceholder imageType="Room" width="100%" height={height} />
  return <ImagesSwiper images={images} height={height} alt={name} />
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: Sizes.gutter, paddingBottom: Sizes.gutter },
  texts: { gap: Sizes.gutter / 2, padding: Sizes.gutter },
  occupancy: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2 },
  bed: { width: 20, height: 20 },
  description: {
    marginTop: Sizes.gutter / 2,
    paddingTop: Sizes.gutter,
    borderTopWidth: 1,
    borderTopColor: Colors.lightGrey,
  },
})

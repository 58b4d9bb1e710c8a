import { Pressable, StyleSheet } from 'react-native'
import { useNavigate } from '#/navigation/useNavigate'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Sizes } from '#/ui/theme'
import { type GenericProperty } from '../GenericPropertyQuery'

export function HotelDetailsHeaderAurelisPhotos({
  property,
}: {
  property: Pick<GenericProperty, 'name' | 'images'>
}) {
  const { navigate } = useNavigate()
  const images = property.images.items.map(({ src }) => src)
  return (
    <HorizontalList
      data={images}
      initialNumToRender={4}
      windowSize={5}
      renderItem={({ item, index }) => (
        <Pressable
          role="button"
          aria-label={`${property.name} ${index + 1} / ${images.length}`}
          onPress={() => navigate('ImagesSwiper', { images })}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <CustomImage source={item} resizeMode="cover" style={styles.photo} />
        </Pressable>
      )}
      contentContainerStyle={styles.strip}
    />
  )
}

const styles = StyleSheet.create({
  strip: { paddingVertical: Sizes.gutter * 1.5 },
  photo: { width: 300, height: 200 },
  pressed: { opacity: 0.8 },
})

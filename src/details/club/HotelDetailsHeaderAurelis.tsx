import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { type GenericProperty } from '../GenericPropertyQuery'
import { ClubLogos } from './ClubLogos'
import { messages } from './messages'

interface Props {
  property: Pick<GenericProperty, 'name' | 'voyaroPropertyType' | 'images'>
  scrollToHeader: () => void
}

/** The cover of a property of the club: its first photo over the whole screen. */
export function HotelDetailsHeaderAurelis({ property, scrollToHeader }: Props) {
  const localize = useLocalize()
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const [photo] = property.images.items

  return (
    <View
      style={[
        styles.cover,
        { height, paddingTop: top + 48 + gutter, paddingBottom: bottom + gutter * 2 },
      ]}
    >
      {photo && (
        <CustomImage
          source={photo.src}
          resizeMode="cover"
          showLoadingIndicator={false}
          showPlaceholder={false}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.shade} />
      <ClubLogos />
      <View>
        <CustomText text={property.name} color={Colors.white} fontType="lora" size="title" />
        <Pressable
          role="button"
          onPress={scrollToHeader}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <CustomText
            text={localize(links[property.voyaroPropertyType ?? 'ACCOMMONDATION'])}
            color={Colors.white}
            size="small"
            textDecorationLine="underline"
          />
        </Pressable>
      </View>
    </View>
  )
}

const links = {
  ACCOMMONDATION: messages.scrollDown,
  AURELIS_JET: messages.scrollDownJet,
  AURELIS_VILLA: messages.scrollDownVilla,
  AURELIS_YACHT: messages.scrollDownYacht,
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  // Dark from the start: the white texts can be read before the photo has come, and without one.
  cover: {
    justifyContent: 'space-between',
    paddingHorizontal: gutter,
    backgroundColor: Colors.darkerGrey,
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black, opacity: 0.3 },
  link: { alignSelf: 'flex-start', paddingVertical: gutter },
  pressed: { opacity: 0.8 },
})

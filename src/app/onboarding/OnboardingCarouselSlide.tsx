import { type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'

interface Props {
  title: string
  subtitle: string
  picture: ImageRequireSource
  /** The room that the text leaves free at the bottom. */
  contentBottomOffset: number
}

export function OnboardingCarouselSlide({ title, subtitle, picture, contentBottomOffset }: Props) {
  const { height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  // On a short screen the scene moves up, clear of the text.
  const lift = Math.max(0, 700 - height)
  return (
    <View style={[styles.slide, { paddingBottom: insets.bottom + contentBottomOffset }]}>
      <CustomImage source={picture} resizeMode="cover" style={[styles.picture, { top: -lift }]} />
      <View style={styles.text}>
        <CustomText
          text={title}
          role="heading"
          aria-level={1}
          color={Colors.white}
          fontType="semiBold"
          size="header"
          align="center"
          maxFontSizeMultiplier={largestFontScale}
        />
        <CustomText
          text={subtitle}
          color={Colors.white}
          size="small"
          align="center"
          maxFontSizeMultiplier={largestFontScale}
        />
      </View>
    </View>
  )
}

/** Beyond it, the text would not fit on a small phone. */
const largestFontScale = 1.5

const styles = StyleSheet.create({
  slide: {
    flex: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: Sizes.gutter,
  },
  text: { maxWidth: Sizes.fullWidthButtonMaxWidth, gap: Sizes.gutter / 2 },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})

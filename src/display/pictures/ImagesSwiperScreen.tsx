/*
 * Lays the pictures named in the route's parameters below each other in a scrolling list, inside a
 * screen frame with a header. One scroll position joins the two: the list writes it through
 * `scrollProps`, and the frame gets it as `scrollPosY`.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { useStatusBar } from '#/ui/statusBar'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'

/** All pictures below each other, each as wide as the screen. */
export default function ImagesSwiperScreen() {
  const localize = useLocalize()
  // A route without `images` gives an empty list; the default stands in for undefined alone, not
  // for null.
  const { images = [] } = useRouteParams<'ImagesSwiper'>()
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentTransparent')

  return (
    <HeaderScreenContainer scrollPosY={scrollPosY}>
      <Animated.FlatList
        {...scrollProps}
        data={images}
        keyExtractor={(_image, index) => `image${index}`}
        renderItem={({ item, index }) => (
          <View style={styles.picture}>
            <CustomImage
              source={item}
              useScreenWidth
              showPlaceholder={false}
              showLoadingIndicator={false}
              alt={`${localize(messages.picture)} ${index + 1} / ${images.length}`}
            />
          </View>
        )}
        removeClippedSubviews
        contentContainerStyle={styles.list}
      />
    </HeaderScreenContainer>
  )
}

/**
 * Half a gutter above and below each picture makes a whole one between two, and the list's padding
 * does the same after the last.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Sizes.gutter / 2 },
  picture: { marginVertical: Sizes.gutter / 2 },
})

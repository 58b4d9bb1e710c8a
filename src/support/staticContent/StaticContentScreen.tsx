import { type PropsWithChildren } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QueryView } from '#/api/QueryView'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { NavigationHeader } from '#/ui/frames/NavigationHeader'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { normaliseHtml } from './normaliseHtml'
import { useStaticContentQuery } from './StaticContentQuery'

export default function StaticContentScreen() {
  const { contentName = '', useAnimatedHeader: opensWithPicture } =
    useRouteParams<'StaticContent'>()
  const result = useStaticContentQuery(contentName)
  const html = result.state === 'data' ? (result.data.staticPage?.html ?? '') : ''
  const content = (
    <QueryView result={result}>
      {() => (
        <View testID="StaticContentScreen.content">
          <HtmlContent html={normaliseHtml(html)} />
        </View>
      )}
    </QueryView>
  )
  // Until the picture is there, a white arrow would stand on a white page.
  return opensWithPicture && html ? (
    <PicturePage>{content}</PicturePage>
  ) : (
    <PlainPage>{content}</PlainPage>
  )
}

function PlainPage({ children }: PropsWithChildren) {
  const { scrollPosY, scrollProps } = useScrollPosY()
  const { bottom } = useSafeAreaInsets()
  useStatusBar('DarkContentTransparent')
  return (
    <HeaderScreenContainer scrollPosY={scrollPosY}>
      <Animated.ScrollView
        {...scrollProps}
        tabIndex={0}
        contentContainerStyle={[styles.plain, { paddingBottom: bottom + Sizes.gutter }]}
      >
        {children}
      </Animated.ScrollView>
    </HeaderScreenContainer>
  )
}

/** A bar fades in behind the arrow when the picture has scrolled away. */
function PicturePage({ children }: PropsWithChildren) {
  const { goBack } = useNavigate()
  const { scrollPosY, scrollProps } = useScrollPosY()
  const { top, bottom } = useSafeAreaInsets()
  useStatusBar('LightContentTransparent')
  const fade = (outputRange: number[]) =>
    scrollPosY.interpolate({ inputRange: [220, 240], outputRange, extrapolate: 'clamp' })

  return (
    <View style={styles.page}>
      <NavigationHeader
        onBackPress={goBack}
        position="Absolute"
        arrowColor="white"
        animated
        keepSameArrowColor
        wrapperSecondaryStyle={[styles.shade, { opacity: fade([0, 1]) }]}
      />
      <Animated.ScrollView
        {...scrollProps}
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom + Sizes.gutter }}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View
        style={[styles.statusBar, styles.shade, { height: top, opacity: fade([1, 0]) }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  plain: { ...Elements.column, flexGrow: 1, paddingTop: Sizes.gutter },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  shade: { backgroundColor: Colors.blackSemiTransparent },
})

import { type PropsWithChildren } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QueryView } from '#/api/QueryView'
import { useRouteParams } from '#/navigation/useRouteParams'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { PicturePage } from '../PicturePage'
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
          {html ? (
            <HtmlContent html={normaliseHtml(html)} isFlush={opensWithPicture} isColumn />
          ) : (
            <ErrorMessage onTryAgain={() => void result.refetch()} />
          )}
        </View>
      )}
    </QueryView>
  )
  // Until the picture is there, a white arrow would stand on a white page.
  return opensWithPicture && html ? (
    <PicturePage barFrom={220} shadesStatusBar>
      {content}
    </PicturePage>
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

const styles = StyleSheet.create({
  plain: { ...Elements.column, flexGrow: 1 },
})

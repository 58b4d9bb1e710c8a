import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { QueryView } from '#/api/QueryView'
import { type QueryResult } from '#/api/useAppQuery'
import { isWebAddress, type WebViewProps } from '#/platform/webView/webViewProps'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { SearchResultsLoading } from '#/ui/SearchResultsLoading'
import { useStatusBar } from '#/ui/statusBar'
import { Colors } from '#/ui/theme'
import { WebPage } from '#/ui/WebPage'
import { getTransportWebViewJs } from './getTransportWebViewJs'
import { type Cover } from './judgeEngineAddress'

export interface EnginePageProps extends Pick<
  WebViewProps,
  'title' | 'opensApps' | 'onNavigate' | 'onLoadEnd' | 'onLoadFailure' | 'onSending'
> {
  cover?: Cover
  /** The backend has answered, but with no address. */
  onRefusal: () => void
}

interface Props<Data> extends EnginePageProps {
  query: QueryResult<Data>
  readAddress: (data: Data) => { success: boolean; url?: string | null }
}

/** A page of the booking engine, whose address the backend is asked for first. */
export function EnginePage<Data>({ query, readAddress, cover, onRefusal, ...page }: Props<Data>) {
  useStatusBar('DarkContentWhite')
  const reply = query.state === 'data' ? readAddress(query.data) : undefined
  const address = reply?.success && reply.url && isWebAddress(reply.url) ? reply.url : undefined

  const isRefused = !!reply && !address
  const refuse = useEffectEvent(onRefusal)
  useEffect(() => {
    if (isRefused) refuse()
  }, [isRefused])

  // Why there is no page must not stay hidden.
  const hasProblem = !reply && (query.state === 'error' || query.connectivity === 'notConnected')
  const shownCover = hasProblem ? undefined : cover

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <View aria-hidden={!!shownCover} style={styles.page}>
        <QueryView result={query}>
          {() =>
            address && (
              <WebPage
                {...page}
                address={address}
                isPrivate
                script={getTransportWebViewJs()}
                showsScrollIndicator={false}
              />
            )
          }
        </QueryView>
      </View>
      {shownCover && (
        <View testID={`EnginePage.${shownCover}`} style={styles.cover}>
          {covers[shownCover]}
        </View>
      )}
    </SafeAreaView>
  )
}

const covers: Record<Cover, ReactNode> = {
  placeholder: <SearchResultsLoading />,
  spinner: <LoadingIndicator />,
}

const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1, borderTopColor: Colors.lightGrey },
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
})

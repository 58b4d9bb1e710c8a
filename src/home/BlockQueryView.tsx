import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { QueryView } from '#/api/QueryView'
import type { QueryResult } from '#/api/useAppQuery'
import { useIsBehindGate } from '#/navigation/behindGate'
import { Colors, Sizes } from '#/ui/theme'

interface Props<Data> {
  result: QueryResult<Data>
  children: (data: Data) => ReactNode
  /** With null the block takes no room until it is answered, also without a connection. */
  loading: ReactNode
  /** The size and place of the panel on which a failure or the missing connection is told. */
  noticeStyle?: StyleProp<ViewStyle>
}

/** Draws the query of a block. What has to be said in its place stands on a panel, like a card. */
export function BlockQueryView<Data>({ result, children, loading, noticeStyle }: Props<Data>) {
  useRetryOnReturn(result)
  const isMissingOffline = result.state !== 'data' && result.connectivity === 'notConnected'
  if (isMissingOffline && loading === null) return null

  const view = (
    <QueryView result={result} loading={loading}>
      {children}
    </QueryView>
  )
  const isNotice = isMissingOffline || result.state === 'error'
  return isNotice ? <View style={[styles.notice, noticeStyle]}>{view}</View> : view
}

/**
 * The home page stays open as long as the app: without this a failure would stay as long. One from
 * behind the start-up gate is not even shown at first.
 */
function useRetryOnReturn({ state, refetch }: QueryResult<unknown>) {
  const navigation = useNavigation()
  const isBehindGate = useIsBehindGate()
  const retry = useEffectEvent(() => {
    if (state === 'error' && !isBehindGate) void refetch()
  })
  useEffect(() => navigation.addListener('focus', () => retry()), [navigation])
  useEffect(() => retry(), [isBehindGate])
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  notice: {
    minHeight: 122,
    marginHorizontal: gutter,
    marginVertical: gutter / 2,
    paddingHorizontal: gutter,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})

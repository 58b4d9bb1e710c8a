import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useKeptTrue } from '#/api/keptTrue'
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

/**
 * Draws the query of a block, and keeps it true: the home stays open as long as the app. What has to be
 * said in its place stands on a panel, like a card.
 */
export function BlockQueryView<Data>({ result, children, loading, noticeStyle }: Props<Data>) {
  useKeptTrue(result)
  useRetryInSight(result)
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

/** One from behind the start-up gate has not even been shown yet. */
function useRetryInSight({ state, refetch }: QueryResult<unknown>) {
  const isBehindGate = useIsBehindGate()
  const retry = useEffectEvent(() => {
    if (state === 'error' && !isBehindGate) void refetch()
  })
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

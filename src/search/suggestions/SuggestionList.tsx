/*
 * Shows the rows that a search found, or the reason for having none: a hint to type, a message
 * that nothing matched, or an error with a retry. The state of the latest answer and the length of
 * the term decide which. Rows stay on view, dimmed, while the next answer loads. It knows nothing
 * of what a row is: `SuggestionKind` turns one into a look, and a press gives the original row
 * back.
 */
import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsConnected } from '#/api/connectivity'
import { ErrorHandler } from '#/api/ErrorHandler'
import { type LatestAnswer } from '#/api/useLatestAnswer'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Elements, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { messages } from './messages'
import { type SuggestionLook, SuggestionRow } from './SuggestionRow'

/** What sets the list of one search apart from that of another. */
export interface SuggestionKind<Row> {
  /** The test ids begin with it. */
  name: string
  /** A shorter text that finds nothing gets the hint to start typing. */
  minLength: number
  startTypingTitle: MessageDescriptor
  startTypingText: MessageDescriptor
  /**
   * Its `key` becomes part of the list key, and the rest is what the row draws.
   */
  lookOf: (row: Row) => SuggestionLook
}

interface RowsProps<Row> {
  kind: SuggestionKind<Row>
  rows: Row[]
  onSuggestionPress: (row: Row) => void
}

interface Props<Row> extends RowsProps<Row> {
  term: string
  /**
   * The data in it is not read here, hence `unknown`; the rows come separately.
   */
  suggestions: LatestAnswer<unknown>
}

/** The rows, or why there are none. */
export function SuggestionList<Row>({
  kind,
  term,
  suggestions: { status, error, askAgain },
  rows,
  onSuggestionPress,
}: Props<Row>) {
  const isConnected = useIsConnected()
  const isLoading = status === 'pending'
  const isEmpty = rows.length === 0
  // With a minimum of 2, "g" is too short and "gr" is not. A short text still shows the rows it
  // finds, but its error stays hidden behind the hint.
  const isTooShort = term.length < kind.minLength
  // Only an answer to the present request may claim this; while one is pending, an empty list
  // means nothing yet.
  const hasNoResults = isEmpty && !isTooShort && status === 'current'
  const localize = useLocalize()
  useAnnouncement(hasNoResults ? localize(messages.noResultsTitle) : undefined)

  // The status view stays in place even when empty, because screen readers notice a change inside
  // such a region more reliably than a new region. Offline, the progress indicator is left out, as
  // nothing can arrive.
  return (
    <View style={styles.area}>
      <View style={[styles.area, isLoading && styles.dimmed]}>
        {isEmpty && isTooShort && (
          <Message title={kind.startTypingTitle} text={kind.startTypingText} />
        )}
        <View role="status">
          {hasNoResults && (
            <Message title={messages.noResultsTitle} text={messages.noResultsText} />
          )}
        </View>
        {error && !isTooShort ? (
          <View style={styles.failure}>
            <ErrorHandler error={error} isConnected={isConnected} onTryAgain={askAgain} />
          </View>
        ) : (
          <Rows kind={kind} rows={rows} onSuggestionPress={onSuggestionPress} />
        )}
      </View>
      {isLoading && isConnected && (
        <View style={styles.indicator}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  )
}

function Rows<Row>({ kind, rows, onSuggestionPress }: RowsProps<Row>) {
  const insets = useSafeAreaInsets()
  const list = useRef<FlatList>(null)
  // New rows start at the top, without a visible scroll. This goes by the identity of the array,
  // so a caller that builds a new one on each render would throw the person back to the top.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [rows])

  return (
    <FlatList<Row>
      ref={list}
      testID={`${kind.name}.scrollView`}
      data={rows}
      // One that comes twice under the same key would stay on view when others follow.
      keyExtractor={(row, index) => `${kind.lookOf(row).key} ${index}`}
      renderItem={({ item, index }) => (
        <SuggestionRow
          item={kind.lookOf(item)}
          onPress={() => onSuggestionPress(item)}
          testID={`${kind.name}.item${index}`}
        />
      )}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.rows, { paddingBottom: insets.bottom + Sizes.gutter / 2 }]}
    />
  )
}

/**
 * Serves both the typing hint and the empty result, so the two look alike.
 */
function Message({ title, text }: { title: MessageDescriptor; text: MessageDescriptor }) {
  const localize = useLocalize()
  return (
    <View style={styles.message}>
      <CustomText text={localize(title)} fontType="semiBold" align="center" />
      <CustomText text={localize(text)} size="small" align="center" />
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  dimmed: { opacity: 0.5 },
  rows: { paddingTop: Sizes.gutter / 2 },
  message: {
    ...Elements.column,
    paddingHorizontal: Sizes.gutter,
    maxWidth: 400,
    gap: Sizes.gutter / 4,
    paddingTop: Sizes.gutter * 3,
  },
  failure: { ...Elements.column, paddingHorizontal: Sizes.gutter, flex: 1, alignItems: 'center' },
  // On a slow connection the row that one wants is often there already.
  indicator: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})

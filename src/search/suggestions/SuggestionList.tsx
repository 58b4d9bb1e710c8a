import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ErrorHandler } from '#/api/ErrorHandler'
import { type SearchLocation } from '#/display/searchLocation'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Elements, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { messages } from './messages'
import { SearchSuggestion } from './SearchSuggestion'
import { type SuggestionsStatus } from './useSuggestions'

interface RowsProps {
  rows: SearchLocation[]
  onSuggestionPress: (row: SearchLocation) => void
}

interface Props extends RowsProps {
  term: string
  status: SuggestionsStatus
  isConnected: boolean
}

/** The rows, or why there are none. */
export function SuggestionList({ term, status, rows, isConnected, onSuggestionPress }: Props) {
  const isLoading = status.state === 'loading'
  const isEmpty = rows.length === 0
  const isTooShort = term.length < 2
  const hasNoResults = isEmpty && !isTooShort && status.state === 'answered'
  const localize = useLocalize()
  useAnnouncement(hasNoResults ? localize(messages.noResultsTitle) : undefined)

  return (
    <View style={styles.area}>
      <View style={[styles.area, isLoading && styles.dimmed]}>
        {isEmpty && isTooShort && (
          <Message title={messages.startTypingTitle} text={messages.startTypingText} />
        )}
        <View role="status" aria-live="polite">
          {hasNoResults && (
            <Message title={messages.noResultsTitle} text={messages.noResultsText} />
          )}
        </View>
        {status.state === 'error' && !isTooShort ? (
          <View style={styles.failure}>
            <ErrorHandler error={status.error} isConnected={isConnected} />
          </View>
        ) : (
          <Rows rows={rows} onSuggestionPress={onSuggestionPress} />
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

function Rows({ rows, onSuggestionPress }: RowsProps) {
  const insets = useSafeAreaInsets()
  const list = useRef<FlatList>(null)
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [rows])

  return (
    <FlatList<SearchLocation>
      ref={list}
      testID="SearchSuggestionsScreen.scrollView"
      data={rows}
      // Each category counts its ids for itself.
      keyExtractor={({ itemType, id }) => `${itemType} ${id}`}
      renderItem={({ item, index }) => (
        <SearchSuggestion
          item={item}
          onSuggestionPress={onSuggestionPress}
          testID={`SearchSuggestionsScreen.item${index}`}
        />
      )}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.rows, { paddingBottom: insets.bottom + Sizes.gutter / 2 }]}
    />
  )
}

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

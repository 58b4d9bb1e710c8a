import { useHeaderHeight } from '@react-navigation/elements'
import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard, KeyboardAvoidingView, StyleSheet, type TextInput, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useIsConnected } from '#/api/connectivity'
import { type SearchLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { useCleanButton } from '#/navigation/useCleanButton'
import { useRouteParams } from '#/navigation/useRouteParams'
import { randomUuid } from '#/platform/randomUuid'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { SuggestionList } from './SuggestionList'
import { useDestinationChoice } from './useDestinationChoice'
import { useSuggestions } from './useSuggestions'

/** The person types a destination and chooses one of the hotels, cities and places that match. */
export default function SearchSuggestionsScreen() {
  const { location, showSearchResultsOnSelect, dealId } = useRouteParams<'SearchSuggestions'>()
  const localize = useLocalize()
  const headerHeight = useHeaderHeight()
  const isConnected = useIsConnected()
  const input = useRef<TextInput>(null)
  const [sessionId] = useState(randomUuid)
  const [term, setTerm] = useState(location?.id ? location.text : '')
  const [showsMore, setShowsMore] = useState(false)
  // A typed letter is drawn first; the request and the list follow it.
  const asked = { term: useDeferredValue(term), showsMore: useDeferredValue(showsMore) }
  const { status, rows, needsAttribution } = useSuggestions(
    { ...asked, sessionId, dealId },
    isConnected,
  )
  const { choose, isBusy } = useDestinationChoice(sessionId)

  useStatusBar('DarkContentWhite')
  useCleanButton({
    onPress: () => {
      setTerm('')
      input.current?.focus()
    },
    isActive: term !== '',
  })

  const applySuggestion = (row: SearchLocation) => {
    Keyboard.dismiss()
    if (row.itemType !== 'show_more') choose(row)
    else if (!isBusy) setShowsMore(true)
  }

  // The rows may still be those of a former text: the search key waits for the present one's.
  const isAnswered = asked.term === term && status.state !== 'loading'
  const submittedTerm = useRef<string>(undefined)
  const chooseFirst = () => {
    submittedTerm.current = isAnswered ? undefined : term
    if (isAnswered && rows[0]) applySuggestion(rows[0])
  }
  const chooseIfSubmitted = useEffectEvent(() => {
    if (submittedTerm.current === term) chooseFirst()
    else submittedTerm.current = undefined
  })
  useEffect(() => chooseIfSubmitted(), [isAnswered, term])

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={styles.screen}
    >
      <SafeAreaView edges={['left', 'right']} style={styles.screen}>
        <View style={styles.inputPanel}>
          <View style={styles.column}>
            <CustomTextInput
              testID="SearchSuggestionsScreen.textInput"
              textInputRef={input}
              value={term}
              onChangeText={(text) => {
                setTerm(text)
                setShowsMore(false)
              }}
              onSubmitEditing={chooseFirst}
              placeholder={localize(
                showSearchResultsOnSelect ? messages.enterDestination : messages.hotelOrDestination,
              )}
              clearPlaceholderOnFocus={false}
              autoFocus
              autoComplete="off"
              fontType="semiBold"
              size="header"
              disabled={isBusy}
              returnKeyType="search"
              enablesReturnKeyAutomatically
              blurOnSubmit={false}
            />
          </View>
        </View>
        {needsAttribution && <GoogleAttribution />}
        <SuggestionList
          term={asked.term}
          status={status}
          rows={rows}
          isConnected={isConnected}
          onSuggestionPress={applySuggestion}
        />
      </SafeAreaView>
      {isBusy && <View testID="SearchSuggestionsScreen.busy" style={styles.busy} />}
    </KeyboardAvoidingView>
  )
}

function GoogleAttribution() {
  return (
    <View style={styles.attribution}>
      <View style={styles.column}>
        <CustomImage
          source={require('../../../assets/images/powered-by-google.webp')}
          alt="Powered by Google"
          style={styles.attributionPicture}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // The panel's shadow must not fall on the header above it.
  screen: { flex: 1, overflow: 'hidden' },
  column: { ...Elements.column, paddingHorizontal: Sizes.gutter },
  inputPanel: {
    zIndex: 1,
    paddingBottom: Sizes.gutter / 2,
    ...Elements.barWithShadow,
  },
  attribution: {
    paddingVertical: Sizes.gutter / 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  // The picture has a margin of its own.
  attributionPicture: { width: 134, height: 32, marginStart: -Sizes.gutter },
  busy: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: Colors.white, opacity: 0.5 },
})

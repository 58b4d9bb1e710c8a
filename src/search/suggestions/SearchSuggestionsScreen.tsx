/*
 * Lets a person type a destination and pick from the matches. The typed text goes, slightly
 * deferred, to the request for suggestions, whose rows the page shows; a chosen row goes on to the
 * hook that completes the choice. One session id ties both kinds of request together.
 */
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type SearchLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { randomUuid } from '#/platform/randomUuid'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { lookOfLocation } from './lookOfLocation'
import { messages } from './messages'
import { SuggestionsPage } from './SuggestionsPage'
import { useDestinationChoice } from './useDestinationChoice'
import { useSuggestions } from './useSuggestions'

/** The person types a destination and chooses one of the hotels, cities and places that match. */
export default function SearchSuggestionsScreen() {
  const { location, showSearchResultsOnSelect, dealId } = useRouteParams<'SearchSuggestions'>()
  const localize = useLocalize()
  // `randomUuid` is passed uncalled, so it runs for the first render only and the id stays the
  // same for the whole visit.
  const [sessionId] = useState(randomUuid)
  // Text without an id was never a chosen destination, so the field starts empty then.
  const [term, setTerm] = useState(location?.id ? location.text : '')
  const [showsMore, setShowsMore] = useState(false)
  // A typed letter is drawn first; the request and the list follow it.
  const asked = { term: useDeferredValue(term), showsMore: useDeferredValue(showsMore) }
  const { suggestions, needsAttribution } = useSuggestions({ ...asked, sessionId, dealId })
  const { choose, isBusy } = useDestinationChoice(sessionId)

  // "Show more" is a row among the others but no destination: it only widens the request, and not
  // while a choice is under way.
  const applySuggestion = (row: SearchLocation) => {
    if (row.itemType !== 'show_more') choose(row)
    else if (!isBusy) setShowsMore(true)
  }

  return (
    <SuggestionsPage
      kind={destinations}
      placeholder={localize(
        showSearchResultsOnSelect ? messages.enterDestination : messages.hotelOrDestination,
      )}
      term={term}
      onChangeTerm={(text) => {
        // New text goes back to the short list. `onClean` leaves `showsMore` as it is, so the wish
        // for more outlasts clearing.
        setTerm(text)
        setShowsMore(false)
      }}
      onClean={() => setTerm('')}
      askedTerm={asked.term}
      suggestions={suggestions}
      onChoose={applySuggestion}
      isBusy={isBusy}
      aboveList={needsAttribution && <GoogleAttribution />}
    />
  )
}

/**
 * Kept outside the component, so the page gets the same object on every render.
 */
const destinations = {
  name: 'SearchSuggestionsScreen',
  minLength: 2,
  startTypingTitle: messages.startTypingTitle,
  startTypingText: messages.startTypingText,
  lookOf: lookOfLocation,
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
  column: { ...Elements.column, paddingHorizontal: Sizes.gutter },
  attribution: {
    paddingVertical: Sizes.gutter / 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  // The picture has a margin of its own.
  attributionPicture: { width: 134, height: 32, marginStart: -Sizes.gutter },
})

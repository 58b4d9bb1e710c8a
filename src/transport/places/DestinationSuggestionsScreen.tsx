/*
 * Connects the typed term, the query for places and the shared suggestions page. The term lives
 * here and goes to useLatestAnswer, whose result the page lists; choosing an entry hands the place
 * to the setLocation callback of the route that opened the screen.
 */
import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { askingAnew, useLatestAnswer } from '#/api/useLatestAnswer'
import { useLocalize } from '#/i18n/localization'
import { usePick } from '#/navigation/usePick'
import { useRouteParams } from '#/navigation/useRouteParams'
import { type SuggestionKind } from '#/search/suggestions/SuggestionList'
import { SuggestionsPage } from '#/search/suggestions/SuggestionsPage'
import { type FlightDestination } from '../transportSearch'
import { messages } from './messages'
import { SearchFlightDestinations } from './SearchFlightDestinations'

/** The person types where a leg begins or ends, and chooses one of the engine's places. */
export default function DestinationSuggestionsScreen() {
  const localize = useLocalize()
  const client = useApolloClient()
  const { location, setLocation } = useRouteParams<'DestinationSuggestionsGlobal'>()
  const applySuggestion = usePick(setLocation)
  // Starts with the name of the place chosen before, so its suggestions are looked up on opening.
  // Without a place the term is empty and the page asks to start typing.
  const [term, setTerm] = useState(location?.name ?? '')

  const suggestions = useLatestAnswer(term, async (term) => {
    const { data } = await client.query({
      query: SearchFlightDestinations,
      variables: { term },
      ...askingAnew,
    })
    return data!.fendral.searchFlightDestinations.destinations
  })

  return (
    <SuggestionsPage
      kind={places}
      placeholder={localize(messages.destination)}
      term={term}
      onChangeTerm={setTerm}
      onClean={() => setTerm('')}
      askedTerm={term}
      suggestions={suggestions}
      onChoose={applySuggestion}
    />
  )
}

/**
 * Kept outside the component, so the page gets the same object at every drawing. With minLength 3,
 * "qq" still shows the hint, while "qqq" is searched.
 */
const places: SuggestionKind<FlightDestination> = {
  name: 'DestinationSuggestionsScreen',
  minLength: 3,
  startTypingTitle: messages.startTypingTitle,
  startTypingText: messages.startTypingText,
  // The code serves as the key of an entry. The type is matched by a case-sensitive part, so any
  // value containing AIRPORT gets the airport icon and others, an empty one included, get the
  // location icon.
  lookOf: ({ code, name, typeExperimental }) => ({
    key: code,
    text: name,
    icon: typeExperimental.includes('AIRPORT')
      ? require('../../../assets/images/qz_icon_search_airport.webp')
      : require('../../../assets/images/qz_icon_search_location.webp'),
  }),
}

import { useApolloClient } from '@apollo/client/react'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { type SearchLocation } from '#/display/searchLocation'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { type ItemType, logSearchSuggestionSelectedEvent } from '#/reporting/analytics'
import { reportError } from '#/reporting/reportError'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { useSearchFilters } from '../searchFilters'
import { locatePlace } from './locatePlace'

const loggedTypes: ItemType[] = ['hotel', 'city', 'google_suggestion']

/** Hands a chosen row to who opened the screen, and leaves. It is busy while a place is located. */
export function useDestinationChoice(sessionId: string) {
  const { setLocationExt, showSearchResultsOnSelect, dealId, dealType } =
    useRouteParams<'SearchSuggestions'>()
  const client = useApolloClient()
  const intl = useIntl()
  const navigation = useNavigation()
  const { navigate, goBack } = useNavigate()
  const { setLocation } = useSearchFilters()
  const [isBusy, setIsBusy] = useState(false)
  const awaitedPlace = useRef<Promise<SearchLocation>>(undefined)

  // Who leaves gives up the choice, and who comes back can choose anew.
  useFocusEffect(
    useCallback(() => {
      setIsBusy(false)
      return () => {
        awaitedPlace.current = undefined
      }
    }, []),
  )

  function choose(row: SearchLocation) {
    // The navigation knows at once that the screen is leaving, also between the taps of a double tap.
    if (awaitedPlace.current || !navigation.isFocused()) return
    if (row.itemType === 'google_suggestion') applyGoogleSuggestion(row)
    else setLocationAndRedirect(row)
  }

  function applyGoogleSuggestion(row: SearchLocation) {
    const place = locatePlace(client, row, sessionId)
    const isAwaited = () => awaitedPlace.current === place && navigation.isFocused()
    awaitedPlace.current = place
    setIsBusy(true)
    place.then(
      (location) => isAwaited() && setLocationAndRedirect(location),
      (error: Error) => isAwaited() && handleError(error),
    )
  }

  function handleError(error: Error) {
    awaitedPlace.current = undefined
    setIsBusy(false)
    showDefaultErrorToastMessage(intl)
    reportError(error.message, 'SearchSuggestions')
  }

  function setLocationAndRedirect(location: SearchLocation) {
    if (loggedTypes.includes(location.itemType)) logSearchSuggestionSelectedEvent(location.itemType)
    if (setLocationExt) setLocationExt(location)
    else setLocation(location)
    if (showSearchResultsOnSelect) navigate('SearchListView', { dealId, dealType })
    else goBack()
  }

  return { choose, isBusy }
}

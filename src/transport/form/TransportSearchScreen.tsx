/*
 * Keeps the trip being filled in as one form value in state, which edits replace with a new one
 * rather than change. The search filters are derived from it at each drawing, and while they are
 * undefined the Search button is disabled. Searching opens the web view with these filters, or the
 * registration for an anonymous user. After a login the route parameter performSearch runs the
 * same search function again, so both ways pass the same checks.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useCleanButton } from '#/navigation/useCleanButton'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { logTransportSearchedEvent } from '#/reporting/analytics'
import { FieldBox, Labelled } from '#/search/form/FieldBox'
import { useUser } from '#/session/userSession'
import { animateLayout } from '#/ui/animateLayout'
import { useToday } from '#/ui/calendar/today'
import { ChoiceRow } from '#/ui/choices/Choice'
import { CustomButton } from '#/ui/CustomButton'
import { BottomBar } from '#/ui/frames/BottomBar'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { LegFields } from './LegFields'
import { messages } from './messages'
import { SearchFieldTravellers } from './SearchFieldTravellers'
import {
  addTransport,
  areCustomFiltersSelected,
  canAddTransport,
  canDeleteTransport,
  changeLeg,
  createForm,
  deleteTransport,
  getDateBounds,
  renewIfPast,
  switchTripType,
  toSearchFilters,
  type TransportForm,
} from './transportForm'
import { TripTypePills } from './TripTypePills'

/** The person describes a trip, for which the booking engine then shows its offers. */
export default function TransportSearchScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [{ kind }] = useUser()
  const [form, setForm] = useState(() => createForm())
  // A form that is left open overnight searches what it shows.
  const formAhead = renewIfPast(form, useToday())
  // Setting state while drawing makes React drop this output and draw again at once with the
  // renewed form. It cannot loop, because renewIfPast returns the very same object once the first
  // leg and the default leg no longer lie in the past. A form with departure on the 11th and
  // return on the 12th, drawn on the 12th, moves by two days to the 13th and 14th.
  if (formAhead !== form) setForm(formAhead)
  const { tripType, transports, travellers, businessClass } = form
  // Undefined until all legs have an origin and a destination, which drives both the disabled
  // button and the check in navigateToSearch.
  const searchFilters = toSearchFilters(form)

  // For changes that can add or remove legs. The animation is requested before the state changes,
  // so that it is in place when the new layout comes. Edits within a field call setForm directly.
  const changeGently = (changed: TransportForm) => {
    animateLayout()
    setForm(changed)
  }

  const pickTravellers = () =>
    navigate('TravellersSelector', {
      travellers,
      // The selector calls this later, when the form captured here may be outdated, so the
      // travellers are put into the form as it is by then. The record must be passed on uncopied:
      // areCustomFiltersSelected compares it by identity with the default one.
      setTravellers: (travellers) => setForm((form) => ({ ...form, travellers })),
    })

  const navigateToSearch = () => {
    // Comes before the check of the filters, so an anonymous user is sent to register even with an
    // incomplete form. The referer tells the registration where the wish came from.
    if (kind === 'Anonymous') return navigate('Register', { referer: 'transportSearch' })
    // The button is disabled in this case, but the search after login calls this function without
    // the button.
    if (!searchFilters) return
    logTransportSearchedEvent(searchFilters)
    navigate('TransportWebView', { searchFilters })
  }

  useStatusBar('DarkContentWhite')
  useCleanButton({
    // Cleaning keeps the trip type and resets the rest, so a trip with several destinations goes
    // back to two default legs.
    onPress: () => changeGently(createForm(tripType)),
    isActive: areCustomFiltersSelected(form),
  })
  useSearchAfterLogin(navigateToSearch)

  // Legs have no identity of their own and are keyed by position. In a trip with three
  // destinations the last leg alone gets onAdd, while all three get onDelete; with two legs none
  // can be deleted, and with eight none can be added.
  return (
    <View testID="TransportSearchScreen.container" style={styles.screen}>
      <View style={styles.strip}>
        <View style={styles.pills}>
          <TripTypePills
            tripType={tripType}
            onChange={(type) => changeGently(switchTripType(form, type))}
          />
        </View>
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.form}>
        <View style={styles.legs}>
          {transports.map((leg, index) => (
            <LegFields
              key={index}
              leg={leg}
              isRoundTrip={tripType === 'ROUND'}
              dateBounds={getDateBounds(form, index)}
              onChange={(change) => setForm((form) => changeLeg(form, index, change))}
              onAdd={
                index === transports.length - 1 && canAddTransport(form)
                  ? () => changeGently(addTransport(form))
                  : undefined
              }
              onDelete={
                canDeleteTransport(form)
                  ? () => changeGently(deleteTransport(form, index))
                  : undefined
              }
            />
          ))}
        </View>
        <FieldBox>
          <Labelled label={messages.travellers} onPress={pickTravellers}>
            <SearchFieldTravellers {...travellers} />
          </Labelled>
        </FieldBox>
        <ChoiceRow
          role="checkbox"
          text={localize(messages.businessClass)}
          isSelected={businessClass}
          onPress={() => setForm({ ...form, businessClass: !businessClass })}
        />
      </ScrollView>
      <BottomBar>
        <CustomButton
          text={localize(messages.search)}
          onPress={navigateToSearch}
          disabled={!searchFilters}
          testID="HomeSearch.searchButton"
        />
      </BottomBar>
    </View>
  )
}

/** Who had to log in first comes back with the wish to search. It is met once. */
function useSearchAfterLogin(search: () => void) {
  const { performSearch } = useRouteParams<'TransportSearch'>()
  const { setParams } = useNavigate()
  // The effect event calls the search of the latest drawing, with its present user and form,
  // without making that function a dependency that would restart the effect.
  const searchNow = useEffectEvent(search)
  useEffect(() => {
    if (!performSearch) return
    // Cleared before the search navigates away, so that coming back to this screen does not search
    // again. The wish is used up even when the form turns out to be incomplete.
    setParams({ performSearch: false })
    searchNow()
  }, [performSearch, setParams])
}

const styles = StyleSheet.create({
  // The strip's shadow must not fall on the header above it.
  screen: { flex: 1, overflow: 'hidden' },
  strip: { zIndex: 1, ...Elements.barWithShadow },
  pills: { ...Elements.column, marginTop: -Sizes.gutter / 2 },
  form: {
    ...Elements.column,
    gap: Sizes.gutter * 0.75,
    paddingHorizontal: Sizes.gutter,
    paddingVertical: Sizes.gutter * 1.5,
  },
  legs: { gap: Sizes.gutter * 2 },
})

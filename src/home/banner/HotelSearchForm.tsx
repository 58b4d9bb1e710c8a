/*
 * Shows the fields of a hotel search together with a tick for the deal, and leads on to the
 * results. Location, dates and guests are read from the shared search filters, so this component
 * keeps no copy of them; the tick alone is local state and starts out set. The tick decides
 * whether the id and type of the deal go along in the route parameters.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DealParameters } from '#/display/property/deals'
import { createLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { DealCheckbox } from '#/search/form/DealCheckbox'
import { SearchFormFields } from '#/search/form/SearchFormFields'
import { messages } from '#/search/messages'
import { useSearchFilters } from '#/search/searchFilters'
import { CustomButton } from '#/ui/CustomButton'
import { Elements, Sizes } from '#/ui/theme'
import { useIsTablet } from '#/ui/useIsTablet'

/** The search of a deal, over the lower edge of its banner. Its pickers change the current search. */
export function HotelSearchForm({ dealId, dealType }: Required<DealParameters>) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const isTablet = useIsTablet()
  const search = useSearchFilters()
  const [isDealTicked, setIsDealTicked] = useState(true)

  const { location, dates, guests } = search
  // Spread into the parameters below. Without the tick the object is empty, so the routes get
  // neither key, rather than keys that hold undefined.
  const deal = isDealTicked ? { dealId, dealType } : {}

  /** The destination was chosen among those with the deal, or among all. */
  const toggleDeal = () => {
    search.setLocation(createLocation())
    setIsDealTicked(!isDealTicked)
  }

  // An empty text counts as no destination. The suggestions then open with
  // showSearchResultsOnSelect set to true, because the user has already asked for results; a press
  // on the location field sends false.
  const showResults = () => {
    if (location.text) navigate('SearchListView', deal)
    else navigate('SearchSuggestions', { location, showSearchResultsOnSelect: true, ...deal })
  }

  // Checkbox and button are built ahead of the layout because their order differs: on a tablet the
  // checkbox stands left of the button in one row, on a phone the button comes first.
  const checkbox = (
    <DealCheckbox dealType={dealType} isSelected={isDealTicked} onPress={toggleDeal} />
  )
  const button = (
    <CustomButton
      text={localize(messages.searchButton)}
      onPress={showResults}
      testID="HotelSearchForm.searchButton"
    />
  )

  return (
    <View style={styles.form}>
      <SearchFormFields
        search={search}
        isRow={isTablet}
        onLocationPress={() =>
          navigate('SearchSuggestionsGlobal', {
            location,
            showSearchResultsOnSelect: false,
            ...deal,
          })
        }
        onDatesPress={() => navigate('DateRangePicker', { dates })}
        onGuestsPress={() => navigate('GuestsSelector', { guests })}
        onMealTypePress={() => navigate('MealTypeSelector')}
      />
      {isTablet ? (
        <View style={styles.lastRow}>
          {checkbox}
          <View style={styles.tabletButton}>{button}</View>
        </View>
      ) : (
        <>
          {button}
          {checkbox}
        </>
      )}
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  form: {
    ...Elements.blockWithShadow,
    marginTop: -gutter * 2,
    marginHorizontal: gutter,
    padding: gutter,
    gap: gutter * 0.75,
  },
  lastRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tabletButton: { minWidth: 150 },
})

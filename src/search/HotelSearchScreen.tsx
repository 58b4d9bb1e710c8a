import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getInitialDates, renewIfPast } from '#/display/searchDates'
import { createLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { useCleanButton } from '#/navigation/useCleanButton'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useToday } from '#/ui/calendar/today'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { DealCheckbox } from './form/DealCheckbox'
import { SearchFormFields } from './form/SearchFormFields'
import { messages } from './messages'
import { areDefaultGuests, getNewRoomGuestsItem } from './roomGuests'
import { type Search, useSearchFilters } from './searchFilters'

/** The form works on copies. The current search changes only when Search is pressed. */
export default function HotelSearchScreen() {
  const localize = useLocalize()
  const { navigate, returnTo } = useNavigate()
  const { dealId, dealType, start } = useRouteParams<'HotelSearch'>()
  const current = useSearchFilters()
  const first = { ...current, ...start }
  const [location, setLocation] = useState(first.location)
  const [dates, setDates] = useState(first.dates)
  const [guests, setGuests] = useState(first.guests)
  const [mealType, setMealType] = useState(first.mealType)
  const [isDealTicked, setIsDealTicked] = useState(dealId !== undefined && dealType !== undefined)
  useStatusBar('DarkContentWhite')

  // Results that lead back here hand over their search. The pickers lead back as well, but without one.
  const [shownStart, setShownStart] = useState(start)
  if (start !== shownStart) {
    setShownStart(start)
    setLocation(first.location)
    setDates(first.dates)
    setGuests(first.guests)
    setMealType(first.mealType)
  }

  // A form that is left open overnight searches what it shows.
  const datesAhead = renewIfPast(dates, useToday())
  if (datesAhead !== dates) setDates(datesAhead)

  const search = { location, dates, guests, mealType }
  // Named even when there is none: results that are still open would keep their former deal.
  const deal = isDealTicked ? { dealId, dealType } : { dealId: undefined, dealType: undefined }

  const resetFilters = () => {
    setLocation(createLocation())
    setDates(getInitialDates())
    setGuests([getNewRoomGuestsItem()])
    setMealType('')
  }
  useCleanButton({ onPress: resetFilters, isActive: areCustomFiltersSelected(search) })

  /** The destination was chosen among those with the deal, or among all. */
  const toggleDeal = () => {
    setLocation(createLocation())
    setIsDealTicked(!isDealTicked)
  }

  const showResults = () => {
    current.setLocation(location)
    current.setDates(dates)
    current.setGuests(guests)
    current.setMealType(mealType)
    returnTo('SearchListView', { ...deal, referer: 'hotelSearch' })
  }

  return (
    <View testID="HotelSearchScreen.container" style={styles.screen}>
      <View style={styles.titleBlock}>
        <View style={styles.title}>
          <CustomText
            role="heading"
            aria-level={1}
            text={localize(messages.title)}
            fontType="semiBold"
            size="header"
          />
        </View>
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.form}>
        <SearchFormFields
          search={search}
          onLocationPress={() =>
            navigate('SearchSuggestionsGlobal', {
              location,
              setLocationExt: setLocation,
              showSearchResultsOnSelect: false,
              ...deal,
            })
          }
          onDatesPress={() => navigate('DateRangePicker', { dates, setDates })}
          onGuestsPress={() => navigate('GuestsSelector', { guests, setGuests })}
          onMealTypePress={() => navigate('MealTypeSelector', { setMealType })}
          locationTestID="HotelSearchScreen.searchSuggestionsField"
        />
        {dealType && (
          <DealCheckbox dealType={dealType} isSelected={isDealTicked} onPress={toggleDeal} />
        )}
      </ScrollView>
      <BottomBar>
        <CustomButton
          text={localize(messages.searchButton)}
          onPress={showResults}
          disabled={location.text === ''}
          testID="HotelSearchScreen.searchButton"
        />
      </BottomBar>
    </View>
  )
}

function areCustomFiltersSelected({ location, dates, guests, mealType }: Search) {
  const initialDates = getInitialDates()
  return (
    location.text !== '' ||
    dates.checkIn !== initialDates.checkIn ||
    dates.checkOut !== initialDates.checkOut ||
    !areDefaultGuests(guests) ||
    mealType !== ''
  )
}

const styles = StyleSheet.create({
  // The title's shadow must not fall on the header above it.
  screen: { flex: 1, overflow: 'hidden' },
  titleBlock: { zIndex: 1, ...Elements.barWithShadow },
  title: { ...Elements.column, paddingHorizontal: Sizes.gutter, paddingBottom: Sizes.gutter },
  form: {
    ...Elements.column,
    gap: Sizes.gutter * 0.75,
    paddingHorizontal: Sizes.gutter,
    paddingVertical: Sizes.gutter * 1.5,
  },
})

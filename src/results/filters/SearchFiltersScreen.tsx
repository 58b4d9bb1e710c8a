/*
 * Shows the filter form for the results handed over by the route and counts at every change how
 * many of them would be left. The stored filters are read once, turned into form values that fit
 * the slider and the lists, and edited only as a copy. For counting and storing, the form is
 * turned back into filters. Pressing the button stores them and returns to the list; leaving in
 * another way drops the changes.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useBackPress } from '#/navigation/useBackPress'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { FormScrollView } from '#/ui/forms/FormScrollView'
import { BottomBar } from '#/ui/frames/BottomBar'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import {
  advancedSearchFilters,
  getDealFlag,
  initialAdvancedSearchFilters,
  setFilters,
} from '../advancedSearchFilters'
import {
  filterProperties,
  getSelectedFiltersCount,
  type PricedProperty,
  type ResultFilters,
} from '../filterProperties'
import { getAmenityNames, getPriceBounds, toForm, toRecord } from './filterChoices'
import {
  AmenitiesSection,
  DealsSection,
  RatingSection,
  RefundSection,
  Section,
  SortSection,
  StarsSection,
} from './FilterSections'
import { messages } from './messages'
import { PriceFilter } from './PriceFilter'

/**
 * Stands in when the route brings no results; the form then opens without a slider and with a
 * count of 0.
 */
const noResults: PricedProperty[] = []

/** The form works on a copy of the filters, which change only when its button is pressed. */
export default function SearchFiltersScreen() {
  const localize = useLocalize()
  const { returnTo } = useNavigate()
  const { properties = noResults, nightsCount = 1, dealType } = useRouteParams<'SearchFilters'>()
  const { scrollPosY, scrollProps } = useScrollPosY()
  // These states are filled once and in this order, as each later one builds on `stored` or
  // `bounds`. Keeping them fixed stops the slider's ends and the list of amenities from shifting
  // while someone chooses: a stored amenity that no result has stays on offer even after it is
  // unticked.
  const [stored] = useState(() => advancedSearchFilters())
  const [bounds] = useState(() => getPriceBounds(properties, nightsCount, stored.priceRange))
  const [amenityNames] = useState(() => getAmenityNames(properties, stored.amenities))
  const [form, setForm] = useState(() => toForm(stored, bounds))
  const [isTouched, setIsTouched] = useState(false)
  useStatusBar('DarkContentWhite')
  // A swipe from the edge that was meant for the slider must not throw the choices away.
  useBackPress()

  // Merges into the latest form, so two changes in a row both survive. Clearing comes through here
  // as well and counts as a touch.
  const change = (fields: Partial<ResultFilters>) => {
    setForm((former) => ({ ...former, ...fields }))
    setIsTouched(true)
  }

  // An untouched form yields the stored filters themselves, so opening the screen and pressing the
  // button cannot alter them by a conversion to the form and back.
  const filters = isTouched ? toRecord(form, bounds) : stored
  // The order cannot change the count, so sorting is switched off to save the work.
  const count = filterProperties(properties, { ...filters, sorting: '' }, nightsCount).length
  // With or without its deal it is another search, whose results nobody has counted yet.
  const dealFlag = getDealFlag(dealType)
  // Compares the form with what was stored on opening. If a search for price deals has that tick
  // removed, the button loses its number and stays enabled even at a count of 0, because the count
  // covers only the results at hand. Without a deal flag this is false.
  const isOtherSearch = dealFlag !== undefined && form[dealFlag] !== stored[dealFlag]

  // Stores before it navigates, so the new filters are in place by the time the list is shown
  // again.
  const applyFilters = () => {
    setFilters(filters)
    returnTo('SearchListView')
  }

  // The clear button goes by the filters, not by the form, whose price range has real ends even
  // when no bound is chosen. The price section needs a span: with equal bounds there is nothing to
  // choose.
  return (
    <HeaderScreenContainer
      testID="SearchFiltersScreen.container"
      scrollPosY={scrollPosY}
      headerRight={
        <NavBarTextButton
          intlText={messages.clear}
          isActive={getSelectedFiltersCount(filters) > 0}
          onPress={() => change(toForm(initialAdvancedSearchFilters, bounds))}
        />
      }
    >
      <FormScrollView
        {...scrollProps}
        contentContainerStyle={styles.form}
        footer={
          <BottomBar>
            <CustomButton
              text={localize(isOtherSearch ? messages.showResultsGeneral : messages.showResults, {
                count,
              })}
              onPress={applyFilters}
              disabled={count === 0 && !isOtherSearch}
            />
          </BottomBar>
        }
      >
        {bounds.max > bounds.min && (
          <Section title={messages.pricePerNight}>
            <PriceFilter
              bounds={bounds}
              range={form.priceRange}
              onChange={(priceRange) => change({ priceRange })}
            />
          </Section>
        )}
        <SortSection sorting={form.sorting} change={change} />
        <StarsSection stars={form.stars} change={change} />
        <RatingSection ratingRange={form.ratingRange} change={change} />
        <RefundSection refundableOnly={form.refundableOnly} change={change} />
        <DealsSection
          priceDealsOnly={form.priceDealsOnly}
          benefitDealsOnly={form.benefitDealsOnly}
          change={change}
        />
        <AmenitiesSection names={amenityNames} amenities={form.amenities} change={change} />
      </FormScrollView>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  // The line under the last section would only double the one above the button.
  form: { ...Elements.column, paddingHorizontal: Sizes.gutter, marginBottom: -1 },
})

/*
 * Shows the countries of a deal as cards and, beneath them, the cities of the selected country in
 * columns of three. The sorted list and the selection live in state: a press on a card changes the
 * selection, which moves the darker veil and the count of cities to that card and swaps the
 * columns below. A press on a city is left to the parent.
 */
import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { Colors, Sizes } from '#/ui/theme'
import { Row } from '../../Row'
import { messages } from '../messages'
import { citiesColumnSize, getCityColumns, sortCountries } from './arrangePlaces'
import { CityItem } from './CityItem'
import type { CityDeal, CountryDeal } from './DealsSearchCountryDealsQuery'
import { PlaceCard } from './PlaceCard'

interface Props {
  countries: readonly CountryDeal[]
  onCityPress: (city: CityDeal) => void
}

/**
 * Cities appear one after another, down each column and then on to the next. The first waits 200
 * ms; the one at the top of the second column waits 200 * (3 * 1 + 0 + 1) = 800 ms.
 */
const millisecondsBetweenCities = 200

/** The countries in a row, and below them the cities of the selected one. The list is taken once. */
export function DealCountriesSlider({ countries, onCityPress }: Props) {
  const localize = useLocalize()
  // Sorted on the first render only, so a later `countries` prop has no effect until the component
  // is mounted anew. This also keeps the objects the same, on which the comparison with `selected`
  // relies.
  const [sorted] = useState(() => sortCountries(countries))
  // The first country is open from the start; with an empty list this is undefined.
  const [selected, setSelected] = useState(sorted[0])
  const citiesRow = useRef<ScrollView>(null)

  // Brings the row of cities back to its start, or the new cities could appear scrolled half away.
  // Another press on the selected country scrolls there smoothly; for a different country the
  // content is replaced anyway, so the row jumps.
  const select = (country: CountryDeal) => {
    citiesRow.current?.scrollTo({ x: 0, animated: country === selected })
    setSelected(country)
  }

  // Without countries there is nothing to select or show. The check has to stay below the hooks,
  // which must run in the same order on each render.
  if (!selected) return null
  // `extraData` makes the list draw its cards again when only the selection has changed. The
  // column keys contain the country id, so a switch of country mounts new city rows and their
  // entrance plays again; with the column number alone, rows would be reused and appear without
  // it.
  return (
    <>
      <HorizontalList
        testID="DealCountriesSlider"
        data={sorted}
        extraData={selected}
        keyExtractor={({ country }) => `dealCountry${country.id}`}
        initialNumToRender={5}
        windowSize={5}
        removeClippedSubviews
        renderItem={({ item }) => {
          // Compares by identity, which works because `selected` is always an element of `sorted`.
          const isSelected = item === selected
          return (
            <PlaceCard
              name={item.country.name ?? ''}
              secondLine={
                isSelected
                  ? localize(messages.citiesCount, { count: item.cities.length })
                  : undefined
              }
              imageLink={item.country.imageLink}
              veilStyle={isSelected ? styles.selectedVeil : styles.veil}
              aria-expanded={isSelected}
              onPress={() => select(item)}
            />
          )
        }}
      />
      <View style={styles.cities}>
        {!!selected.country.name && (
          <View style={styles.heading}>
            <CustomText
              role="heading"
              aria-level={3}
              text={localize(messages.citiesInCountry, { country: selected.country.name })}
              fontType="semiBold"
            />
          </View>
        )}
        <Row ref={citiesRow} style={styles.columns}>
          {getCityColumns(selected.cities).map((cities, column) => (
            <View key={`${selected.country.id} ${column}`} style={styles.column}>
              {cities.map((city, row) => (
                <CityItem
                  key={row}
                  city={city}
                  onPress={() => onCityPress(city)}
                  animationDelay={millisecondsBetweenCities * (citiesColumnSize * column + row + 1)}
                />
              ))}
            </View>
          ))}
        </Row>
      </View>
    </>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  veil: { backgroundColor: Colors.textGreyDark, opacity: 0.5 },
  selectedVeil: { backgroundColor: Colors.black, opacity: 0.7 },
  cities: {
    marginTop: gutter * 1.5,
    marginLeft: gutter,
    borderLeftWidth: 3,
    borderLeftColor: Colors.greenyBlue,
  },
  heading: { marginHorizontal: gutter },
  columns: { paddingHorizontal: gutter, paddingTop: gutter * 0.75, gap: gutter / 2 },
  column: { gap: gutter * 0.75 },
})

/*
 * Shows a random handful of cities from all countries of a deal as a row of cards. The choice is
 * made by `drawTopCities` and kept in state, and a press hands the whole city to the parent.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { Colors } from '#/ui/theme'
import { drawTopCities } from './arrangePlaces'
import type { CityDeal, CountryDeal } from './DealsSearchCountryDealsQuery'
import { PlaceCard } from './PlaceCard'

interface Props {
  countries: readonly CountryDeal[]
  onCityPress: (city: CityDeal) => void
}

/** Some cities of all countries. They are drawn once: cards must not change under the finger. */
export function DealTopCitiesSlider({ countries, onCityPress }: Props) {
  // The initializer runs on the first render only. Drawing in the render itself would shuffle the
  // cards at each re-render; as it is, a changed `countries` prop brings no new draw until the
  // next mount.
  const [cities] = useState(() => drawTopCities(countries))
  return (
    <HorizontalList
      testID="DealTopCitiesSlider"
      data={cities}
      removeClippedSubviews
      renderItem={({ item: city }) => (
        <PlaceCard
          name={city.name}
          imageLink={city.imageLink}
          veilStyle={styles.veil}
          onPress={() => onCityPress(city)}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  veil: { backgroundColor: Colors.black, opacity: 0.3 },
})

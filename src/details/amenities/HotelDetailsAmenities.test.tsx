import { render, screen, userEvent } from '@testing-library/react-native'
import { LanguageProvider } from '#/i18n/localization'
import { hasAmenities, HotelDetailsAmenities } from './HotelDetailsAmenities'

const named = (name: string) => ({ id: 1, name, iconName: null })
const kitchen = (name: string, ...amenities: string[]) => ({
  amenitiesBest: [],
  amenitiesTypes: [{ ...named(name), amenities: amenities.map(named) }],
})

test('an amenity without a name leaves neither an empty line nor a heading over nothing', async () => {
  expect(hasAmenities(kitchen('', ''))).toBe(false)
  await render(
    <LanguageProvider language="EN_US">
      <HotelDetailsAmenities property={kitchen('Kitchen', '', 'Oven')} isAurelis={false} />
    </LanguageProvider>,
  )
  await userEvent.press(await screen.findByText('Show All'))
  screen.getByText('Oven')
  expect(screen.queryByText('')).toBeNull()
})

/*
 * Renders the map and its markers on each test platform and checks where Android differs. The
 * expectations follow `Platform.OS`, so the same tests hold on both systems.
 */
import { render, screen } from '@testing-library/react-native'
import { Platform, Text } from 'react-native'
import { config } from '#/config'
import { MapMarker, MapView } from './MapView'

const region = { latitude: 48, longitude: 16, latitudeDelta: 1, longitudeDelta: 1 }
const isAndroid = Platform.OS === 'android'

test.each([undefined, 'key'])('a map with the key %s', async (key) => {
  // `hasMaps` reads the shared config anew at every render, so writing the key into it is enough.
  Object.assign(config, { GOOGLE_MAPS_API_KEY_ANDROID: key })
  await render(<MapView initialRegion={region} testID="map" />)
  expect(screen.getByTestId('map')).toBeOnTheScreen()
  // The map is missing in one case alone: Android with an undefined key.
  expect(screen.queryByTestId('FakeMap') === null).toBe(isAndroid && !key)
})

test('Android draws no picture in a marker: a pin is the marker itself', async () => {
  const pin = {
    picture: require('../../../assets/images/map/pin_active.webp'),
    width: 1,
    height: 2,
  }
  await render(
    <>
      <MapMarker coordinate={region} label="pin" pin={pin} />
      <MapMarker coordinate={region} label="price">
        <Text>€ 100</Text>
      </MapMarker>
    </>,
  )
  const marker = screen.getByLabelText('pin')
  // Android gets the picture as a prop and no child, iOS the reverse.
  expect(marker.props.image).toBe(isAndroid ? pin.picture : undefined)
  expect(marker.children).toHaveLength(isAndroid ? 0 : 1)
  expect(screen.getByText('€ 100')).toBeOnTheScreen()
})

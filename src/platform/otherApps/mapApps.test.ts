/*
 * Checks which address `openInMapApp` opens on each system, with the device's answers and the
 * person's choice replaced by mocks.
 */
import { waitFor } from '@testing-library/react-native'
import { ActionSheetIOS, Linking, Platform } from 'react-native'
import { openInMapApp } from './mapApps'

/**
 * The latitude 0 must not be taken for a missing one, and the title has brackets, which
 * `encodeURIComponent` alone leaves as they are.
 */
const place = { latitude: 0, longitude: 16.37, title: 'Bed & Bike (Süd)' }
const texts = { title: 'Open Location', message: 'Which app?', cancel: 'Cancel' }
const name = 'Bed%20%26%20Bike%20%28S%C3%BCd%29'

test.each([
  ['android', false, `geo:0,16.37?q=0,16.37(${name})`],
  ['ios', false, `https://maps.apple.com/?ll=0,16.37&q=${name}`],
  ['ios', true, `comgooglemaps://?q=0,16.37(${name})`],
] as const)(
  'on %s, a second map app being there: %s, %s is opened',
  async (system, isInstalled, address) => {
    jest.replaceProperty(Platform, 'OS', system)
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(isInstalled)
    // Index 1 is Google Maps in the sheet's options.
    jest
      .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
      .mockImplementation((_, choose) => choose(1))
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
    openInMapApp(place, texts)
    // On iOS the address is opened only after `canOpenURL` has answered, and nothing is returned
    // to await.
    await waitFor(() => expect(openURL).toHaveBeenLastCalledWith(address))
  },
)

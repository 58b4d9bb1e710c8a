/*
 * Checks that only web, mail and phone addresses reach `Linking.openURL`, in capitals too, and
 * that the pattern must match from the first character.
 */
import { Linking } from 'react-native'
import { openAddress } from './openAddress'

test.each([
  ['https://www.voyaro.example/faq', true],
  ['MAILTO:care@voyaro.example', true],
  ['tel:+43316000', true],
  ['javascript:alert(1)//https://', false],
  [' intent://scan', false],
  ['file:///etc/passwd', false],
])('%s is opened: %s', async (address, isOpened) => {
  // The reset drops the calls of earlier rows, which are counted below.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true)
  expect(await openAddress(address)).toBe(isOpened)
  expect(openURL.mock.calls).toEqual(isOpened ? [[address]] : [])
})

/*
 * Checks what the More screen shows to different people, where its links lead and how it words the
 * version. The session token selects the person, and the recorded operations reveal whether user
 * data was requested.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { config } from '#/config'
import { renderScreen } from '../../../testing/renderScreen'
import MoreScreen from './MoreScreen'

// Also puts back the replaced config.ENV, which would otherwise leak into later tests.
afterEach(() => jest.restoreAllMocks())

test('a member of the cashback programme is shown the club, even without a role in it', async () => {
  const { getRoute } = await renderScreen('More', MoreScreen, { token: 'session-of-ben' })
  await userEvent.press(await screen.findByText('About Aurelis'))
  expect(getRoute()?.name).toBe('Aurelis')
})

// Waiting for the request first makes sure that the answer is on its way; then the link must stay
// absent for 500 ms, shown by the lookup timing out.
test('a role in the club does not show it', async () => {
  const { network } = await renderScreen('More', MoreScreen, { token: 'session-of-dora' })
  await waitFor(() => expect(network.operations).toHaveLength(1))
  await expect(screen.findByText('About Aurelis', {}, { timeout: 500 })).rejects.toThrow()
})

test('nothing is asked for an anonymous person', async () => {
  const { network } = await renderScreen('More', MoreScreen)
  await screen.findByText(`© 2019 ${config.COMPANY_NAME}. All rights reserved.`)
  expect(network.operations).toEqual([])
})

// Company pages open with the animated header, legal pages without it.
test.each([
  ['About Voyaro', 'aboutVoyaro', true],
  ['Privacy and Cookie Statement', 'dataPrivacy', false],
])('%s opens its page', async (link, contentName, useAnimatedHeader) => {
  const { getRoute } = await renderScreen('More', MoreScreen)
  await userEvent.press(screen.getByText(link))
  expect(getRoute()).toEqual({ name: 'StaticContent', params: { contentName, useAnimatedHeader } })
})

test('a social network opens outside the app', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await renderScreen('More', MoreScreen)
  await userEvent.press(screen.getByLabelText('Instagram'))
  expect(openURL).toHaveBeenCalledWith(config.INSTAGRAM_URL)
})

// The build number and environment are added outside prod.
test.each([
  ['beta', 'v.1.0.0 (1) beta'],
  ['prod', 'v.1.0.0'],
])('the version of a %s build is %s', async (environment, text) => {
  jest.replaceProperty(config, 'ENV', environment)
  await renderScreen('More', MoreScreen)
  expect(screen.getByText(text)).toBeVisible()
})

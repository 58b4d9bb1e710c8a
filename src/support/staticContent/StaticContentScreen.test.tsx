import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { sentTo } from '../../../testing/account'
import { holdAnswers } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { normaliseHtml } from './normaliseHtml'
import StaticContentScreen from './StaticContentScreen'

const open = (contentName?: string, useAnimatedHeader = false) =>
  renderScreen('StaticContentGlobal', StaticContentScreen, {
    params: { contentName, useAnimatedHeader },
  })

test.each([
  ['</p>\n<p>', '</p><p>'],
  ['<p>Graz\nAustria</p>', '<p>Graz<br>Austria</p>'],
  ['</p>\n\n<p>', '</p><br><br><p>'],
])('the line feeds of %j', (html, normalised) => {
  expect(normaliseHtml(html)).toBe(normalised)
})

test.each([
  ['tos', 'General Terms and Conditions'],
  ['tou', 'Terms of Use'],
  ['dataPrivacy', 'Privacy and Cookie Statement'],
  ['dispute', 'Dispute Resolution'],
  ['imprint', 'Imprint'],
])('the legal page %s says that it is a sample', async (name, title) => {
  await open(name)
  expect(await screen.findByText(title)).toBeVisible()
  expect(screen.getByText('This is a sample text.')).toBeVisible()
})

test('a page that opens with a picture has a way back', async () => {
  const { getRoute } = await open('aboutVoyaro', true)
  await screen.findByText('Travel that gives something back')
  await userEvent.press(screen.getByRole('button', { name: /back/i }))
  expect(getRoute()?.name).toBe('TabNavigator')
})

test('a page that was read before shows while it is asked for again', async () => {
  const { network, goBack, cover } = await open()
  await screen.findByTestId('StaticContentScreen.content')
  await goBack()
  holdAnswers(network)
  await cover('StaticContentGlobal')
  expect(await screen.findByTestId('StaticContentScreen.content')).toBeOnTheScreen()
})

test('an answer without the page is told as a failure, and can be asked for again', async () => {
  const { network } = await open('unknown')
  await userEvent.press(await screen.findByText('Try again'))
  await waitFor(() => expect(sentTo('staticPage', network)).toHaveLength(2))
})

/*
 * Drives a page whose query is kept true through absences, covering screens, held forms and lost
 * networks. After the first answer the backend gives the country another name, so "Bohemia" on
 * view proves that a new answer came, and timesAsked tells how many questions it took.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'
import { Button, Text } from 'react-native'
import { createBackend } from '../../backend/schema'
import { comeBack, leaveApp } from '../../testing/appState'
import { changeAnswers, holdAnswers, letAnswersArrive } from '../../testing/network'
import { renderScreen } from '../../testing/renderScreen'
import { useHeldForm } from '#/ui/forms/heldForm'
import { checkConnectivity, monitorConnectivity } from './connectivity'
import { graphql } from './graphql'
import { useKeptTrue } from './keptTrue'
import { useAppQuery } from './useAppQuery'

const minutes = 60_000
afterEach(() => jest.restoreAllMocks())

const CountriesQuery = graphql('query { countries { iso2 name } }')

/**
 * Closing takes only Countries off the screen, which runs the cleanup of its effects while the
 * test goes on.
 */
function Page() {
  const [isOpen, setIsOpen] = useState(true)
  return isOpen ? (
    <>
      <Countries />
      <Button title="Close" onPress={() => setIsOpen(false)} />
    </>
  ) : null
}

function Countries() {
  const result = useKeptTrue(useAppQuery(CountriesQuery))
  const [isSending, setIsSending] = useState(false)
  useHeldForm(isSending)
  return (
    <>
      <Text>
        {result.state === 'data'
          ? result.data.countries.find(({ iso2 }) => iso2 === 'CZ')?.name
          : result.state}
      </Text>
      <Button title="Send or end" onPress={() => setIsSending(!isSending)} />
    </>
  )
}

/** Where a country changes its name while the person is away. */
async function open({ isFailing = false } = {}) {
  // The first question is answered, or fails, before the backend gets its own `execute` back and
  // the name changes. Otherwise the page would begin with the new name.
  const backend = createBackend()
  const { execute } = backend
  if (isFailing) backend.execute = async () => ({ data: null })
  const app = await renderScreen('EmailSettings', Page, { backend })
  await screen.findByText(isFailing ? 'error' : 'Czechia')
  backend.execute = execute
  changeAnswers<string>(backend, ['name'], (name) => name.replace('Czechia', 'Bohemia'))
  // The question asked on opening is left out of the count.
  return { ...app, timesAsked: () => app.network.operations.length - 1 }
}

async function beAway(time: number) {
  await leaveApp()
  await comeBack(time)
  await letAnswersArrive()
}

// The limit itself counts as a long absence: 15 * 60,000 ms meets `>=`, 14 * 60,000 does not.
test.each([
  [14, 'Czechia', 0],
  [15, 'Bohemia', 1],
])('after %i minutes elsewhere the page shows %s', async (time, name, times) => {
  const { timesAsked } = await open()
  await beAway(time * minutes)
  screen.getByText(name)
  expect(timesAsked()).toBe(times)
})

test('it asks once it is in front, and not while its form is sent', async () => {
  const { timesAsked, cover, goBack } = await open()
  // While covered, the screen is not focused, so keepTrue only remembers that the answer is
  // outdated. Two absences therefore lead to one question, asked as the focus returns.
  await cover('ContactOptions')
  await beAway(20 * minutes)
  await beAway(20 * minutes)
  expect(timesAsked()).toBe(0)
  await goBack()
  await letAnswersArrive()
  expect(timesAsked()).toBe(1)

  // The held form keeps the look waiting in untilReleased. The second press releases it, and the
  // same look goes on to ask.
  await userEvent.press(screen.getByText('Send or end'))
  await beAway(20 * minutes)
  expect(timesAsked()).toBe(1)
  await userEvent.press(screen.getByText('Send or end'))
  await letAnswersArrive()
  expect(timesAsked()).toBe(2)
})

test('the former answer stays until there is a new one, and what has failed is asked at the next return', async () => {
  const { network, timesAsked } = await open()
  const { execute } = network.backend
  // An answer without data makes askAnew give nothing, which marks the answer as outdated again.
  // That is why the return after an absence of 0 ms asks a second time.
  network.backend.execute = async () => ({ data: null })
  await beAway(20 * minutes)
  screen.getByText('Czechia')
  network.backend.execute = execute
  // The second answer is held back while the connection goes and comes, to show that the former
  // name stays on view meanwhile.
  const release = holdAnswers(network)
  await beAway(0)
  screen.getByText('Czechia')
  network.isUp = false
  await act(checkConnectivity)
  screen.getByText('Czechia')
  network.isUp = true
  await act(checkConnectivity)
  await act(async () => release())
  await screen.findByText('Bohemia')
  // The last question succeeded, so this short absence adds none: one failed and one answered make
  // 2.
  await beAway(0)
  expect(timesAsked()).toBe(2)
})

test('a phone that wakes without a network asks as soon as it has one', async () => {
  const stop = monitorConnectivity()
  const { network, timesAsked } = await open()
  network.isUp = false
  // The look begun by this return waits in untilConnected, so nothing is asked until the check
  // below finds the network.
  await beAway(20 * minutes)
  screen.getByText('Czechia')
  expect(timesAsked()).toBe(0)
  network.isUp = true
  await act(checkConnectivity)
  await screen.findByText('Bohemia')
  expect(timesAsked()).toBe(1)
  stop()
})

test('a page that has closed does not ask any more for what had failed', async () => {
  const { network, timesAsked } = await open({ isFailing: true })
  network.isUp = false
  await act(checkConnectivity)
  // One minute is no long absence, but after a failure any return looks again. That look is still
  // waiting for the network when the page closes; the cleanup raises latestLook, so it gives up
  // once connected.
  await beAway(minutes)
  await userEvent.press(screen.getByText('Close'))
  network.isUp = true
  await act(checkConnectivity)
  await letAnswersArrive()
  expect(timesAsked()).toBe(0)
})

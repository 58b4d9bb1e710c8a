import { ApolloClient } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { parse } from 'graphql'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import { createFakeTransport } from '../../testing/fakeTransport'
import { isReachable } from '#/platform/reachability'
import { AppCache } from './client/appCache'
import { createClient } from './client/createClient'
import { checkConnectivity } from './connectivity'
import { graphql } from './graphql'
import { QueryView } from './QueryView'
import { useAppMutation } from './useAppMutation'
import { useAppQuery } from './useAppQuery'

jest.mock('#/platform/reachability')

const CountriesQuery = graphql('query { countries { id iso2 name } }')
const austria = { countries: [{ id: 1, iso2: 'AT', name: 'Austria', __typename: 'Country' }] }

function Countries() {
  return (
    <QueryView result={useAppQuery(CountriesQuery)} loading={<Text>loading</Text>}>
      {({ countries }) => <Text>{countries.map(({ name }) => name).join()}</Text>}
    </QueryView>
  )
}

async function show(...answer: Parameters<typeof createFakeTransport>) {
  const { transport, requests } = createFakeTransport(...answer)
  const client = createClient({ cache: new AppCache(), transport, onRefusal: () => {} })
  const open = () =>
    render(
      <ApolloProvider client={client}>
        <IntlProvider locale="en">
          <Countries />
        </IntlProvider>
      </ApolloProvider>,
    )
  await open()
  return { requests, open }
}

async function connectionIs(reachable: boolean) {
  jest.mocked(isReachable).mockResolvedValue(reachable)
  await act(() => checkConnectivity())
}

const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)))

test('before the connection is known, a query loads as if there were one', async () => {
  await show(() => new Promise((resolve) => setTimeout(resolve, 50, { data: austria })))
  screen.getByText('loading')
  await screen.findByText('Austria')
})

test('a query shows that it loads, even over data of an earlier visit, then its data', async () => {
  await connectionIs(true)
  let arrive = () => {}
  const { requests, open } = await show(
    () => new Promise((resolve) => (arrive = () => resolve({ data: austria }))),
  )
  for (const visit of [1, 2]) {
    await pause(10)
    expect(requests).toHaveLength(visit)
    screen.getByText('loading')
    arrive()
    await screen.findByText('Austria')
    await screen.unmount()
    await open()
  }
})

test('a failing query is asked once more, and then only when the person says so', async () => {
  await connectionIs(true)
  let isMended = false
  const { requests } = await show(() => (isMended ? { data: austria } : new Error('refused')))
  await screen.findByText('Something went wrong...')
  await pause(300)
  screen.getByText('Something went wrong...')
  expect(requests).toHaveLength(2)

  isMended = true
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await screen.findByText('Austria')
})

test('without a connection the cache answers; what it lacks comes when the connection is back', async () => {
  await connectionIs(false)
  let isUp = false
  const { requests, open } = await show(() =>
    isUp ? { data: austria } : new Error('Network request failed'),
  )
  await screen.findByText(/only with active internet connection/)
  await pause(100)
  expect(requests).toHaveLength(1)

  isUp = true
  await connectionIs(true)
  await screen.findByText('Austria')

  await connectionIs(false)
  const asked = requests.length
  await screen.unmount()
  await open()
  screen.getByText('Austria')
  expect(requests).toHaveLength(asked)
})

test('when the connection is back, nothing is said to be wrong before the query has failed with it', async () => {
  await connectionIs(false)
  let fail = () => {}
  await show(() => new Promise((resolve) => (fail = () => resolve(new Error('refused')))))
  await pause(10)
  fail()
  await pause(10)

  await connectionIs(true)
  await pause(50)
  expect(screen.queryByText(/Something went wrong|internet connection/)).toBeNull()
  fail()
  await screen.findByText('Something went wrong...')
})

test('an expected answer to an order shows until the backend refuses it', async () => {
  const cache = new AppCache()
  cache.writeQuery({ query: CountriesQuery, data: austria })
  const shownName = () => cache.readQuery({ query: CountriesQuery }, true)?.countries[0]?.name
  let refuse = () => {}
  const { transport } = createFakeTransport(
    () => new Promise((resolve) => (refuse = () => resolve(new Error('refused')))),
  )
  const client = new ApolloClient({ cache, link: transport, devtools: { enabled: false } })
  const { result } = await renderHook(
    () => useAppMutation(parse('mutation { renameCountry { id name } }')),
    { wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider> },
  )

  const [rename] = result.current
  const expected = { renameCountry: { __typename: 'Country', id: 1, name: 'Österreich' } }
  await act(async () => {
    const order = rename({}, undefined, expected)
    await new Promise((resolve) => setTimeout(resolve))
    expect(shownName()).toBe('Österreich')
    refuse()
    await expect(order).rejects.toThrow('refused')
  })
  expect(shownName()).toBe('Austria')
})

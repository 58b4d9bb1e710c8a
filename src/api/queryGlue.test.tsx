import { ApolloProvider } from '@apollo/client/react'
import { act, render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import { createFakeTransport } from '../../testing/fakeTransport'
import { isReachable } from '../platform/reachability'
import { AppCache } from './client/appCache'
import { createClient } from './client/createClient'
import { checkConnectivity } from './connectivity'
import { graphql } from './graphql'
import { QueryView } from './QueryView'
import { useAppQuery } from './useAppQuery'

jest.mock('../platform/reachability')

const CountriesQuery = graphql('query { countries { id iso2 name } }')
const austria = { countries: [{ id: '1', iso2: 'AT', name: 'Austria', __typename: 'Country' }] }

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
  await render(
    <ApolloProvider client={client}>
      <IntlProvider locale="en">
        <Countries />
      </IntlProvider>
    </ApolloProvider>,
  )
  return requests
}

async function connectionIs(reachable: boolean) {
  jest.mocked(isReachable).mockResolvedValue(reachable)
  await act(() => checkConnectivity())
}

test('a query shows that it loads, then its data', async () => {
  await connectionIs(true)
  let arrive = () => {}
  const requests = await show(
    () => new Promise((resolve) => (arrive = () => resolve({ data: austria }))),
  )
  screen.getByText('loading')
  await act(async () => {
    await new Promise((resolve) => setTimeout(resolve, 10))
    arrive()
  })
  await screen.findByText('Austria')
  expect(requests).toHaveLength(1)
})

test('a failing query is asked once more, not for ever', async () => {
  await connectionIs(true)
  const requests = await show(() => new Error('refused'))
  await screen.findByText('Something went wrong...')
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
  screen.getByText('Something went wrong...')
  expect(requests).toHaveLength(2)
})

import { graphql } from '../graphql'
import { AppCache } from './appCache'

test('a query for one part of an address does not wipe what another has read of it', () => {
  const cache = new AppCache()
  const City = graphql('fragment City on GenericProperty { id address { city } }')
  const Country = graphql('fragment Country on GenericProperty { id address { country } }')
  const hotelIn = <Address>(address: Address) => ({
    __typename: 'GenericProperty',
    id: '7',
    address: { __typename: 'GenericPropertyAddress', ...address },
  })

  cache.writeFragment({ fragment: City, data: hotelIn({ city: 'Graz' }) })
  cache.writeFragment({ fragment: Country, data: hotelIn({ country: 'Austria' }) })

  expect(cache.readFragment({ fragment: City, id: 'GenericProperty:7' })?.address.city).toBe('Graz')
})

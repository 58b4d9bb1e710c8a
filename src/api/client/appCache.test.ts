import { graphql } from '../graphql'
import { AppCache } from './appCache'

test('a query for one part of an address does not wipe what another has read of it', () => {
  const cache = new AppCache()
  const City = graphql('fragment City on GenericProperty { id address { city } }')
  const Country = graphql('fragment Country on GenericProperty { id address { country } }')
  const hotelIn = <Address>(address: Address) => ({
    __typename: 'GenericProperty',
    id: '7',
    address: { __typename: 'AnAddressOfTheBackend', ...address },
  })

  cache.writeFragment({ fragment: City, data: hotelIn({ city: 'Graz' }) })
  cache.writeFragment({ fragment: Country, data: hotelIn({ country: 'Austria' }) })

  expect(cache.readFragment({ fragment: City, id: 'GenericProperty:7' })?.address.city).toBe('Graz')
})

test("looking for a booking that is not known does not spell out the user's other bookings", () => {
  const cache = new AppCache()
  const query = graphql(`
    query ($number: String!) {
      user {
        auth {
          booking(bookingNumber: $number) {
            userComment
          }
        }
      }
    }
  `)
  const booking = { __typename: 'Booking', userComment: 'A quiet room' }
  const auth = { __typename: 'UserAuthQueries', booking }
  const user = { __typename: 'UserQueries', auth }
  cache.writeQuery({ query, variables: { number: '1' }, data: { user } })

  const { missing } = cache.diff({ query, variables: { number: '2' }, optimistic: false })
  expect(missing?.message).toMatch(/booking/)
  expect(missing?.message).not.toMatch(/A quiet room/)
})

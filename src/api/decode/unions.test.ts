/*
 * Checks that the decoder picks the member of a union by `__typename`, against a small schema made
 * up for these tests.
 */
import { parse } from 'graphql'
import { prepareDecoder } from './prepareDecoder'

// Jest lifts this call above the imports, so the schema is replaced before the decoder's modules
// load it.
jest.mock('../schema/wireTypes.json', () => ({
  objects: {
    Query: { result: 'Result!' },
    Hotel: { name: 'String!' },
    Failure: { reason: 'String!' },
  },
  enums: {},
  unions: { Result: ['Hotel', 'Failure'] },
}))

const decode = prepareDecoder(
  parse('{ result { __typename ... on Hotel { name } ... on Failure { reason } } }'),
)

test('each member of a union is checked by its own selection', () => {
  const hotel = { result: { __typename: 'Hotel', name: 'Seeblick' } }
  expect(decode(hotel)).toEqual({ result: { __typename: 'Hotel', name: 'Seeblick' } })
  // A `name` is there, but the type name says Failure, whose own selection requires `reason`.
  expect(() => decode({ result: { __typename: 'Failure', name: 'Seeblick' } })).toThrow(
    'Field reason on type Failure is missing',
  )
})

test('a member that is missing or unknown fails with the name of the union', () => {
  expect(() => decode({ result: { name: 'Seeblick' } })).toThrow('Union Result has no type name')
  expect(() => decode({ result: { __typename: 'Yacht' } })).toThrow(
    'Unknown member of union Result: Yacht',
  )
})

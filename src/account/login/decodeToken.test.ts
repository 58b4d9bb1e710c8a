import { config } from '#/config'
import { decodeToken } from './decodeToken'

beforeEach(() => jest.replaceProperty(config, 'ENV', 'prod'))
afterEach(() => jest.restoreAllMocks())

const tokenOf = (payload: unknown) =>
  `head.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.sign`

test.each(['Zoë ~~~???', 'Жанна >>>???ÿ', 'Čermáková ???>>>'])(
  'reads the currency beside the name %s',
  (firstName) => {
    const token = tokenOf({ firstName, currency: 'CHF' })
    expect(token).toMatch(/[-_]/)
    expect(decodeToken(token)).toEqual({ currency: 'CHF' })
  },
)

test.each([{}, { currency: '' }, { currency: 7 }])('finds no currency in %j', (payload) => {
  expect(decodeToken(tokenOf(payload))).toEqual({})
})

test.each(['secret', tokenOf({}).replace('.sign', ''), 'a.!!.c', 'a.c2VjcmV0.c', tokenOf(null)])(
  'refuses %s without quoting it',
  (token) => expect(() => decodeToken(token)).toThrow(/^The token is unreadable$/),
)

/**
 * Loads the crash reporter with and without an address and watches a mocked kit. Jest lets its
 * mock factories use these outer names because they begin with `mock`.
 */
const mockSettings = { ENV: 'prod', SENTRY_DSN: undefined as string | undefined }
const mockKit = { init: jest.fn(), captureException: jest.fn() }

jest.mock('#/config', () => ({ config: mockSettings }))
jest.mock('@sentry/react-native', () => mockKit)

function startWith(address: string | undefined) {
  mockSettings.SENTRY_DSN = address
  // The reporter decides while it loads whether it is on, so each start sets the address first and
  // then loads a fresh copy.
  jest.resetModules()
  return require('./crashReporter') as typeof import('./crashReporter')
}

it('stays off without an address to report to', () => {
  startWith(undefined).recordError(new Error('unheard'))
  expect(mockKit.init).not.toHaveBeenCalled()
  expect(mockKit.captureException).not.toHaveBeenCalled()
})

it('reports errors, without addresses and breadcrumbs', () => {
  const error = new Error('It broke')
  startWith('https://key@reports.example/1').recordError(error)
  expect(mockKit.captureException).toHaveBeenCalledWith(error)

  const event = { message: 'It broke' }
  const seen = { request: { url: 'https://voyaro.example/?code=1' }, breadcrumbs: [{}] }
  // The mocked kit sends nothing, so the filter given to `init` is called by hand.
  expect(mockKit.init.mock.lastCall[0].beforeSend({ ...event, ...seen })).toEqual(event)
})

import { config } from '#/config'
import { recordError } from '#/platform/reports/crashReporter'
import { reportError } from './reportError'

jest.mock('#/platform/reports/crashReporter')

beforeEach(() => jest.clearAllMocks())

it('warns the developer, and reports nothing', () => {
  config.ENV = 'dev'
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  reportError('disk full', 'Main', 'the cause')
  expect(warn).toHaveBeenCalledWith('Main: disk full', 'the cause')
  expect(recordError).not.toHaveBeenCalled()
})

it.each(['beta', 'prod'])(
  'reports context and message in %s, with the stack of the caller',
  (environment) => {
    config.ENV = environment
    function callerOfTheReport() {
      reportError('disk full', 'Main')
    }
    callerOfTheReport()
    const error = jest.mocked(recordError).mock.calls[0]?.[0]
    expect(error?.message).toBe('Main: disk full')
    expect(error?.stack).toContain('callerOfTheReport')
  },
)

import * as reporter from '@sentry/react-native'
import { config } from '#/config'
import { recordError, startCrashReporter } from './crashReporter.web'
import { crashReporterOptions } from './crashReporterOptions'

jest.mock('@sentry/react-native', () => ({ init: jest.fn(), captureException: jest.fn() }))

it('stays off without an address to report to', async () => {
  recordError(new Error('unheard'))
  await startCrashReporter()
  expect(reporter.init).not.toHaveBeenCalled()
  expect(reporter.captureException).not.toHaveBeenCalled()
})

it('sends no addresses and no breadcrumbs', () => {
  const event = { message: 'It broke', type: undefined }
  const seen = { request: { url: 'https://voyaro.example/?code=1' }, breadcrumbs: [{}] }
  expect(crashReporterOptions().beforeSend?.({ ...event, ...seen }, {})).toEqual(event)
})

it('keeps errors until the reporter is there, even when it first fails to start', async () => {
  config.SENTRY_DSN = 'https://key@reports.example/1'
  jest.mocked(reporter.init).mockImplementationOnce(() => {
    throw new Error('offline')
  })
  const errors = [new Error('first'), new Error('second'), new Error('third')]
  recordError(errors[0]!)
  recordError(errors[1]!)
  await startCrashReporter()
  expect(reporter.captureException).not.toHaveBeenCalled()

  recordError(errors[2]!)
  await startCrashReporter()
  expect(reporter.init).toHaveBeenCalledTimes(2)
  expect(jest.mocked(reporter.captureException).mock.calls.map(([error]) => error)).toEqual(errors)
})

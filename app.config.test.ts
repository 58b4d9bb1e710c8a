import { readBuildSettings } from './app.config'

it.each([
  [{ ENV: 'production' }, 'ENV'],
  [{ API_URL: 'ftp://files.example' }, 'API_URL'],
  [{ UPDATE_URL: 'https://updates.example' }, 'UPDATE_CERTIFICATE'],
  [{ UPDATE_CERTIFICATE: 'updates.pem' }, 'UPDATE_URL'],
])('ends the build of %j with the name %s', (environment, name) => {
  expect(() => readBuildSettings(environment)).toThrow(`Build setting ${name} `)
})

import { readBuildSettings } from './app.config'

it.each([
  [{ ENV: 'production' }, 'ENV'],
  [{ API_URL: 'ftp://files.example' }, 'API_URL'],
  [{ UPDATE_URL: 'https://updates.example' }, 'UPDATE_CERTIFICATE'],
  [{ UPDATE_CERTIFICATE: 'updates.pem' }, 'UPDATE_URL'],
])('ends the build of %j with the name %s', (environment, name) => {
  expect(() => readBuildSettings(environment)).toThrow(`Build setting ${name} `)
})

it('looks for the pictures of the home page on the web site, unless they have an address', () => {
  expect(
    readBuildSettings({
      WEB_URL: 'https://www.voyaro.example/',
      CAMPAIGN_PHONE_URL_PREFIX: 'https://images.example/small-',
    }),
  ).toMatchObject({
    TRANSPORT_BANNER_URL: 'https://www.voyaro.example/pictures/banner/transport.svg',
    CAMPAIGN_PHONE_URL_PREFIX: 'https://images.example/small-',
  })
})

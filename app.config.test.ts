import { readBuildSettings } from './app.config'

const release = {
  ENV: 'prod',
  API_URL: 'https://api.example',
  WEB_URL: 'http://127.0.0.1:4000',
  LINK_HOST: 'links.example',
  INGENICO_HOSTED_PAYMENT_URL_PREFIX: 'https://pay.example/',
  GOOGLE_MAPS_API_KEY_ANDROID: 'key',
  AURELIS_BANK_ACCOUNT_HOLDER: 'Aurelis Ltd',
  AURELIS_BANK_IBAN: 'AT61 1904 3002 3457 3201',
  AURELIS_BANK_BIC: 'BANKATWW',
  CUSTOMER_SERVICE_PHONE: '+43 1 234567',
  AURELIS_FLIGHT_PHONE: '+43 1 234568',
  COMPANY_NAME: 'Voyaro GmbH',
  KELMORA_HOLDING_NAME: 'Kelmora AG',
}

it('lets a release ask the device itself when that is said', () => {
  expect(readBuildSettings(release)).toMatchObject(release)
})

it.each([
  [{ ENV: 'production' }, 'ENV'],
  [{ API_URL: 'ftp://files.example' }, 'API_URL'],
  [{ UPDATE_URL: 'https://updates.example' }, 'UPDATE_CERTIFICATE'],
  [{ UPDATE_URL: 'https://updates.example', UPDATE_CERTIFICATE: 'updates.pem' }, 'ENV'],
  [{ ...release, API_URL: '' }, 'API_URL'],
  [{ ...release, WEB_URL: 'http://localhost.example' }, 'WEB_URL'],
  [{ ...release, ENV: 'beta', LINK_HOST: '' }, 'LINK_HOST'],
  [
    { ...release, INGENICO_HOSTED_PAYMENT_URL_PREFIX: 'http://pay.example/' },
    'INGENICO_HOSTED_PAYMENT_URL_PREFIX',
  ],
  [{ ...release, ENV: 'beta', GOOGLE_MAPS_API_KEY_ANDROID: '' }, 'GOOGLE_MAPS_API_KEY_ANDROID'],
  [{ ...release, AURELIS_BANK_IBAN: '' }, 'AURELIS_BANK_IBAN'],
  [{ BUILD_NUMBER: '1.2' }, 'BUILD_NUMBER'],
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
    TRANSPORT_BANNER_URL: 'https://www.voyaro.example/pictures/banners/night-express.webp',
    CAMPAIGN_PHONE_URL_PREFIX: 'https://images.example/small-',
  })
})

it('leaves the tokens of test accounts out of a build for customers, also when they are set', () => {
  const token = { TEST_TOKEN_AURELIS_VIP: 'secret' }
  expect(readBuildSettings({ ...release, ...token, ENV: 'beta' })).toMatchObject(token)
  const names = Object.keys(readBuildSettings({ ...release, ...token }))
  expect(names.filter((name) => name.startsWith('TEST_TOKEN'))).toEqual([])
})

it.each([
  [{}, 'www.voyaro.example'],
  [
    {
      WEB_URL: 'https://beta.voyaro.example',
      INGENICO_HOSTED_PAYMENT_URL_PREFIX: 'https://pay.example/',
    },
    'beta.voyaro.example',
  ],
])('never takes the name of the payment pages for that of the web site', (environment, name) => {
  expect(readBuildSettings(environment).WEB_DOMAIN).toBe(name)
})

import { execFileSync } from 'node:child_process'

/** Where the built app lies. */
export const appFolder = 'dist/journeys'

/** The built app knows its backend by this name. Each journey leads it to a backend of its own. */
export const backendName = 'backend.localhost'

/**
 * `ENV` is "prod" and not "test", so that people's app is what is tried, with its animations.
 * Analytics and crash reports are off without their keys.
 */
const settings = {
  ENV: 'prod',
  API_URL: `http://${backendName}/graphql`,
  WEB_URL: `http://${backendName}`,
  LINK_HOST: 'www.voyaro.example',
  INGENICO_HOSTED_PAYMENT_URL_PREFIX: `http://${backendName}/hosted/`,
  // No tiles lie there: a journey reaches nothing outside the machine.
  MAP_TILES_URL: `http://${backendName}/tiles/{z}/{x}/{y}.png`,
  GOOGLE_MAPS_API_KEY_ANDROID: 'none',
  AURELIS_BANK_ACCOUNT_HOLDER: 'Aurelis Example Ltd',
  AURELIS_BANK_IBAN: 'AT00 0000 0000 0000 0000',
  AURELIS_BANK_BIC: 'EXAMPLE0XXX',
  CUSTOMER_SERVICE_PHONE: '+44 20 7946 0123',
  AURELIS_FLIGHT_PHONE: '+44 20 7946 0456',
  COMPANY_NAME: 'Voyaro Sample Travel GmbH',
  KELMORA_HOLDING_NAME: 'Kelmora Holdings',
}

/** Builds the app as it is published. While only a journey changes, `KEEP_BUILD=1` saves the wait. */
export default function buildApp() {
  if (process.env.KEEP_BUILD) return
  const target = ['--platform', 'web', '--output-dir', appFolder]
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'export', ...target], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      ...settings,
      NODE_ENV: 'production',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
  })
}

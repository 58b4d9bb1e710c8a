import { execFileSync } from 'node:child_process'
import { resolve } from 'node:path'

/** The rest of what a build for customers has to be given. */
const ownSettings = {
  GOOGLE_MAPS_API_KEY_ANDROID: 'none',
  AURELIS_BANK_ACCOUNT_HOLDER: 'Aurelis Example Ltd',
  AURELIS_BANK_IBAN: 'AT00 0000 0000 0000 0000',
  AURELIS_BANK_BIC: 'EXAMPLE0XXX',
  CUSTOMER_SERVICE_PHONE: '+44 20 7946 0123',
  AURELIS_FLIGHT_PHONE: '+44 20 7946 0456',
  COMPANY_NAME: 'Voyaro Sample Travel GmbH',
  KELMORA_HOLDING_NAME: 'Kelmora Holdings',
}

/** Builds a project of this repository for the browser, as it is published. */
export function exportForBrowser(project, folder, settings = {}) {
  const expo = resolve('node_modules/expo/bin/cli')
  const target = ['--platform', 'web', '--output-dir', resolve(folder)]
  execFileSync(process.execPath, [expo, 'export', ...target], {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      ENV: 'prod',
      API_URL: 'http://localhost:4000/graphql',
      WEB_URL: 'http://localhost:4000',
      INGENICO_HOSTED_PAYMENT_URL_PREFIX: 'http://localhost:4000/hosted/',
      LINK_HOST: 'www.voyaro.example',
      ...ownSettings,
      NODE_ENV: 'production',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...settings,
    },
  })
}

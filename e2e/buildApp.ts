import { exportForBrowser } from '../scripts/exportForBrowser.mjs'

/** Where the built app lies. */
export const appFolder = 'dist/journeys'

/** The built app knows its backend by this name. Each journey leads it to a backend of its own. */
export const backendName = 'backend.localhost'

/**
 * Builds the app as it is published. `ENV` is "prod" and not "test", so that people's app is what is
 * tried, with its animations. Analytics and crash reports are off without their keys. While only a journey
 * changes, `KEEP_BUILD=1` saves the wait.
 */
export default function buildApp() {
  if (process.env.KEEP_BUILD) return
  exportForBrowser('.', appFolder, {
    API_URL: `http://${backendName}/graphql`,
    WEB_URL: `http://${backendName}`,
    INGENICO_HOSTED_PAYMENT_URL_PREFIX: `http://${backendName}/hosted/`,
    // No tiles lie there: a journey reaches nothing outside the machine.
    MAP_TILES_URL: `http://${backendName}/tiles/{z}/{x}/{y}.png`,
  })
}

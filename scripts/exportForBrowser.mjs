import { execFileSync } from 'node:child_process'
import { resolve } from 'node:path'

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
      LINK_HOST: 'www.voyaro.example',
      NODE_ENV: 'production',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...settings,
    },
  })
}

import { execFileSync } from 'node:child_process'
import { type FullConfig } from '@playwright/test'

/** Where the code for the phones of a platform lies. */
export const bundleFolder = (platform: string) => `dist/${platform}`

/**
 * Exports the code as a phone's compiler gets it, which can still be run here. While only a walk
 * changes, `KEEP_BUILD=1` saves the wait.
 */
export default function exportBundle({ projects: [phones] }: FullConfig) {
  if (process.env.KEEP_BUILD) return
  const platform = phones!.name
  const target = ['--platform', platform, '--output-dir', bundleFolder(platform)]
  execFileSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', ...target, '--no-bytecode', '--no-minify'],
    {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  )
}

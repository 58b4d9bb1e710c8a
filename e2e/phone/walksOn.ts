import { defineConfig } from '@playwright/test'
import { type Platform } from './Phone'

export function walksOn(platform: Platform) {
  return defineConfig({
    testMatch: '*.walk.ts',
    globalSetup: './exportBundle.ts',
    projects: [{ name: platform }],
    fullyParallel: true,
    workers: 2,
    forbidOnly: true,
    outputDir: `../../test-results/${platform}`,
    reporter: [['list'], ['json', { outputFile: `../../test-results/${platform}.json` }]],
    // Other checks may run beside the walks and take the machine's time.
    timeout: 180_000,
    expect: { timeout: 45_000 },
  })
}

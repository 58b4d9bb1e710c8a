import { defineConfig } from '@playwright/test'

export default defineConfig({
  testMatch: '*.journey.ts',
  globalSetup: './buildApp.ts',
  fullyParallel: true,
  forbidOnly: true,
  outputDir: '../test-results/journeys',
  reporter: [['list'], ['json', { outputFile: '../test-results/journeys.json' }]],
  // Other checks may run beside the journeys and take the machine's time.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    trace: 'retain-on-failure',
  },
})

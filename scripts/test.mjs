/** `npm test`: all that must hold before a change lands. */
import { spawn } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { installChromium } from './chromium.mjs'
import { setUp } from './setUp.mjs'

/** What one of the checks below may take, in bytes. */
const memoryPerCheck = 2 ** 31

const total = { passed: 0, failed: 0, skipped: 0 }
const complaints = []

setUp()
await installChromium()
rmSync('test-results', { recursive: true, force: true })

await sideBySide([
  {
    name: 'Bundle for the browser, and journeys in it',
    command: 'playwright test --config e2e',
    count: () => countJourneys('journeys.json'),
  },
  {
    name: 'Bundle for Android, and walks with it',
    command: 'playwright test --config e2e/phone/android.config.ts',
    count: () => countJourneys('android.json'),
  },
  {
    name: 'Bundle for iOS, and walks with it',
    command: 'playwright test --config e2e/phone/ios.config.ts',
    count: () => countJourneys('ios.json'),
  },
  { name: 'Lint', command: 'eslint --max-warnings 0 .' },
  { name: 'Types', command: 'tsc --noEmit' },
  { name: 'Documents', command: 'gql.tada check' },
  { name: 'Formatting', command: 'prettier --check --log-level warn .' },
])
// These take all cores themselves, and do not wait long for what the app should show.
await check({
  name: 'Unit and component tests',
  command: 'jest --json --outputFile test-results/jest.json',
  count: countUnitTests,
})

for (const complaint of complaints) console.log(complaint)
const { passed, failed, skipped } = total
console.log(`\n${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`)
process.exitCode = failed ? 1 : 0

/** Runs as many checks at once as the free memory allows, the first ones first. */
async function sideBySide(checks) {
  const places = Math.max(1, Math.floor(process.availableMemory() / memoryPerCheck))
  const checkTheNext = async () => {
    while (checks.length) await check(checks.shift())
  }
  await Promise.all(Array.from({ length: places }, checkTheNext))
}

/**
 * Runs a command and keeps what it prints for the case that it fails. The test runners have their
 * tests counted; any other failure counts as one.
 */
async function check({ name, command, count = () => ({}) }) {
  const start = Date.now()
  const { ending, output } = await run(command)
  const { passed = 0, failed = 0, skipped = 0 } = count()
  const hasFailed = ending !== 0 || failed > 0
  total.passed += passed
  total.failed += hasFailed ? Math.max(1, failed) : 0
  total.skipped += skipped
  console.log(`${hasFailed ? '✗' : '✓'} ${name} (${Math.round((Date.now() - start) / 1000)} s)`)
  if (hasFailed) complaints.push(`\n✗ ${name}: "${command}" ended with ${ending}\n\n${output}`)
}

function run(command) {
  let output = ''
  const child = spawn(command, {
    shell: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  })
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => (output += text))
  }
  return new Promise((resolve) => {
    child.on('close', (code, signal) => resolve({ ending: code ?? signal, output }))
  })
}

function countUnitTests() {
  const report = readReport('jest.json')
  return {
    passed: report?.numPassedTests,
    failed: report && report.numFailedTests + report.numRuntimeErrorTestSuites,
    skipped: report && report.numPendingTests + report.numTodoTests,
  }
}

function countJourneys(report) {
  const stats = readReport(report)?.stats
  return {
    passed: stats && stats.expected + stats.flaky,
    failed: stats?.unexpected,
    skipped: stats?.skipped,
  }
}

function readReport(name) {
  const file = `test-results/${name}`
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined
}

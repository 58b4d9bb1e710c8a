/** `npm test`: all that must hold before a change lands, in this order, up to the first failure. */
import { spawn } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { installChromium } from './chromium.mjs'
import { installPackages } from './installPackages.mjs'

installPackages()
await installChromium()
rmSync('test-results', { recursive: true, force: true })

await check({ 'Generated files': 'node scripts/checkGeneratedFiles.mjs' })
await check({
  Types: 'tsc --noEmit',
  Lint: 'eslint --max-warnings 0 .',
  Formatting: 'prettier --check --log-level warn .',
  Documents: 'gql.tada check',
})
await check({ 'Unit and component tests': 'jest --json --outputFile test-results/jest.json' })
await check({ 'Browser journeys': 'playwright test --config e2e' })
await check({
  'Bundles for Android and iOS':
    'expo export --platform android --platform ios --output-dir dist/phones',
})
finish()

/** Runs commands side by side. What they print is shown only if they fail. */
async function check(commands) {
  const results = await Promise.all(
    Object.entries(commands).map(async ([name, command]) => ({ name, ...(await run(command)) })),
  )
  for (const { name, seconds, isPassed } of results) {
    console.log(`${isPassed ? '✓' : '✗'} ${name} (${seconds} s)`)
  }
  const failures = results.filter(({ isPassed }) => !isPassed)
  for (const { name, output } of failures) console.log(`\n✗ ${name} failed:\n\n${output}`)
  if (failures.length) finish(1)
}

function run(command) {
  const start = Date.now()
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
    child.on('close', (code) => {
      resolve({ isPassed: code === 0, output, seconds: Math.round((Date.now() - start) / 1000) })
    })
  })
}

/** Ends with the number of tests, as the two test runners have reported it. */
function finish(exitCode = 0) {
  const jest = readReport('jest.json')
  const journeys = readReport('journeys.json')?.stats
  const passed = sum(jest?.numPassedTests, journeys?.expected, journeys?.flaky)
  const failed = sum(jest?.numFailedTests, jest?.numRuntimeErrorTestSuites, journeys?.unexpected)
  const skipped = sum(jest?.numPendingTests, jest?.numTodoTests, journeys?.skipped)
  if (jest) console.log(`\n${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`)
  process.exit(exitCode)
}

function readReport(name) {
  const file = `test-results/${name}`
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined
}

function sum(...counts) {
  return counts.reduce((total, count = 0) => total + count, 0)
}

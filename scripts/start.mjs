/** `npm start`: the embedded backend and the app for the browser, side by side until Ctrl+C. */
import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { setTimeout as wait } from 'node:timers/promises'
import { setUp } from './setUp.mjs'

const appPort = process.env.PORT || '8081'
const backendPort = process.env.BACKEND_PORT || '4000'
const appAddress = `http://localhost:${appPort}`
const backendAddress = `http://localhost:${backendPort}`

/** What the two say when all is well. */
const chatter = [
  /^The embedded backend answers/,
  /^(Starting|Using|React Compiler enabled|Waiting on|Logs for your project|Web Bundled)/,
  /React (Native )?DevTools/,
  /Running application "main"|"rootTag"|^Development-level warnings|^Performance optimizations/,
  // Functions travel as route parameters. The warning is for apps that store their routes.
  /Non-serializable values were found| > params\.\w+ \(Function\)$|^This can break usage such as/,
  /^\s*at .*node_modules/,
  /^\s*$/,
]

const running = new Set()
let isStopping = false

await refuseIfUnusable(appPort, 'PORT')
await refuseIfUnusable(backendPort, 'BACKEND_PORT')
setUp()

console.log('Starting Voyaro …')
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop)
run('The backend', ['--import', 'tsx', 'backend/server.ts'], { PORT: backendPort })
const reach = process.env.NETWORK ? '--lan' : '--localhost'
run('The app', ['node_modules/expo/bin/cli', 'start', '--port', appPort, reach], {
  API_URL: process.env.API_URL || `${backendAddress}/graphql`,
  WEB_URL: process.env.WEB_URL || backendAddress,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
})

const [page] = await Promise.all([answerOf(appAddress), answerOf(backendAddress)])
await prepareCode(page)
console.log(`Voyaro is ready: ${appAddress} (Ctrl+C ends it)`)

function run(name, args, settings) {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...settings },
    stdio: ['ignore', 'pipe', 'pipe'],
  })
  running.add(child)
  for (const output of [child.stdout, child.stderr]) {
    createInterface(output).on('line', (line) => {
      if (!chatter.some((pattern) => pattern.test(line))) console.log(line)
    })
  }
  child.on('close', () => {
    running.delete(child)
    if (!isStopping) {
      console.error(`${name} has ended, so Voyaro stops. The reason stands above.`)
      process.exitCode = 1
      stop()
    }
    if (!running.size) process.exit()
  })
}

function stop() {
  isStopping = true
  for (const child of running) child.kill()
  if (!running.size) process.exit()
}

async function refuseIfUnusable(port, setting) {
  try {
    await fetch(`http://localhost:${port}`, { signal: AbortSignal.timeout(2000) })
  } catch ({ cause }) {
    if (cause?.code === 'ECONNREFUSED') return
  }
  // Browsers open no page at some ports, such as 4190, and neither does Node's fetch.
  console.error(
    `Port ${port} is taken, or closed to browsers. Choose another one: ${setting}=… npm start`,
  )
  process.exit(1)
}

async function answerOf(address) {
  for (;;) {
    try {
      return await (await fetch(address)).text()
    } catch {
      await wait(200)
    }
  }
}

/** The first request for the code takes the bundler a while; the first visitor need not wait for it. */
async function prepareCode(page) {
  const script = /<script src="([^"]+)"/.exec(page)?.[1].replaceAll('&amp;', '&')
  if (script) await answerOf(new URL(script, appAddress))
}

import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { type IncomingMessage, request } from 'node:http'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'

let server: ChildProcess
let address: string

beforeAll(async () => {
  server = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'server.ts')], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const [line] = await once(server.stdout!, 'data')
  address = /http:\S+/.exec(String(line))![0]
}, 30_000)

afterAll(async () => {
  server.kill()
  await once(server, 'exit')
})

async function send(path: string, method = 'GET', headers = {}, body = '') {
  const [response]: IncomingMessage[] = await once(
    request(address + path, { method, headers }).end(body),
    'response',
  )
  return { status: response!.statusCode, text: await text(response!) }
}

async function ask(query: string, headers = {}) {
  const body = JSON.stringify({ query })
  const json = { 'Content-Type': 'application/json' }
  return JSON.parse((await send('/graphql', 'POST', { ...json, ...headers }, body)).text)
}

test('answers and refusals reach the app as they are', async () => {
  const query = '{ configuration { maxBookableDays } }'
  expect(await ask(query)).toEqual({ data: { configuration: { maxBookableDays: 30 } } })
  expect(await ask(query, { 'x-native-app-version': '0.4.0' })).toMatchObject({
    errors: [{ extensions: { code: 'NATIVE_APP_NEEDS_UPGRADE' } }],
  })
})

test('a session can be ended from outside', async () => {
  const headers = { Authorization: 'Bearer session-of-ida' }
  const query = '{ user { auth { current { isBetaTester } } } }'
  expect(await ask(query, headers)).toMatchObject({ data: {} })
  expect(await send('/sessions/session-of-ida', 'DELETE')).toMatchObject({ status: 204 })
  expect(await ask(query, headers)).toMatchObject({
    errors: [{ extensions: { code: 'NOT_AUTHORIZED' } }],
  })
})

test('the campaign can be started and ended from outside', async () => {
  const isActive = async () =>
    (await ask('{ configuration { campaignIsActive } }')).data.configuration.campaignIsActive
  expect(await send('/campaign')).toMatchObject({ status: 405 })
  expect(await isActive()).toBe(false)
  await send('/campaign', 'PUT')
  expect(await isActive()).toBe(true)
  await send('/campaign', 'DELETE')
  expect(await isActive()).toBe(false)
})

test('pictures are where the answers say', async () => {
  const { data } = await ask('{ homePageBanners { banners { imageMobileUrl } } }')
  for (const { imageMobileUrl } of data.homePageBanners.banners) {
    const picture = await send(imageMobileUrl.replace(address, ''))
    expect(picture).toEqual({ status: 200, text: expect.stringContaining('WEBP') })
  }
})

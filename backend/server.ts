import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { type AddressInfo } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'
import { createHandler } from 'graphql-http/lib/use/http'
import { servePage } from './pages/servePage'
import { loadPicture } from './pictures/loadPicture'
import { prepareHome } from './prepareHome'
import { createBackend } from './schema'
import { serveCard, serveLedger, switchMaintenance } from './servePayments'

/** With 0 the system chooses a free port. */
const port = readNumber('PORT', 4000)
/** Its sessions are published: other machines reach it only when that is wanted. */
const host = process.env.NETWORK ? undefined : '127.0.0.1'
/** Milliseconds that every answer takes longer. */
const latency = readNumber('LATENCY', 0)

const backend = createBackend({
  campaignIsActive: readNumber('CAMPAIGN', 0) > 0,
  onMail: ({ to, subject, link }) => console.log(`Mail to ${to}: ${subject}\n  ${link}`),
  onSms: (phone, text) => console.log(`SMS to ${phone}: ${text}`),
})
const answerOperation = createHandler({
  onSubscribe: async ({ raw }, params) => ({
    // Only with this key does the handler take a refusal, which has no data, for an answer.
    data: undefined,
    ...(await backend.execute({ ...params, headers: raw.headers })),
  }),
})

const server = createServer((request, response) => {
  answer(request, response).catch((error) => {
    console.error(error)
    if (!response.headersSent) response.writeHead(500)
    response.end()
  })
})

server.on('error', (error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE'
  stop(isTaken ? `Port ${port} is taken. Set PORT to another one.` : error.message)
})
server.listen(port, host, () => {
  const { port } = server.address() as AddressInfo
  console.log(`The embedded backend answers at http://localhost:${port}`)
  prepareHome().catch(console.error)
})

for (const signal of ['SIGTERM', 'SIGINT'] as const) process.once(signal, () => server.close())

async function answer(request: IncomingMessage, response: ServerResponse) {
  const { pathname, search } = new URL(request.url ?? '/', 'http://localhost')
  const [, area, ...rest] = pathname.split('/')
  const path = rest.join('/')

  response.setHeader('Access-Control-Allow-Origin', '*')
  if (request.method === 'OPTIONS') return allowEverything(request, response)
  if (latency) await wait(latency)

  switch (area) {
    case 'graphql':
      return answerOperation(request, response)
    case 'pictures':
      return sendPicture(path + search, response)
    case 'sessions':
      return changeSession(path, request.method, response)
    case 'campaign':
      return switchCampaign(request.method, response)
    case 'offers':
      return makeOffer(path, request.method, response)
    case 'cards':
      return serveCard(path, request, response, backend)
    case 'payments':
      return serveLedger(response, backend)
    case 'maintenance':
      return switchMaintenance(path, request.method, response, backend)
    default:
      return servePage(request, response, backend)
  }
}

/** A browser asks before it sends headers of ours to another address than the app's. */
function allowEverything(request: IncomingMessage, response: ServerResponse) {
  response
    .writeHead(204, {
      'Access-Control-Allow-Methods': 'GET, HEAD, POST, PUT, DELETE',
      'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
      'Access-Control-Max-Age': '86400',
    })
    .end()
}

async function sendPicture(path: string, response: ServerResponse) {
  const picture = await loadPicture(path)
  if (picture === undefined) return send(response, 404, 'text/plain', 'There is no such picture.')
  response.setHeader('Cache-Control', 'public, max-age=86400')
  send(response, 200, picture.type, picture.content)
}

/** Lets a person, or a journey in the browser, see what happens when a session has ended. */
function changeSession(token: string, method: string | undefined, response: ServerResponse) {
  const change = { DELETE: backend.endSession, PUT: backend.reopenSession }[method ?? '']
  if (!change) return send(response, 405, 'text/plain', 'DELETE ends a session, PUT opens it.')
  response.writeHead(change(token) ? 204 : 404).end()
}

function switchCampaign(method: string | undefined, response: ServerResponse) {
  if (method !== 'PUT' && method !== 'DELETE') {
    return send(response, 405, 'text/plain', 'PUT starts the campaign, DELETE ends it.')
  }
  backend.switchCampaign(method === 'PUT')
  response.writeHead(204).end()
}

function makeOffer(bookingNumber: string, method: string | undefined, response: ServerResponse) {
  if (method !== 'PUT') return send(response, 405, 'text/plain', 'PUT makes an offer.')
  response.writeHead(backend.makeOffer(bookingNumber) ? 204 : 404).end()
}

function send(response: ServerResponse, status: number, type: string, body: string | Buffer) {
  response.writeHead(status, { 'Content-Type': type }).end(body)
}

function readNumber(name: string, byDefault: number) {
  const text = process.env[name]
  if (!text) return byDefault
  if (!/^\d{1,5}$/.test(text)) stop(`${name} must be a whole number, but is "${text}".`)
  return Number(text)
}

function stop(message: string): never {
  console.error(message)
  process.exit(1)
}

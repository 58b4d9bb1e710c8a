import { type IncomingMessage, type ServerResponse } from 'node:http'
import { json } from 'node:stream/consumers'
import { type Backend } from './schema'
import { paymentFlows } from './world/payments/conditions'

/** Plays the card provider: GET looks a payment up, POST tells how its card is to fare. */
export async function serveCard(
  secret: string,
  request: IncomingMessage,
  response: ServerResponse,
  backend: Backend,
) {
  const body = request.method === 'POST' ? await json(request).catch(() => undefined) : undefined
  const outcome = body && typeof body === 'object' && 'outcome' in body ? body.outcome : undefined
  const intent = backend.answerCard(secret, outcome)
  sendJson(response, intent ? 200 : 404, intent ?? { error: 'There is no such payment.' })
}

export function serveLedger(response: ServerResponse, backend: Backend) {
  sendJson(response, 200, backend.ledger())
}

/** PUT takes the ways to pay out of service that the path lists with commas; DELETE ends that. */
export function switchMaintenance(
  path: string,
  method: string | undefined,
  response: ServerResponse,
  backend: Backend,
) {
  const names = path.split(',')
  const flows = paymentFlows.filter((flow) => names.includes(flow))
  if (method === 'DELETE') backend.startMaintenance([])
  else if (method === 'PUT' && flows.length === names.length) backend.startMaintenance(flows)
  else return sendJson(response, 400, { error: `PUT some of ${paymentFlows.join()}, or DELETE.` })
  response.writeHead(204).end()
}

function sendJson(response: ServerResponse, status: number, value: unknown) {
  response
    .writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' })
    .end(JSON.stringify(value, undefined, 2))
}

import { act } from '@testing-library/react-native'
import { createBackend, type Backend, type Operation } from '../backend/schema'
import { config } from '#/config'

export interface Network {
  backend: Backend
  /** Without it nothing answers, neither the backend nor the web site. */
  isUp: boolean
  /** What was asked, oldest first. */
  operations: Operation[]
}

/**
 * Puts an embedded backend of its own at the addresses of the build settings, so that a test runs
 * the app's real client against real answers.
 */
export function createNetwork(backend = createBackend()): Network {
  const network: Network = { backend, isUp: true, operations: [] }
  global.fetch = async (address, { body, headers } = {}) => {
    if (!network.isUp) throw new TypeError('Network request failed')
    const [, clientSecret] = /\/cards\/(.+)/.exec(String(address)) ?? []
    if (clientSecret) {
      const intent = network.backend.answerCard(
        clientSecret,
        JSON.parse(String(body ?? '{}')).outcome,
      )
      return new Response(JSON.stringify(intent), { status: intent ? 200 : 404 })
    }
    if (address !== config.API_URL) return new Response()
    const { query, variables } = JSON.parse(String(body))
    const operation = { query, variables, headers: headers as Record<string, string> }
    network.operations.push(operation)
    const answer = await network.backend.execute(operation)
    return new Response(JSON.stringify(answer), { headers: { 'content-type': 'application/json' } })
  }
  return network
}

/** From now on, each value with one of these names is sent as this function makes it. Nothing stays nothing. */
export function changeAnswers<Value>(
  backend: Backend,
  names: string[],
  change: (value: Value) => Value,
) {
  const { execute } = backend
  backend.execute = async (operation) =>
    JSON.parse(JSON.stringify(await execute(operation)), (name, value) =>
      value !== null && names.includes(name) ? change(value) : value,
    )
}

/** Keeps back the answers to what has this text in its operation, until the result is called. */
export function holdAnswers({ backend }: Pick<Network, 'backend'>, text = '') {
  const { execute } = backend
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  backend.execute = async (operation) => {
    if (JSON.stringify([operation.query, operation.variables]).includes(text)) await released
    return execute(operation)
  }
  return release
}

/** Gives the app the turns in which it deals with an answer. A slow machine needs no more of them. */
export const letAnswersArrive = () =>
  act(async () => {
    for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve))
  })

/** Keeps all answers back. Each function of the list lets one through, oldest first. */
export function holdEachAnswer() {
  const held: (() => void)[] = []
  const answer = global.fetch
  global.fetch = async (address, options) => {
    const response = await answer(address, options)
    if (options?.body) await new Promise<void>((release) => held.push(release))
    return response
  }
  return held
}

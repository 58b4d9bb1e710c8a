import { createBackend, type Backend } from '../backend/schema'
import { config } from '../src/config'

interface Network {
  backend: Backend
  /** Without it nothing answers, neither the backend nor the web site. */
  isUp: boolean
  /** The headers of the operations that were asked, oldest first. */
  requests: Record<string, string>[]
}

/**
 * Puts an embedded backend of its own at the addresses of the build settings, so that a test runs
 * the app's real client against real answers.
 */
export function createNetwork(): Network {
  const network: Network = { backend: createBackend(), isUp: true, requests: [] }
  global.fetch = async (address, { body, headers } = {}) => {
    if (!network.isUp) throw new TypeError('Network request failed')
    if (address !== config.API_URL) return new Response()
    network.requests.push(headers as Record<string, string>)
    const { query, variables } = JSON.parse(String(body))
    const answer = await network.backend.execute({
      query,
      variables,
      headers: headers as Record<string, string>,
    })
    return new Response(JSON.stringify(answer), { headers: { 'content-type': 'application/json' } })
  }
  return network
}

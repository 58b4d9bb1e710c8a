import { spawn, type ChildProcess } from 'node:child_process'
import { randomInt } from 'node:crypto'
import { createSocket } from 'node:dgram'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { expect } from '@playwright/test'
import { type LedgerEntry } from '../backend/world/payments/ledger'
import { backendName } from './buildApp'

export class Backend {
  private server?: ChildProcess
  private output = ''

  constructor(readonly port: number) {}

  /** `settings` are those of backend/README.md, such as `LATENCY`. */
  async start(settings: Record<string, string> = {}) {
    this.server = spawn(process.execPath, ['--import', 'tsx', 'backend/server.ts'], {
      env: { ...process.env, ...settings, PORT: String(this.port) },
      stdio: ['ignore', 'pipe', 'inherit'],
    })
    this.server.stdout!.on('data', (text) => (this.output += text))
    const ended = once(this.server, 'exit').then(() => {
      throw new Error('The backend has not started')
    })
    await Promise.race([once(this.server.stdout!, 'data'), ended])
  }

  /** Then nothing answers any more: the app has no connection. */
  async stop() {
    if (this.server?.kill()) await once(this.server, 'exit')
    this.server = undefined
  }

  /** Waits for a mail to this address, and gives the link of the latest. */
  async linkMailedTo(email: string) {
    await expect.poll(() => this.output).toContain(`Mail to ${email}:`)
    return this.output
      .split(`Mail to ${email}:`)
      .at(-1)!
      .match(/http\S+/)![0]
  }

  async switchCampaign(isActive: boolean) {
    const method = isActive ? 'PUT' : 'DELETE'
    await fetch(`http://localhost:${this.port}/campaign`, { method })
  }

  /** All payments since the start, with what each has charged and its PIN. */
  async ledger(): Promise<LedgerEntry[]> {
    return (await fetch(`http://localhost:${this.port}/payments`)).json()
  }

  /** The address under which the journey itself reaches what the app asks of the backend. */
  addressOf(appRequest: string) {
    return appRequest.replace(backendName, `localhost:${this.port}`)
  }

  async endSession(token: string) {
    await fetch(`http://localhost:${this.port}/sessions/${token}`, { method: 'DELETE' })
  }
}

/**
 * It stays free while the backend is stopped: it lies below those that the system hands out by itself, and
 * the socket, which takes nothing from the backend, claims its number until this process ends.
 */
export async function findFreePort(): Promise<number> {
  const port = randomInt(20_000, 30_000)
  try {
    await once(createSocket('udp4').unref().bind(port), 'listening')
    const server = createServer().listen(port)
    await once(server, 'listening')
    server.close()
    return port
  } catch {
    return findFreePort()
  }
}

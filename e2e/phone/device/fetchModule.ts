import { type Phone } from '../Phone'
import { SharedObject } from './sharedObjects'

interface Options {
  method: string
  headers: [string, string][]
}

/** The native half of `fetch`: real requests, while the phone has a connection. */
export function fetchModule(phone: Phone) {
  return {
    NativeResponse,
    NativeRequest: class extends SharedObject {
      private stop = new AbortController()

      constructor(private response: NativeResponse) {
        super()
      }

      async start(address: string, options: Options, body: Uint8Array | null) {
        if (!phone.hasConnection) throw 'There is no connection.'
        await new Promise<void>((resolve, reject) => {
          phone.openRequests.add(reject)
          this.ask(address, options, body).then(resolve, reject)
        })
      }

      private async ask(address: string, { method, headers }: Options, body: Uint8Array | null) {
        const { signal } = this.stop
        const answer = address.startsWith(phone.backend)
          ? await fetch(address, { method, headers, body: body?.slice(), signal })
          : await phone.cardKit.answerAsProvider(address)
        const request = new TextDecoder().decode(body ?? undefined)
        await phone.awaitRelease(request)
        this.response.answer = answer
        this.response.bytes = new Uint8Array(await answer.arrayBuffer())
        phone.answered.push(request)
      }

      cancel() {
        this.stop.abort()
      }
    },
  }
}

class NativeResponse extends SharedObject {
  answer?: Response
  bytes = new Uint8Array()

  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])]
  }

  get status() {
    return this.answer?.status ?? -1
  }

  get statusText() {
    return this.answer?.statusText ?? ''
  }

  get url() {
    return this.answer?.url ?? ''
  }

  async startStreaming() {
    return this.bytes
  }

  cancelStreaming() {}

  async arrayBuffer() {
    return this.bytes.buffer
  }

  async text() {
    return new TextDecoder().decode(this.bytes)
  }
}

import { type PaymentIntent } from '#/platform/card/cardTypes'
import { type Phone } from '../Phone'
import { obedient } from './obedient'

/**
 * "answerLost": the card is charged, but the connection goes before the app hears of it.
 * "checkClosed": the page of the bank's own check closes before the customer has agreed there.
 */
type CardOutcome = 'accepted' | 'declined' | 'answerLost' | 'checkClosed'

/** The card provider's kit, with the embedded backend as the provider. */
export class CardKit {
  nextOutcome: CardOutcome = 'accepted'
  hasKey = false
  /** In the bank's own app, after its page has closed. */
  agreeToCheck = async () => {}

  constructor(private phone: Phone) {}

  readonly nativeModule = obedient({
    getConstants: () => ({ API_VERSIONS: {}, SYSTEM_INFO: {} }),
    initialise: async () => void (this.hasKey = true),
    confirmPayment: async (clientSecret: string) => {
      const outcome = this.nextOutcome === 'declined' ? 'declined' : 'accepted'
      const charge = () =>
        this.ask(clientSecret, { method: 'POST', body: JSON.stringify({ outcome }) })
      if (this.nextOutcome === 'checkClosed') {
        this.agreeToCheck = async () => void (await charge())
        return { error: { ...failure, code: 'Canceled', message: 'The check was closed.' } }
      }
      const paymentIntent = await charge()
      if (this.nextOutcome === 'accepted') return { paymentIntent }
      if (this.nextOutcome === 'declined') return { error: refusal }
      this.phone.hasConnection = false
      return { error: { ...failure, message: 'IOException during API request' } }
    },
    retrievePaymentIntent: async (clientSecret: string) => {
      if (this.phone.hasConnection) return { paymentIntent: await this.ask(clientSecret) }
      if (this.phone.platform === 'ios') return { error: { ...failure, message: 'Offline' } }
      this.phone.crash('The kit was asked for a payment without a connection.')
      return {}
    },
  })

  /** The app can also ask the provider itself, without the kit. */
  async answerAsProvider(address: string) {
    const { origin, searchParams } = new URL(address)
    const secret = searchParams.get('client_secret')
    if (origin !== 'https://api.stripe.com' || !secret) throw new Error(`Nobody is at ${address}.`)
    const { id, status } = await this.ask(secret)
    const isBeingChecked = this.nextOutcome === 'checkClosed'
    return Response.json({
      id,
      status: inWordsOfProvider(isBeingChecked ? 'RequiresAction' : status),
    })
  }

  private async ask(clientSecret: string, request?: RequestInit) {
    const answer = await fetch(`${this.phone.backend}/cards/${clientSecret}`, request)
    return (await answer.json()) as PaymentIntent
  }
}

/** "requires_capture" for the kit's "RequiresCapture". */
const inWordsOfProvider = (status: string) =>
  status.replace(/\B[A-Z]/g, (letter) => `_${letter}`).toLowerCase()

const failure = { code: 'Failed', declineCode: null, type: null, stripeErrorCode: null }
const refusal = {
  ...{ code: 'Failed', message: 'Your card was declined.', declineCode: 'generic_decline' },
  ...{ type: 'card_error', stripeErrorCode: 'card_declined' },
}

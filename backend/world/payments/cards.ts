import { type World } from '../world'
import { capture } from './capture'
import { isBooked, type Payment } from './payment'

/** A payment as the card provider knows it. */
export interface PaymentIntent {
  id: string
  status: 'RequiresPaymentMethod' | 'Processing' | 'Succeeded' | 'Canceled'
}

export const intentIdOf = ({ id }: Payment) => `pi_${id}`
export const clientSecretOf = (payment: Payment) =>
  `${intentIdOf(payment)}_secret_${payment.secret}`

/**
 * Plays the card provider, which is told no card but only how it is to fare. Without an outcome the
 * payment is just looked up. After a declined card another one can be tried.
 */
export function answerCard(
  world: World,
  clientSecret: string,
  outcome?: unknown,
): PaymentIntent | undefined {
  const payment = world.till.payments.find(
    (each) => each.flow === 'STRIPE' && clientSecretOf(each) === clientSecret,
  )
  if (!payment) return undefined
  if (outcome === 'accepted' && payment.state.kind === 'open') capture(payment, world)
  return { id: intentIdOf(payment), status: statusOf(payment) }
}

function statusOf(payment: Payment): PaymentIntent['status'] {
  if (payment.state.kind === 'open') return 'RequiresPaymentMethod'
  if (payment.state.kind === 'abandoned') return 'Canceled'
  // A booking that fails after the card was accepted is told of by the payment's status.
  return isBooked(payment) ? 'Succeeded' : 'Processing'
}

/*
 * Decides whether a user may book a property and, if so, which ways to pay are open and whether a
 * deposit is enough. A refusal is looked for first and leaves the list of flows empty. Otherwise
 * the flows come from one fixed table, narrowed by the kind of property and by the maintenance set
 * that the caller's till holds at that moment.
 */
import { type InputOf } from '../../inputOf'
import { type Day } from '../days'
import { type ClubProperty } from '../hotels/club'
import { type Hotel } from '../hotels/hotels'
import { isCheckoutEnabled } from '../hotels/properties'
import { type User } from '../users'

export type PaymentFlow = InputOf<'PaymentFlow'>

/** Who is offered each way to pay. */
const offers: Record<PaymentFlow, 'everybody' | 'the club' | 'nobody'> = {
  STRIPE: 'everybody',
  PAYPAL: 'everybody',
  DIRECT_PAYMENT: 'the club',
  KELMORA_PSP: 'everybody',
  INGENICO_HOSTED_CHECKOUT: 'everybody',
  INGENICO_PAYMENT: 'nobody',
}

/**
 * Follows the order of the table above, and so does the list in the conditions.
 */
export const paymentFlows = Object.keys(offers) as PaymentFlow[]

export interface Conditions {
  /** Present when the user may not book this. */
  refusal?: { reason?: string; helps?: ('customer care' | 'registration')[] }
  flows: PaymentFlow[]
  /** What a deposit is of the price, where one can be paid. */
  depositPercent?: number
}

interface Circumstances {
  today: Day
  till: { flowsInMaintenance: ReadonlySet<PaymentFlow> }
}

const depositPercent = 30

/** Closer to the arrival there is no time for a deposit: the whole price is due at once. */
const daysForDeposit = 15

export function conditionsOf(
  user: User,
  property: Hotel | ClubProperty,
  arrival: Day | undefined,
  { today, till }: Circumstances,
): Conditions {
  // Without an arrival the stay does not count as past, and no deposit is offered either.
  const refusal = refusalOf(user, property, arrival !== undefined && arrival < today)
  if (refusal) return { refusal, flows: [] }

  const isClub = 'kind' in property
  // Strictly more: 15 days ahead the whole price is due, 16 days ahead a deposit will do.
  const hasTimeForDeposit = arrival !== undefined && arrival - today > daysForDeposit
  return {
    flows: paymentFlows.filter(
      (flow) =>
        !till.flowsInMaintenance.has(flow) &&
        (offers[flow] === 'everybody' || (isClub && offers[flow] === 'the club')),
    ),
    depositPercent: property.source === 'VOYARO' && hasTimeForDeposit ? depositPercent : undefined,
  }
}

function refusalOf(
  user: User,
  property: Hotel | ClubProperty,
  isPast: boolean,
): Conditions['refusal'] {
  // An empty object still counts as a refusal, one that gives no reason.
  if (user.restriction === 'blocked') return {}
  if (user.restriction === 'must join the cashback programme' && !user.hasCashbackConnection) {
    return {
      reason: 'In your country, stays can be booked by members of Rebatica only.',
      helps: ['registration', 'customer care'],
    }
  }
  if ('kind' in property && !user.clubRole) {
    return { reason: 'Only members of the Aurelis club can book this.', helps: ['customer care'] }
  }
  if (!isCheckoutEnabled(property)) {
    return { reason: `${property.name} cannot be booked in the app.`, helps: ['customer care'] }
  }
  // Comes last, so a past arrival is named only when nothing above has refused.
  return isPast ? { reason: 'The day of your arrival has passed.' } : undefined
}

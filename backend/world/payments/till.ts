import { type User } from '../users'
import { type Balances, firstBalancesOf } from './balances'
import { type PaymentFlow } from './conditions'

/** All of a world that has to do with paying. */
export interface Till {
  flowsInMaintenance: Set<PaymentFlow>
  balancesOf(user: User): Balances
}

export function createTill(): Till {
  const balances = new Map<User, Balances>()
  return {
    flowsInMaintenance: new Set(),
    balancesOf(user) {
      if (!balances.has(user)) balances.set(user, firstBalancesOf(user))
      return balances.get(user)!
    },
  }
}

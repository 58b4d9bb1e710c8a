import { randomInt, randomUUID } from 'node:crypto'
import { type User } from '../users'
import { type Balances, firstBalancesOf } from './balances'
import { type PaymentFlow } from './conditions'
import { isUnderWay, type Payment } from './payment'
import { codesUsedByAll } from './voucherCodes'

/** All of a world that has to do with paying. */
export interface Till {
  flowsInMaintenance: Set<PaymentFlow>
  /** The oldest first. */
  payments: readonly Payment[]
  balancesOf(user: User): Balances
  usedCodesOf(user: User): Set<string>
  /** Gives the booking its number. What its customer began before and left can no longer be paid. */
  begin(payment: Omit<Payment, 'id' | 'state' | 'secret'>): Payment
  /** The payments of others are not there for a user. */
  find(id: unknown, user: User): Payment | undefined
  sendPin(payment: Payment): void
  onSms?: (phone: string, text: string) => void
}

/** Beyond 32 bits, as the ids of a real backend are. */
const firstId = 7_000_000_001
const firstBookingNumber = 6001

export function createTill(): Till {
  const payments: Payment[] = []
  const till: Till = {
    flowsInMaintenance: new Set(),
    payments,
    balancesOf: keptForEachUser(firstBalancesOf),
    usedCodesOf: keptForEachUser(() => new Set(codesUsedByAll)),

    begin({ booking, ...rest }) {
      const { user } = booking
      for (const earlier of payments) {
        if (earlier.booking.user === user && earlier !== rest.ePayment && isUnderWay(earlier)) {
          earlier.state = { kind: 'abandoned' }
        }
      }
      const number =
        rest.ePayment?.booking.number ??
        `${user.customerNumber}${firstBookingNumber + payments.length}`
      const payment: Payment = {
        ...rest,
        id: firstId + payments.length,
        booking: { ...booking, number },
        state: { kind: 'open' },
        secret: randomUUID(),
      }
      payments.push(payment)
      return payment
    },

    find: (id, user) => payments.find((each) => each.id === id && each.booking.user === user),

    sendPin(payment) {
      const { primaryAddress, phone } = payment.booking.user
      payment.pin = String(randomInt(100_000, 1_000_000))
      till.onSms?.(primaryAddress?.telephone || phone, `Your Voyaro PIN is ${payment.pin}.`)
    },
  }
  return till
}

function keptForEachUser<Value>(create: (user: User) => Value) {
  const values = new Map<User, Value>()
  return (user: User) => {
    const value = values.get(user) ?? create(user)
    values.set(user, value)
    return value
  }
}

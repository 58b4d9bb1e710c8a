import { type Day } from '../days'
import { type Bonus } from '../hotels/bonuses'
import { type ClubProperty } from '../hotels/club'
import { type Hotel } from '../hotels/hotels'
import { type User } from '../users'
import { type Journey } from './journeys'
import { type Party, type Person } from './travelParty'

/** All amounts of money are in euro cents. */
export interface Booking {
  number: string
  user: User
  /** As it was typed at the checkout. The sample bookings have their user's. */
  contact?: Contact
  subject: Subject
  arrival: Day
  departure: Day
  /** By the calendar that the fee goes by. The customer's own may show another day. */
  cancelledOn?: Day
  cancelledAt?: Date
  fees: Fee[]
  discount?: Discount
  campaignDiscountPercent?: number
  cancellation: CancellationTerms
  payment: Payment
  arrivalTime?: string
  userComment?: string
  hotelComment?: string
  /** The guest, when the customer booked for somebody else. */
  guest?: Person & { email: string }
  invoiceRequestedAt?: Date
  /** What the supplier answers in place of cancelling. */
  supplierRefusal?: 'CANCEL_PENDING' | 'UNKNOWN_ERROR'
  /** The secret part of the voucher's address, once it has been asked for. */
  voucherKey?: string
}

export type Contact = Pick<
  User,
  | 'gender'
  | 'title'
  | 'firstName'
  | 'lastName'
  | 'street'
  | 'postcode'
  | 'city'
  | 'country'
  | 'email'
  | 'phone'
>

/** A stay of the club that has no `inquiry` was booked outright. */
export type Subject =
  | { kind: 'hotel'; property: Hotel; rooms: BookedRoom[]; bonuses: Bonus[] }
  | { kind: 'club'; property: ClubProperty; rooms: BookedRoom[]; inquiry?: InquiryStatus }
  | { kind: 'transport'; journey: Journey; party: Party; fare: number }

export type InquiryStatus =
  | 'WAITING_FOR_HOTEL'
  | 'WAITING_FOR_USER'
  | 'CONFIRMED'
  | 'REJECTED'
  | 'HOTEL_CANCELLED'
  | 'USER_CANCELED'

export interface BookedRoom {
  name: string
  rate: string
  /** The room in the words of the supplier. */
  supplierName?: string
  party: Party
  price: number
}

export interface Fee {
  name: string
  type: 'CITY_TAX' | 'MANDATORY_TAX' | 'RESORT_FEE' | 'SALES_TAX' | 'TAX_AND_SERVICE_FEE'
  text?: string
  amount: number
  /** Otherwise it is due at the property. */
  isInPrice: boolean
}

/** What the customer paid with other means than money. */
export interface Discount {
  nivolets: number
  direvodiz: number
  evouchers: number
  evouchersOfMarketer: number
  cashback: number
  voucher?: { code: string; amount: number }
  client: 'AURELIS' | 'VOYARO'
}

export interface CancellationTerms {
  /** Until this day a cancellation costs nothing. */
  freeUntil?: Day
  /** What it costs later: part of the price, or a fixed amount. */
  fee: { percent: number } | { amount: number }
}

export interface Payment {
  state: PaymentState
  depositPercent?: number
  /** The day of the first transfer: without a percentage it is the whole price. */
  depositDue?: Day
  fullDue?: Day
}

export type PaymentState = 'open' | 'deposit paid' | 'fully paid'

export function roomsOf({ subject }: Booking): BookedRoom[] {
  return subject.kind === 'transport' ? [] : subject.rooms
}

export function partiesOf({ subject }: Booking): Party[] {
  return subject.kind === 'transport' ? [subject.party] : subject.rooms.map((room) => room.party)
}

/*
 * Runs the steps that the ways to pay share: check the form, price the booking afresh, look for an
 * objection and only then begin a payment in the till. A malformed form throws, while a problem
 * with the stay or the discount is returned as a status. The till gets the booking as settle
 * leaves it, together with the amount that amountOf derives from that settled state.
 */
import { isDeepStrictEqual } from 'node:util'
import { refusal } from '../../refusal'
import { type UserRequest } from '../../request'
import { type Booking } from '../../world/bookings/booking'
import { sumUp } from '../../world/bookings/sums'
import { type Day } from '../../world/days'
import { balanceNames, canAfford, needsPin } from '../../world/payments/balances'
import { bookingStatuses, isCovered, type Payment } from '../../world/payments/payment'
import { type BookingInput, type Draft, readBookingInput } from './bookingInput'
import { isRevised, offerUpdateAnswer } from './offerInput'
import { isPriceOf } from './priceInput'

/**
 * These statuses can also be asked for through the contact's street. UPDATED_OFFER_AVAILABLE is
 * not among them because its answer must carry an offer as well.
 */
const objections = [
  'OFFER_NOT_AVAILABLE',
  'CASHBACK_AUTH_NEEDED',
  'KELMORAPSP_PAYMENT_REJECTED',
  'FULLY_COVERED_BY_KELMORAPSP',
  'QZ_PAYMENT_ID_ALREADY_IN_USE',
  'UNEXPECTED_ERROR',
] as const

type Status = (typeof objections)[number] | 'UPDATED_OFFER_AVAILABLE' | 'OK'

interface Checkout {
  flow: Payment['flow']
  input: BookingInput
  returnUrl?: string
}

/**
 * What all ways to pay have in common: either an objection, and nothing has happened, or a payment
 * that is begun. `goOn` gives what its way adds to the answer.
 */
export function beginCheckout(
  checkout: Checkout,
  request: UserRequest,
  goOn: (payment: Payment) => object,
) {
  const { flow, input, returnUrl } = checkout
  const { user, world } = request
  checkForm(checkout)
  const draft = readBookingInput(input, request)
  const ePayment = world.till.find(input.data.qzPaymentId, user)
  // The order decides what the client hears: taken rooms are reported even if a balance is too low
  // as well.
  const objection =
    objectionToStay(checkout, draft, request) ??
    objectionToDiscount(checkout, draft, ePayment, request)
  if (objection) return objection

  const booking = settle(draft.booking, checkout, world.today)
  // The fate is the exception named in the input or, failing that, the booking status spelled out
  // by the street. An ordinary street matches none and leaves it undefined.
  const payment = world.till.begin({
    flow,
    booking,
    quote: draft.quote,
    amount: amountOf(booking, flow, request),
    returnUrl,
    ePayment,
    fate: input.data.bookingException ?? bookingStatuses.find((each) => each === input.user.street),
  })
  return { ...answer('OK', 'The payment has begun.'), ...goOn(payment) }
}

function answer(status: Status, message: string) {
  return { bookingResponse: { status, message } }
}

/** A price is worked out for a form that is half empty; a booking is not made of one. */
function checkForm({ flow, input: { user, data }, returnUrl }: Checkout) {
  if (!user.agb && flow !== 'INQUIRY')
    throw refusal('BAD_USER_INPUT', 'The terms are not accepted.')
  const guests = (data.optionsZantor?.rooms ?? []).flatMap((room) => [
    ...room.adultGuests,
    ...room.childrenGuests,
  ])
  if ([user, ...guests].some(({ firstName, lastName }) => !firstName.trim() || !lastName.trim())) {
    throw refusal('BAD_USER_INPUT', 'A name is missing.')
  }
  if (!user.email.includes('@')) throw refusal('BAD_USER_INPUT', 'The e-mail address is none.')
  if (returnUrl !== undefined && !(/^https?:\/\//.test(returnUrl) && URL.canParse(returnUrl))) {
    throw refusal('BAD_USER_INPUT', 'The return address is no web address.')
  }
}

function objectionToStay(
  { flow, input }: Checkout,
  { quote, conditions }: Draft,
  request: UserRequest,
) {
  const { price, optionsZantor, discountInput } = input.data
  // For trying things out, the contact's street can name the answer.
  const { street } = input.user
  const named = objections.find((status) => status === street)
  if (named) return answer(named, 'The street asks for this answer.')

  if (conditions.refusal) return answer('UNEXPECTED_ERROR', 'The user may not book this.')
  // An inquiry is not looked up among the flows of the conditions. It is open to houses with a
  // "kind", the same mark by which subjectOf recognises a club house.
  const isOffered = flow === 'INQUIRY' ? 'kind' in quote.house : conditions.flows.includes(flow)
  if (!isOffered) return answer('UNEXPECTED_ERROR', `${flow} is not offered for this booking.`)
  if (discountInput?.isDeposit && conditions.depositPercent === undefined) {
    return answer('UNEXPECTED_ERROR', 'This booking must be paid in full.')
  }
  // An inquiry skips this test, so it can be sent for rooms that are taken.
  if (flow !== 'INQUIRY' && !request.world.vacancies.areFree(quote)) {
    return answer('OFFER_NOT_AVAILABLE', 'The rooms are taken.')
  }

  // The street stays the same when the client tries again with the updated offer, so an offer
  // already revised must pass on to the price check.
  const revisesIt =
    street === 'UPDATED_OFFER_AVAILABLE' && !!optionsZantor && !isRevised(optionsZantor)
  if (!revisesIt && isPriceOf(quote, price, request)) return undefined
  if (!optionsZantor) return answer('OFFER_NOT_AVAILABLE', 'The rooms have another price now.')
  return {
    ...answer('UPDATED_OFFER_AVAILABLE', 'The offer has changed.'),
    ...offerUpdateAnswer(quote, optionsZantor, revisesIt, request),
  }
}

function objectionToDiscount(
  { flow, input }: Checkout,
  { booking, wishes, voucherVerdict }: Draft,
  ePayment: Payment | undefined,
  { user, world }: UserRequest,
) {
  const { discount } = booking
  if (voucherVerdict && 'warning' in voucherVerdict) {
    return answer('UNEXPECTED_ERROR', voucherVerdict.warning)
  }
  // Comes before the look at the balances, so that a user without a connection is asked for one
  // instead of being told that a balance is too low.
  if (balanceNames.some((name) => discount?.[name]) && !user.hasCashbackConnection) {
    return answer('CASHBACK_AUTH_NEEDED', 'Only members of the cashback programme can pay so.')
  }
  if (input.data.qzPaymentId !== undefined) {
    const objection = objectionToEPayment(ePayment, booking, world.till.payments)
    if (objection) return objection
  } else if (flow !== 'KELMORA_PSP' && needsPin(wishes)) {
    // The e-payment is itself where the PIN is typed, so its own flow is exempt. The other flows
    // must name an e-payment by its id.
    return answer('CASHBACK_AUTH_NEEDED', 'E-vouchers and cashback need the e-payment and its PIN.')
  }
  if (!canAfford(world.till.balancesOf(user), discount)) {
    return answer('KELMORAPSP_PAYMENT_REJECTED', 'A balance is too low.')
  }
  if (flow !== 'KELMORA_PSP' && isCovered(booking)) {
    return answer('FULLY_COVERED_BY_KELMORAPSP', 'Nothing is left to pay.')
  }
  return undefined
}

function objectionToEPayment(
  ePayment: Payment | undefined,
  booking: Booking,
  payments: readonly Payment[],
) {
  if (ePayment?.flow !== 'KELMORA_PSP')
    return answer('UNEXPECTED_ERROR', 'There is no such e-payment.')
  // An e-payment is taken as soon as another payment refers to it, whatever becomes of that one.
  // The test above must come first: an undefined ePayment would equal the missing one of ordinary
  // payments.
  if (ePayment.state.kind === 'ended' || payments.some((each) => each.ePayment === ePayment)) {
    return answer('QZ_PAYMENT_ID_ALREADY_IN_USE', 'This e-payment belongs to another payment.')
  }
  // The discount has just been worked out anew and is another object, hence the comparison by
  // content. An e-payment authorised for 25 does not cover a discount of 30.
  if (
    ePayment.state.kind !== 'authorised' ||
    !isDeepStrictEqual(ePayment.booking.discount, booking.discount)
  ) {
    return answer('KELMORAPSP_PAYMENT_REJECTED', 'The e-payment does not cover this discount.')
  }
  return undefined
}

const week = 7

/** The booking as it stands once this payment has gone through. */
function settle(booking: Booking, { flow, input }: Checkout, today: Day): Booking {
  const { subject, arrival } = booking
  const isDeposit = flow === 'INQUIRY' || input.data.discountInput?.isDeposit
  const depositPercent = isDeposit ? booking.payment.depositPercent : undefined
  // The full price is due a week before the arrival, but not before today. If today is day 100, an
  // arrival on day 120 gives 113, and one on day 103 gives 100 instead of 96.
  const fullDue = Math.max(today, arrival - week)

  if (flow !== 'INQUIRY' && flow !== 'DIRECT_PAYMENT') {
    return {
      ...booking,
      payment: depositPercent
        ? { state: 'deposit paid', depositPercent, fullDue }
        : { state: 'fully paid' },
    }
  }
  // The deposit date depends on whether the conditions offer a deposit, not on whether it was
  // chosen. A transfer of the whole price is therefore due within a week too.
  return {
    ...booking,
    subject:
      flow === 'INQUIRY' && subject.kind === 'club'
        ? { ...subject, inquiry: 'WAITING_FOR_HOTEL' }
        : subject,
    payment: {
      state: 'open',
      depositPercent,
      depositDue: booking.payment.depositPercent && today + week,
      fullDue,
    },
  }
}

/** A transfer comes later, and the e-payment takes no money. */
function amountOf(booking: Booking, flow: Payment['flow'], { pricing, world }: UserRequest) {
  const { deposit, toPay } = sumUp(booking, pricing.exchange, world.today)
  // Reads the state that settle has set. The draft is still open, so passing it here would make
  // the amount 0.
  const due = { open: 0, 'deposit paid': deposit, 'fully paid': toPay }[booking.payment.state]
  return pricing.price(flow === 'KELMORA_PSP' ? 0 : due)
}

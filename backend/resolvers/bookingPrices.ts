/*
 * Works out the money side of a booking's answer: price, fees, discount, deposit, cancellation fee
 * and refund. The booking is summed up once with the exchange of the request, and the fields wrap
 * those sums with the request's price function. Fees and the detailed calculation are functions,
 * so their work is done only when they are called.
 */
import { type Request } from '../request'
import { type Booking } from '../world/bookings/booking'
import { cancellationFeeOf, isCancellable, refundTypeOf } from '../world/bookings/cancellation'
import { earnedWithTransport } from '../world/bookings/journeys'
import { type BookingSums, sumUp } from '../world/bookings/sums'
import { isoDate } from '../world/days'
import { houseFactsOf } from '../world/hotels/houseFacts'
import { nothingEarned, type PriceTerms } from '../world/prices'

/**
 * The tax is contained in the total, so the net price divides by 1.1 instead of taking off a
 * tenth: 11000 becomes 10000, not 9900.
 */
const valueAddedTax = 0.1

/** All that a booking tells about money. */
export function pricesOfBooking(booking: Booking, { pricing, world }: Request) {
  const { subject, payment, campaignDiscountPercent } = booking
  const { price, exchange } = pricing
  const sums = sumUp(booking, exchange, world.today)
  const earnings = earningsOf(booking)
  const terms: PriceTerms = { earnings, campaignDiscountPercent }
  // Cashback is a share of what is left to pay, not of the total, so the part settled by a
  // discount brings none. With 20000 to pay and a share of 0.05 it is 1000.
  const cashback = {
    cashbackPrice: price(Math.round(sums.toPay * earnings.cashback)),
    cashbackPointsDisplay: String(price(sums.toPay, terms).nivolets),
  }

  /** Spaces in amounts come as entities. */
  function inEuros(label: string, amount: 'toPay' | 'refund') {
    if (pricing.currency === 'EUR') return undefined
    // Summed up a second time with an exchange that changes nothing, because the amounts in sums
    // are already converted and turning them back would add rounding errors.
    const euroCents = sumUp(booking, (cents) => cents, world.today)[amount]
    return `${label} ${pricing.displayEuros(euroCents)}`.replaceAll('\u00a0', '&nbsp;')
  }

  return {
    ...cashback,
    price: price(sums.total, terms),
    priceExcludingFees: price(sums.withoutFees, terms),
    netPrice: price(Math.round(sums.total / (1 + valueAddedTax))),
    exchangeRateInEURHint: pricing.exchangeRateHint,
    // Fees and their converted amounts are paired by index, so sums.fees must keep the order and
    // length of booking.fees.
    fees: () => ({
      items: booking.fees.map(({ name, type, text, isInPrice }, index) => ({
        name,
        type,
        text,
        amount: price(sums.fees[index]!),
        includedInPrice: isInPrice,
      })),
    }),
    // A club booking without an inquiry counts as confirmed. One that still waits for the hotel
    // gets no calculation, and neither does a subject that is neither hotel nor club.
    bookingPriceCalculation: () =>
      subject.kind === 'hotel' ||
      (subject.kind === 'club' && (subject.inquiry ?? 'CONFIRMED') === 'CONFIRMED')
        ? {
            ...cashback,
            clearingInEURHint: inEuros('Paid in euros:', 'toPay'),
            bookingTotalPrice: price(sums.total, terms),
            bookingFinalPrice: price(sums.toPay, terms),
            depositPrice: price(sums.deposit),
            remainingPrice: price(sums.restAfterDeposit),
            bookingDiscount: discountAnswer(booking, sums, price),
          }
        : undefined,

    depositPercent: payment.depositPercent,
    depositPrice: price(sums.deposit),
    depositRestPrice: price(sums.restAfterDeposit),
    isDepositPaid: payment.state !== 'open',
    isFullyPaid: payment.state === 'fully paid',
    depositPaymentDueDate: payment.depositDue && isoDate(payment.depositDue),
    fullPaymentDueDate: payment.fullDue && isoDate(payment.fullDue),

    refundType: refundTypeOf(cancellationFeeOf(booking, world.today)),
    currentCancellationFee: isCancellable(booking, world.today)
      ? price(sums.cancellationFee)
      : undefined,
    cancellationFee: price(sums.cancellationFee),
    refund: price(sums.refund),
    refundPJDeal: sums.nivoletsBack,
    refundClearingInEURString: inEuros('Refunded in euros:', 'refund'),
  }
}

/** Who pays with Nivolets or Direvodiz earns nothing. */
function earningsOf({ subject, discount }: Booking) {
  // An amount of zero counts as not used. Vouchers, e-vouchers and cashback do not stop a booking
  // from earning.
  if (discount?.nivolets || discount?.direvodiz) return nothingEarned
  return subject.kind === 'transport'
    ? earnedWithTransport
    : houseFactsOf(subject.property).earnings
}

function discountAnswer(
  { discount }: Booking,
  { total, reductions }: BookingSums,
  price: Request['pricing']['price'],
) {
  if (!discount) return undefined
  const { nivolets, voucher, direvodiz, evouchers, evouchersOfMarketer, cashback } = reductions
  // The combined fields subtract from the full total, not from what is left to pay. With a total
  // of 10000, 3000 in nivolets and a voucher of 2000 they give 7000, 8000 and, for both, 5000.
  return {
    nivoletsPrice: price(nivolets),
    tessarinPrice: price(direvodiz),
    evoucherPrice: price(evouchers),
    evoucherOnBehalfOfMarketerPrice: price(evouchersOfMarketer),
    cashbackPrice: price(cashback),
    qzVoucherPrice: discount.voucher && price(voucher),
    qzVoucherCode: discount.voucher?.code,
    bookingTotalMinusPjPrice: price(total - nivolets),
    bookingTotalMinusVjPrice: price(total - direvodiz),
    bookingTotalMinusQzVoucherPrice: price(total - voucher),
    bookingTotalMinusPjAndQzVoucherPrice: price(total - nivolets - voucher),
    bookingTotalMinusVjAndQzVoucherPrice: price(total - direvodiz - voucher),
    nivolets: discount.nivolets,
    dealClient: discount.client,
  }
}

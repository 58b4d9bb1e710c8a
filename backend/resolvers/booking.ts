import { type Request } from '../request'
import { type BookedRoom, type Booking, partiesOf, roomsOf } from '../world/bookings'
import { type BookingSums, sumUp } from '../world/bookingSums'
import { cancellationFeeOf, cancellationTextsOf, refundTypeOf } from '../world/cancellation'
import { findCountry } from '../world/countries'
import { type Day, isoDate } from '../world/days'
import { type Earnings, houseFactsOf, nothingEarned } from '../world/houseFacts'
import { type PriceTerms } from '../world/prices'
import { notesOnRoom, notesOnStay, type SupplierNote } from '../world/supplierNotes'
import { countryAnswer } from './app'
import { bonusAnswer, cashbackInfoAnswer, propertyAnswer } from './property'
import { destinationAnswer, journeyAnswer } from './transport'

/** A booking with all its prices; the parts that cost more are worked out when they are selected. */
export function bookingAnswer(booking: Booking, request: Request) {
  const { subject, user, payment } = booking
  const { today } = request.world
  const { price, exchange, exchangeRateHint } = request.pricing
  const sums = sumUp(booking, exchange, today)
  const parties = partiesOf(booking)
  const children = parties.flatMap((party) => party.children)
  const isCancelled = booking.cancelledOn !== undefined
  const isCancellable = !isCancelled && booking.arrival > today && !isDeclined(booking)
  const fee = cancellationFeeOf(booking, today)
  const cancellationTexts = cancellationTextsOf(booking)
  const earned = earningsOf(booking)
  const terms: PriceTerms = {
    earnings: earned,
    campaignDiscountPercent: booking.campaignDiscountPercent,
  }
  const cashback = {
    cashbackPrice: price(Math.round(sums.toPay * earned.cashback)),
    cashbackPointsDisplay: String(price(sums.toPay, terms).nivolets),
  }

  return {
    bookingNumber: booking.number,
    bookingType: { hotel: 'DIRECT', club: 'ANFRAGE', transport: 'QW_FLIGHT' }[subject.kind],
    supplierId: isFromSupplier(booking) ? `ZT-${booking.number}` : undefined,
    payableBy: payableByOf(booking),
    ...(subject.kind === 'club' && {
      anfrageStatus: subject.inquiry,
      anfrageUrl: `https://www.voyaro.example/inquiries/${booking.number}`,
    }),

    arrival: isoDate(booking.arrival),
    arrivalTime: booking.arrivalTime,
    departure: isoDate(booking.departure),
    isPast: booking.departure < today,
    isCancelled,
    isCancellable,
    cancellationDate: momentOf(booking.cancelledOn),
    invoiceRequestedAt: momentOf(booking.invoiceRequestedOn),

    adults: parties.flatMap((party) => party.adults).length,
    childAges: children.map((child) => child.age),
    userComment: booking.userComment,
    hotelComment: booking.hotelComment,
    userDataFinal: () => customerAnswer(booking, request),

    ...cashback,
    price: price(sums.total, terms),
    priceExcludingFees: price(sums.withoutFees, terms),
    netPrice: price(Math.round(sums.total / (1 + valueAddedTax))),
    exchangeRateInEURHint: exchangeRateHint,
    fees: () => ({
      items: booking.fees.map(({ name, type, text, isInPrice }, index) => ({
        name,
        type,
        text,
        amount: price(sums.fees[index]!),
        includedInPrice: isInPrice,
      })),
    }),
    bookingPriceCalculation: () =>
      subject.kind === 'hotel' || (subject.kind === 'club' && subject.inquiry === 'CONFIRMED')
        ? {
            ...cashback,
            clearingInEURHint: inEuros('Paid in euros:', sums.toPay, request),
            bookingTotalPrice: price(sums.total, terms),
            bookingFinalPrice: price(sums.toPay, terms),
            bookingDiscount: discountAnswer(booking, sums, request),
          }
        : undefined,

    depositPercent: payment.depositPercent,
    depositPrice: price(sums.deposit),
    depositRestPrice: price(sums.restAfterDeposit),
    isDepositPaid: payment.state === 'deposit paid' || payment.state === 'fully paid',
    isFullyPaid: payment.state === 'fully paid',
    depositPaymentDueDate: payment.depositDue && isoDate(payment.depositDue),
    fullPaymentDueDate: payment.fullDue && isoDate(payment.fullDue),

    refundType: refundTypeOf(fee),
    cancelPoliciesText: cancellationTexts,
    cheapestCancelPolicy: cancellationTexts[0],
    currentCancellationFee: isCancellable ? price(sums.cancellationFee) : undefined,
    cancellationFee: price(sums.cancellationFee),
    refund: price(sums.refund),
    refundPJDeal: sums.nivoletsBack,
    refundClearingInEURString: inEuros('Refunded in euros:', sums.refund, request),

    roomsCount: roomsOf(booking).length,
    rooms: () =>
      roomsOf(booking).map((room, index) => ({
        ...roomAnswer(room, booking),
        position: index + 1,
        price: price(sums.rooms[index]!),
      })),
    zantorNotes: () => notesOnStay(booking).map((note) => noteAnswer(note, booking)),
    bonuses: () =>
      subject.kind === 'hotel' ? subject.bonuses.map((bonus) => bonusAnswer(bonus, request)) : [],

    staticPropertyData: () =>
      subject.kind === 'transport'
        ? {
            ...destinationAnswer(subject.journey, booking.number, request),
            cashbackInfo: cashbackInfoAnswer(earnedWithTransport),
          }
        : propertyAnswer(
            subject.property,
            subject.kind === 'hotel' ? subject.bonuses : [],
            request,
          ),
    qwFlight: () =>
      subject.kind === 'transport'
        ? journeyAnswer(subject.journey, subject.party, user, request)
        : undefined,
  }
}

const valueAddedTax = 0.1
const earnedWithTransport: Earnings = { cashback: 0.01, nivoletsPerEuro: 0.01 }

/** Who pays with Nivolets or Direvodiz earns nothing. */
function earningsOf({ subject, discount }: Booking) {
  if (discount?.nivolets || discount?.direvodiz) return nothingEarned
  return subject.kind === 'transport'
    ? earnedWithTransport
    : houseFactsOf(subject.property).earnings
}

function isDeclined({ subject }: Booking) {
  return (
    subject.kind === 'club' &&
    ['REJECTED', 'HOTEL_CANCELLED', 'USER_CANCELED'].includes(subject.inquiry)
  )
}

function isFromSupplier({ subject }: Booking) {
  return subject.kind === 'hotel' && subject.property.source === 'ZANTOR'
}

function payableByOf(booking: Booking) {
  const { subject } = booking
  if (subject.kind === 'transport') return 'Fendral'
  if (subject.kind === 'club') return 'Aurelis'
  const { name, street, postcode, city } = subject.property
  return isFromSupplier(booking) ? 'Zantor' : `${name}, ${street}, ${postcode} ${city.name}`
}

function customerAnswer({ user, guest }: Booking, request: Request) {
  return {
    firstName: user.firstName,
    lastName: user.lastName,
    gender: user.gender,
    title: user.title,
    street: user.street,
    zip: user.postcode,
    city: user.city,
    country: countryAnswer(findCountry(user.country), request),
    email: user.email,
    phoneNumber: user.phone,
    onBehalfEmail: guest?.email,
    onBehalfFirstName: guest?.firstName,
    onBehalfLastName: guest?.lastName,
  }
}

function discountAnswer({ discount }: Booking, sums: BookingSums, { pricing }: Request) {
  if (!discount) return undefined
  const { price } = pricing
  const { nivolets, voucher, direvodiz, evouchers, evouchersOfMarketer, cashback } = sums.reductions
  return {
    nivoletsPrice: price(nivolets),
    tessarinPrice: price(direvodiz),
    evoucherPrice: price(evouchers),
    evoucherOnBehalfOfMarketerPrice: price(evouchersOfMarketer),
    cashbackPrice: price(cashback),
    qzVoucherPrice: discount.voucher && price(voucher),
    qzVoucherCode: discount.voucher?.code,
    bookingTotalMinusPjPrice: price(sums.total - nivolets),
    bookingTotalMinusQzVoucherPrice: price(sums.total - voucher),
    bookingTotalMinusPjAndQzVoucherPrice: price(sums.total - nivolets - voucher),
    bookingTotalMinusVjAndQzVoucherPrice: price(sums.total - direvodiz - voucher),
    nivolets: discount.nivolets,
    dealClient: discount.client,
  }
}

function roomAnswer({ name, rate, supplierName, party }: BookedRoom, booking: Booking) {
  const isNamed = isFromSupplier(booking)
  return {
    quantity: 1,
    roomText: name,
    rateText: rate,
    nativeRoomName: supplierName,
    adultsCount: party.adults.length,
    childrenAges: party.children.map((child) => child.age),
    zantorNotes: notesOnRoom(supplierName).map((note) => noteAnswer(note, booking)),
    zantorGuests: {
      adults: isNamed ? party.adults : [],
      children: isNamed ? party.children : [],
    },
  }
}

function noteAnswer({ type, paragraphs }: SupplierNote, { arrival, departure }: Booking) {
  return {
    validFrom: isoDate(arrival),
    validTo: isoDate(departure),
    noteType: type,
    text: paragraphs.map((text) => ({ text })),
  }
}

function momentOf(day: Day | undefined) {
  return day === undefined ? undefined : `${isoDate(day)}T09:15:00.000Z`
}

/** Spaces in amounts come as entities. */
function inEuros(label: string, amount: number, { pricing }: Request) {
  if (pricing.currency === 'EUR') return undefined
  return `${label} ${pricing.inEuros(amount)}`.replaceAll('\u00a0', '&nbsp;')
}

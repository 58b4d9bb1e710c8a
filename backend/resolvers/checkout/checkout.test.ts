/*
 * Plays whole bookings against the backend with the client's own documents and input builder, and
 * checks what is charged, booked or refused. The customer helper speaks for one named user; a test
 * chooses rooms, asks for the price, pays, and then reads back the status, the balances and the
 * ledger. Each test has its own backend and a fake clock, so no booking or spent balance carries
 * over and waiting costs no time.
 */
import { couple, selectionsForTwo } from '../../../testing/chosenRooms'
import { customerOf, hotelWith, laterStayOf } from '../../../testing/checkout'
import { askPricedRooms } from '../../../testing/pricedRooms'
import { CancelBookingQuery } from '#/booking_details/cancellation/CancelBookingQuery'
import { CheckoutRecalculateFinalPriceQuery } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { CreateDirectCheckoutQuery } from '#/booking_operations/CreateDirectCheckout'
import { CreateHostedCheckoutQuery } from '#/booking_operations/CreateHostedCheckout'
import { CreateKelmoraPspCheckoutQuery } from '#/booking_operations/CreateKelmoraPspCheckout'
import { CreatePaypalCheckoutQuery } from '#/booking_operations/CreatePaypalCheckout'
import { CreateStripeCheckoutQuery } from '#/booking_operations/CreateStripeCheckout'
import {
  formDataToBookingInput,
  type BookingInputSources as Sources,
} from '#/booking_operations/formDataToBookingInput'
import { SendSmsPinQuery } from '#/booking_operations/SendSmsPin'
import { UserBookingProcessConditionsQuery } from '#/booking_operations/UserBookingProcessConditionsQuery'
import { UserCashbackStatusQuery } from '#/booking_operations/UserCashbackStatusQuery'
import { ValidateSmsPinQuery } from '#/booking_operations/ValidateSmsPin'
import { BookingDetailsGetQuery } from '#/bookings/BookingDetailsGetQuery'
import { getClubPayByDate } from '#/display/booking/clubPayByDate'
import { dayjs } from '#/i18n/dates'
import { GetPaymentStatusQuery } from '#/payment/status/GetPaymentStatusQuery'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { createBackend, type Backend } from '../../schema'

const ownHotel = hotelWith('VOYARO')
const supplierHotel = hotelWith('ZANTOR')
/** Sells its rooms on all terms. */
const lormbach = 'ZT:221692'
/**
 * Stands for the club houses: it is booked with isAurelis, mostly with a typed number of guests,
 * and can be the subject of an inquiry.
 */
const villa = 'QZ:462701'
/**
 * Must be a full web address, since checkForm throws for anything else.
 */
const returnUrl = 'http://localhost:4000'

let backend: Backend
beforeEach(() => {
  // The fake clock is installed before the backend is created, so that the backend starts out on
  // it too.
  jest.useFakeTimers()
  backend = createBackend()
})
afterEach(() => jest.useRealTimers())

/** Speaks to the backend with the app's own builder and documents. */
function customer(name: string, currency?: string) {
  const { ask, choose } = customerOf(backend, name, currency)
  const build = formDataToBookingInput
  // Gives back the whole answer, because a refused order is recognised by its bookingResponse and
  // has no checkout response.
  const card = async (order: Sources) =>
    (await ask(CreateStripeCheckoutQuery, { input: build(order), returnUrl })).user.auth
      .stripeCreateCheckout
  const status = async (qzPaymentId: number) =>
    (await ask(GetPaymentStatusQuery, { qzPaymentId })).user.auth.payment.paymentStatus
  const booking = async (bookingNumber: string) =>
    (await ask(BookingDetailsGetQuery, { bookingNumber })).user.auth.booking

  return {
    ask,
    choose,
    card,
    status,
    booking,
    balances: async () =>
      (await ask(UserCashbackStatusQuery)).user.auth.userCashbackStatus.directCashbacknfo!,
    // The flag for a mere calculation is set on a copy, so the same order can be paid afterwards.
    calculate: async (order: Sources) =>
      (
        await ask(CheckoutRecalculateFinalPriceQuery, {
          input: build({ ...order, forPriceCalculation: true }),
        })
      ).user.auth.payment.recalculateFinalPrice,
    paypal: async (order: Sources) =>
      (await ask(CreatePaypalCheckoutQuery, { input: build(order), returnUrl })).user.auth
        .payPalCreateCheckout.createPayPalCheckoutResponse!,
    ePayment: async (order: Sources) =>
      (await ask(CreateKelmoraPspCheckoutQuery, { input: build(order) })).user.auth
        .kelmoraPspCreateCheckout,
    // The default is evaluated at each call and takes the last PIN in the ledger, whichever user
    // it was sent for. Tests of a wrong PIN pass their own code.
    typePin: async (qzPaymentId: number, code = newestPin()) =>
      (await ask(ValidateSmsPinQuery, { qzPaymentId, code })).user.auth.kelmoraPspValidateSmsPIN
        .success,
    // With isAnfrage the same order is sent as an inquiry, without it as a booking to be paid by
    // transfer.
    async direct(order: Sources, isAnfrage: boolean) {
      const { user } = await ask(CreateDirectCheckoutQuery, {
        bookingInput: build(order),
        isAnfrage,
      })
      return booking(user.auth.directCreateCheckout.createDirectCheckoutResponse!.bookingNumber!)
    },
    // For orders that are expected to get as far as the card. A refused one has no checkout
    // response, so the destructuring throws and the test stops right here. The booking is null if
    // the payment does not end in one.
    async payByCard(order: Sources) {
      const { sessionId, bookingNumber } = (await card(order)).createStripeCheckoutResponse!
      backend.answerCard(sessionId!, 'accepted')
      return booking(bookingNumber!)
    },
    // The first status is thrown away. The one that counts is asked two seconds of fake time
    // later, when a payment has had time to move on from its generated number.
    async outcome(qzPaymentId: number) {
      await status(qzPaymentId)
      jest.advanceTimersByTime(2000)
      return (await status(qzPaymentId))?.bookingStatus
    },
  }
}

const newestPin = () => backend.ledger().findLast(({ pin }) => pin)!.pin!
/**
 * Entries without a charge add nothing, so an empty list means that no money was taken.
 */
const charges = () => backend.ledger().flatMap(({ charged }) => charged ?? [])
/**
 * Copies the order and its form, so the original can still be used for another attempt.
 */
const withForm = (order: Sources, fields: Partial<Sources['form']>) => ({
  ...order,
  form: { ...order.form, ...fields },
})

// The currencies differ in their decimals: the yen has none and the Kuwaiti dinar has three, which
// puts the rounding to the test.
describe.each(['EUR', 'CHF', 'JPY', 'KWD'])('in %s', (currency) => {
  test.each([ownHotel, supplierHotel])(
    '%s is charged once, at the price of its page',
    async (id) => {
      const karla = customer('karla', currency)
      const order = withForm(await karla.choose(id), { lastName: 'Newname' })
      const { bookingFinalPrice } = await karla.calculate(order)
      // The price that the client sends must equal the one the backend works out, or the checkout
      // would report a changed price instead of beginning.
      expect(bookingFinalPrice).toMatchObject(formDataToBookingInput(order).data.price)

      const { sessionId, qzPaymentId, bookingNumber } = (await karla.card(order))
        .createStripeCheckoutResponse!
      // A declined card leaves the session open for another try. The second acceptance repeats the
      // answer of the first and must not charge again, which the single entry in charges confirms.
      const tries = ['declined', 'accepted', 'accepted'].map(
        (outcome) => backend.answerCard(sessionId!, outcome)?.status,
      )
      expect(tries).toEqual(['RequiresPaymentMethod', 'Succeeded', 'Succeeded'])
      expect((await karla.status(qzPaymentId!))?.bookingStatus).toBe('BOOKING_NUMBER_GENERATED')
      expect(await karla.outcome(qzPaymentId!)).toBe('BOOKING_CREATED')

      expect(charges()).toEqual([bookingFinalPrice.priceDisplay])
      expect(await karla.booking(bookingNumber!)).toMatchObject({
        price: bookingFinalPrice,
        isFullyPaid: true,
        userDataFinal: { lastName: 'Newname' },
      })
      // For another user the payment does not exist: the answer is null, not an error.
      expect(await customer('anna').status(qzPaymentId!)).toBeNull()
    },
  )

  test('balances that cover the price leave nothing to pay, and book after the PIN', async () => {
    const clara = customer('clara', currency)
    const before = await clara.balances()
    // The code and both e-voucher balances together bring the amount to pay down to 0, so the
    // e-payment completes the booking on its own and no card follows.
    const order = {
      ...(await clara.choose(supplierHotel)),
      qzVoucherCode: 'TRIP10',
      evoucherAmt: before.eVoucherPrice!,
      evoucherOnBehalfOfMarketerAmt: before.eVoucherOnBehalfOfMarketerPrice!,
    }
    expect((await clara.calculate(order)).bookingFinalPrice.value).toBe(0)

    const id = (await clara.ePayment(order)).createKelmoraPspCheckoutResponse!.qzPaymentId!
    // Time alone books nothing: two seconds later the payment is still waiting for its PIN.
    expect(await clara.outcome(id)).toBe('BOOKING_NUMBER_GENERATED')
    await clara.typePin(id)
    expect(await clara.outcome(id)).toBe('BOOKING_CREATED')
    expect((await clara.balances()).eVoucherPrice?.value).toBe(0)
    expect(charges()).toEqual([])
  })
})

test('the deposit alone is charged when it was chosen, and only where it is possible', async () => {
  const karla = customer('karla')
  const order = { ...(await karla.choose(ownHotel)), isDeposit: true }
  const { depositPrice, remainingPrice, bookingFinalPrice } = await karla.calculate(order)
  // The deposit is 30 percent, so a price of 200 gives 60. A product with 0.3 is not exact in
  // floating point, hence the tolerance.
  expect(depositPrice.value).toBeCloseTo(bookingFinalPrice.value * 0.3)

  expect(await karla.payByCard(order)).toMatchObject({
    isDepositPaid: true,
    isFullyPaid: false,
    depositRestPrice: remainingPrice,
  })
  expect(charges()).toEqual([depositPrice.priceDisplay])

  // Three nights that begin in five days: so close to the arrival no deposit is offered, and
  // asking for one is refused with a status.
  const soon = { ...(await karla.choose(ownHotel, laterStayOf(3, 5))), isDeposit: true }
  expect((await karla.card(soon)).bookingResponse?.status).toBe('UNEXPECTED_ERROR')
})

test('an e-voucher needs its newest PIN, is spent only with the booking, and pays only once', async () => {
  const ben = customer('ben')
  const order = {
    ...(await ben.choose(supplierHotel)),
    evoucherAmt: (await ben.balances()).eVoucherPrice!,
  }
  const { bookingTotalPrice, bookingFinalPrice } = await ben.calculate(order)
  expect(bookingFinalPrice.value).toBeCloseTo(bookingTotalPrice.value - 25)
  // The order names no e-payment yet, so the card is refused before anything begins.
  expect((await ben.card(order)).bookingResponse?.status).toBe('CASHBACK_AUTH_NEEDED')

  const qzPaymentId = (await ben.ePayment(order)).createKelmoraPspCheckoutResponse!.qzPaymentId!
  const main = { ...order, qzPaymentId }
  // Now the e-payment exists, but without its PIN it is not authorised and covers nothing.
  expect((await ben.card(main)).bookingResponse?.status).toBe('KELMORAPSP_PAYMENT_REJECTED')
  // Sends a further PIN, so that the one typed below is the newest and not the first.
  await ben.ask(SendSmsPinQuery, { qzPaymentId })
  expect(await ben.typePin(qzPaymentId, '12')).toBe(false)
  // The right code from the wrong user fails as well, and neither failed try spoils the payment
  // for its owner.
  expect(await customer('anna').typePin(qzPaymentId)).toBe(false)
  expect(await ben.typePin(qzPaymentId)).toBe(true)
  expect((await ben.status(qzPaymentId))?.paymentStatus).toBe('ALTERNATIVE_PAYMENT_SUCCESSFUL')
  // The PIN authorises but does not spend: the 25 leave the balance only when the card payment has
  // made the booking.
  expect((await ben.balances()).eVoucherPrice?.value).toBe(25)

  await ben.payByCard(main)
  expect((await ben.balances()).eVoucherPrice?.value).toBe(0)
  expect(charges()).toEqual([bookingFinalPrice.priceDisplay])
  // Two different refusals: the old e-payment is tied to the first booking, and a new one fails
  // because the balance is now empty.
  expect((await ben.card(main)).bookingResponse?.status).toBe('QZ_PAYMENT_ID_ALREADY_IN_USE')
  expect((await ben.ePayment(order)).bookingResponse?.status).toBe('KELMORAPSP_PAYMENT_REJECTED')
})

test("deals cost what the offer says, earn nothing, and need a member's balance", async () => {
  const ben = customer('ben')
  const points = { ...(await ben.choose(hotelWith('ZANTOR', 'PRICE_DEAL'))), usePriceDeal: true }
  const { bookingFinalPrice, cashbackPrice, bookingDiscount } = await ben.calculate(points)
  expect(bookingFinalPrice.value).toBe(points.zantorOfferSelection?.offer.dealPrice?.value)
  expect(cashbackPrice.value).toBe(0)
  // The two refusals differ in their cause: anna has no connection to the cashback programme,
  // while clara has one but too low a balance.
  expect((await customer('anna').ePayment(points)).bookingResponse?.status).toBe(
    'CASHBACK_AUTH_NEEDED',
  )
  expect((await customer('clara').ePayment(points)).bookingResponse?.status).toBe(
    'KELMORAPSP_PAYMENT_REJECTED',
  )
  const qzPaymentId = (await ben.ePayment(points)).createKelmoraPspCheckoutResponse!.qzPaymentId!
  await ben.payByCard({ ...points, qzPaymentId })
  const { cashbackTotalPoints, tessarinPrice } = await ben.balances()
  // Ben starts with 2400.5 points. Exactly the price of the deal is missing, and nothing was added
  // for the stay.
  expect(cashbackTotalPoints).toBe(2400.5 - bookingDiscount!.nivolets)

  // The whole balance is offered, yet the price comes down just to the deal price and no further.
  const benefit = await ben.choose(hotelWith('ZANTOR', 'BENEFIT_DEAL'), laterStayOf(1))
  expect(
    (await ben.calculate({ ...benefit, benefitAmt: tessarinPrice! })).bookingFinalPrice.value,
  ).toBe(benefit.zantorOfferSelection?.offer.dealPrice?.value)

  // The offer being a fixed price deal changes nothing by itself: without usePriceDeal there is no
  // discount at all, and with it the price is halved.
  const nights = {
    ...(await ben.choose(hotelWith('VOYARO', 'FIXED_PRICE_DEAL'), laterStayOf(4))),
    isFixedPriceDeal: true,
  }
  const regular = await ben.calculate(nights)
  expect(regular.bookingDiscount).toBeNull()
  // With 0 digits the difference may be just under 0.5, which leaves room for rounding the half.
  expect(
    (await ben.calculate({ ...nights, usePriceDeal: true })).bookingFinalPrice.value,
  ).toBeCloseTo(regular.bookingFinalPrice.value / 2, 0)
})

test.each([
  ['NOSUCHCODE', 'INVALID_VOUCHER_CODE', undefined],
  ['SUMMER19', 'INACTIVE_VOUCHER_CODE', undefined],
  ['FIRSTSTAY', 'ALREADY_USED_VOUCHER_CODE', undefined],
  ['ALONE15', 'NOT_COMBINABLE_VOUCHER_CODE', undefined],
  ['BIGTRIP', 'MINIMUM_PRICE_NOT_REACHED_FOR_VOUCHER_CODE', 2500],
])('the code %s is refused with %s', async (qzVoucherCode, warning, lowest) => {
  const ben = customer('ben')
  const order = await ben.choose(supplierHotel)
  // Cashback of 5 is asked for beside each code. It gives ALONE15 something it cannot be combined
  // with, and it shows that a refused code leaves the rest of the discount in place.
  const { bookingDiscount } = await ben.calculate({
    ...order,
    qzVoucherCode,
    cashbackAmt: { value: 5, currency: 'EUR' },
  })
  expect(bookingDiscount).toMatchObject({
    qzVoucherPrice: null,
    cashbackPrice: { value: 5 },
    calculationWarning: { qzVoucher: warning },
  })
  // Only BIGTRIP comes with a minimum price; for the other codes the chain must end in undefined.
  expect(bookingDiscount?.qzVoucherMinPrice?.value).toBe(lowest)
})

test('a code for one use is gone with its booking', async () => {
  const karla = customer('karla')
  const order = { ...(await karla.choose(supplierHotel)), qzVoucherCode: 'WELCOME20' }
  expect((await karla.calculate(order)).bookingDiscount?.qzVoucherPrice?.value).toBe(20)
  // This code covers the whole price, so a card would have nothing to charge. The refused attempt
  // uses nothing up, and the order goes through below with its own code.
  expect(
    (await karla.card({ ...order, qzVoucherCode: 'ONTHEHOUSE' })).bookingResponse?.status,
  ).toBe('FULLY_COVERED_BY_KELMORAPSP')
  await karla.payByCard(order)
  // The status alone would not tell the reason; the message carries the warning of the voucher.
  expect((await karla.card(order)).bookingResponse).toMatchObject({
    message: 'ALREADY_USED_VOUCHER_CODE',
  })
})

// The columns are the choice on the page, the query added to the return address, the final status
// and the number of charges. A failed payment returns to the same address as an approved one, so
// the address does not prove success and the status has to be asked for.
test.each([
  ['approve', '', 'BOOKING_CREATED', 1],
  ['cancel', '?status=CANCELLED_BY_CONSUMER', 'BOOKING_ERROR_PAYMENT_REJECTED', 0],
  ['fail', '', 'BOOKING_ERROR_PAYMENT_REJECTED', 0],
])("who chooses %s on a provider's page is sent back", async (choice, query, status, count) => {
  const karla = customer('karla')
  const order = await karla.choose(supplierHotel)
  const { user } = await karla.ask(CreateHostedCheckoutQuery, {
    input: formDataToBookingInput(order),
    returnUrl,
  })
  const { partialRedirectUrl, qzPaymentId } =
    user.auth.pspCreateHostedCheckout.createIngenicoCheckoutResponse!
  const address = `http://localhost:4000/hosted/${partialRedirectUrl}`

  // Opened without a choice, the page just shows the price. The second call, with a choice,
  // decides the payment and leads back.
  expect(backend.openPage(address)).toMatchObject({
    html: expect.stringContaining(order.zantorOfferSelection!.offer.price.priceDisplay),
  })
  expect(backend.openPage(address, { choice })).toEqual({
    redirect: `${returnUrl}/checkout/result${query}`,
  })
  expect(await karla.outcome(qzPaymentId!)).toBe(status)
  expect(charges()).toHaveLength(count)
})

test('a payment that was left cannot be made once another has begun', async () => {
  const karla = customer('karla')
  const order = await karla.choose(supplierHotel)
  // This payment stays open while the card pays for the same order. Approving it afterwards must
  // be rejected, or the customer would pay twice.
  const left = await karla.paypal(order)
  await karla.payByCard(order)
  backend.openPage(left.approveUrl!, { choice: 'approve' })
  expect(await karla.outcome(left.qzPaymentId!)).toBe('BOOKING_ERROR_PAYMENT_REJECTED')
  expect(charges()).toHaveLength(1)
})

test('an updated offer is booked at its new price, and only with its own rooms', async () => {
  const karla = customer('karla')
  // The street makes the backend revise the offer. It stays in the form for the second attempt,
  // which passes because the updated offer already counts as revised.
  const order = withForm(await karla.choose(supplierHotel), { street: 'UPDATED_OFFER_AVAILABLE' })
  const { bookingResponse, updatedOffer } = await karla.card(order)
  expect(bookingResponse?.status).toBe('UPDATED_OFFER_AVAILABLE')
  expect(updatedOffer!.price.value).toBeGreaterThan(order.zantorOfferSelection!.offer.price.value)

  const withOffer = (offer: PricedZantorOffer) => ({ ...order, zantorOfferSelection: { offer } })
  const { rooms } = order.zantorOfferSelection!.offer
  // The new offer with the rooms of the old one matches nothing the backend has offered, so it is
  // thrown out instead of being answered with a status.
  await expect(karla.card(withOffer({ ...updatedOffer!, rooms }))).rejects.toThrow('no such offer')
  await karla.payByCard(withOffer(updatedOffer!))
  expect(charges()).toEqual([updatedOffer!.price.priceDisplay])
})

test.each([
  [ownHotel, 'OFFER_NOT_AVAILABLE'],
  [supplierHotel, 'UPDATED_OFFER_AVAILABLE'],
])('%s is not charged at another price than was shown', async (id, status) => {
  const karla = customer('karla')
  // The price is read while the campaign runs and sent after it has ended, so it is out of date by
  // then. An own hotel has no offer to renew and just refuses; the supplier's hotel comes with an
  // updated one.
  backend.switchCampaign(true)
  const order = await karla.choose(id)
  backend.switchCampaign(false)
  expect((await karla.card(order)).bookingResponse?.status).toBe(status)
  // The ledger itself is empty, not just the charges: no payment was even begun.
  expect(backend.ledger()).toEqual([])
})

test.each([
  ['BOOKING_ERROR_PRICE_CHANGED', 0],
  ['BOOKING_NUMBER_GENERATED', 0],
  ['BOOKING_ERROR_ZANTOR_STATUS_UNKNOWN', 1],
])('the street %s names how a payment ends', async (street, count) => {
  const karla = customer('karla')
  // The street matches a booking status and reaches the till as the fate of the payment. Where no
  // booking comes of it, payByCard gives null.
  const booking = await karla.payByCard(withForm(await karla.choose(supplierHotel), { street }))
  expect(await karla.outcome(backend.ledger()[0]!.id)).toBe(street)
  // Charge and booking go together: either both exist or neither does.
  expect([charges().length, booking ? 1 : 0]).toEqual([count, count])
})

test('an inquiry leaves the villa free; of two who pay for it the second is charged nothing', async () => {
  const [dora, gregor] = [customer('dora'), customer('gregor')]
  const order = {
    ...withForm(await dora.choose(villa, laterStayOf(2, 1)), { aurelisGuestsNumber: '7' }),
    isAurelis: true,
  }

  // An inquiry passes with the terms not accepted, and it takes no rooms: both payments below can
  // still begin.
  expect(await dora.direct(withForm(order, { termsAccepted: false }), true)).toMatchObject({
    bookingType: 'ANFRAGE',
    anfrageStatus: 'WAITING_FOR_HOTEL',
    adults: 7,
  })
  // Gregor begins while the villa is still free. Dora's booking then takes it, so his approval
  // comes too late and must end without a charge.
  const late = await gregor.paypal(order)
  expect(await dora.direct(order, false)).toMatchObject({
    bookingType: 'DIRECT',
    isDepositPaid: false,
    price: formDataToBookingInput(order).data.price,
  })
  backend.openPage(late.approveUrl!, { choice: 'approve' })
  expect(await gregor.outcome(late.qzPaymentId!)).toBe('BOOKING_ERROR_NOT_ENOUGH_ROOMS')
  // A new attempt does not get that far: the vacancies are checked before a payment begins.
  expect((await gregor.card(order)).bookingResponse?.status).toBe('OFFER_NOT_AVAILABLE')
  expect(charges()).toEqual([])
})

test.each([
  ['within a week, as a deposit would be', 120, true],
  ['a week before the arrival', 15, false],
  ['at once, close to the arrival', 1, false],
])('a transfer of the whole price is due %s', async (_, daysAhead, isLikeDeposit) => {
  const dora = customer('dora')
  const order = { ...(await dora.choose(villa, laterStayOf(2, daysAhead))), isAurelis: true }
  // The client works out this date by itself for display, so the backend must arrive at the same
  // one.
  const announced = getClubPayByDate(dayjs(order.dates.checkIn))?.format('YYYY-MM-DD')
  const booking = await dora.direct(withForm(order, { aurelisGuestsNumber: '2' }), false)
  expect(booking).toMatchObject({ depositPercent: null, isDepositPaid: false })
  expect(!!booking!.depositPaymentDueDate).toBe(isLikeDeposit)
  expect(isLikeDeposit ? undefined : booking!.fullPaymentDueDate).toBe(announced)
  // Far ahead of the arrival the whole price counts as the deposit and leaves a rest of 0.
  // Otherwise the rest is the whole price.
  expect(booking!.depositRestPrice.value).toBe(isLikeDeposit ? 0 : booking!.price!.value)
})

test('what an offer for tonight says of its cancellation, its booking keeps', async () => {
  const karla = customer('karla')
  const order = await karla.choose(lormbach, laterStayOf(1, 0))
  // The offers are asked for again for the same dates, because the one already chosen may have
  // other terms than the 80 percent wanted here.
  const { groups } = await askPricedRooms(lormbach, couple, order.dates, {}, backend)
  const offer = groups[0]!.roomMealTypeOffers
    .flatMap(({ offers }) => offers)
    .find(({ cancelPoliciesText: [text] }) => text === 'A cancellation costs 80% of the price.')!

  const booking = (await karla.payByCard({ ...order, zantorOfferSelection: { offer } }))!
  const { cancelPoliciesText, refundType } = offer
  expect(booking).toMatchObject({ cancelPoliciesText, refundType, isCancellable: true })
  expect(booking.cancellationFee.value).toBeCloseTo(offer.price.value * 0.8)
  await karla.ask(CancelBookingQuery, { bookingNumber: booking.bookingNumber })
  // Fee and refund are taken from the booking before its cancellation. Afterwards it must still
  // show the same amounts and the same text.
  const { cancellationFee, refund } = booking
  expect(await karla.booking(booking.bookingNumber)).toMatchObject({
    isCancelled: true,
    cancelPoliciesText,
    cancellationFee,
    refund,
  })
})

test('rooms booked together have the strictest terms, and the rate of the other says so', async () => {
  const karla = customer('karla')
  const order = await karla.choose(ownHotel)
  const priced = await askPricedRooms(ownHotel, couple, order.dates, {}, backend)
  // The first rate of the room is the strict one and the second the free one, whose description
  // must warn about being booked together with a non-refundable room.
  const [strict, free] = priced.rooms[0]!.rates.map(({ rate }) => rate.description)
  expect(free).toMatch(/Free cancellation.*non-refundable room/)

  const roomsSelections = selectionsForTwo(priced).slice(0, 2)
  const booking = await karla.payByCard({ ...order, roomsSelections })
  // No refund for the booking as a whole, although one of its rooms could have been cancelled
  // freely on its own.
  expect(booking).toMatchObject({ refundType: 'NONE', roomsCount: 2 })
  expect(strict).toContain(booking!.cheapestCancelPolicy)
})

test('a cancellation frees the villa for another, and gives back what a balance paid', async () => {
  const [emil, gregor] = [customer('emil'), customer('gregor')]
  const eVoucher = async () => (await emil.balances()).eVoucherPrice!
  const order = {
    ...withForm(await emil.choose(villa, laterStayOf(2, 120)), { aurelisGuestsNumber: '2' }),
    isAurelis: true,
  }
  const before = await eVoucher()
  const withBalance = { ...order, evoucherAmt: before }
  // The e-voucher needs its own payment with a PIN first; the card payment then refers to it by
  // its id and pays the rest.
  const { qzPaymentId } = (await emil.ePayment(withBalance)).createKelmoraPspCheckoutResponse!
  await emil.typePin(qzPaymentId!)
  const booking = await emil.payByCard({ ...withBalance, qzPaymentId: qzPaymentId! })
  expect((await eVoucher()).value).toBe(0)
  expect((await gregor.card(order)).bookingResponse?.status).toBe('OFFER_NOT_AVAILABLE')

  await emil.ask(CancelBookingQuery, { bookingNumber: booking!.bookingNumber })
  // The balance is back at its full earlier value, not merely above 0.
  expect(await eVoucher()).toEqual(before)
  // The very order that was refused before the cancellation now goes through.
  expect(await gregor.payByCard(order)).toMatchObject({ isCancelled: false })
})

/**
 * Changes the key of every selected room and leaves the rest of the order as it was. The rooms are
 * looked up before the price is compared, so the refusal names the room and not the price.
 */
const withKey = (order: Sources, key: object) => ({
  ...order,
  roomsSelections: order.roomsSelections!.map((entry) => ({
    ...entry,
    key: { ...entry.key, ...key },
  })),
})

// Each case spoils one thing in an order that is otherwise valid, next to a part of the message it
// must cause. The space after "no room 1" keeps the text from matching a room 12.
test.each<[string, (order: Sources) => Sources]>([
  ['no room 1 ', (order) => withKey(order, { roomId: 1 })],
  ['for these guests', (order) => withKey(order, { persons: 9 })],
  ['in the past', (order) => ({ ...order, dates: laterStayOf(3, -1) })],
  ['not accepted', (order) => withForm(order, { termsAccepted: false })],
  ['no bonus 5', (order) => withForm(order, { selectedBonuses: [5] })],
  ['these options', (order) => ({ ...order, propertyId: supplierHotel })],
])('a booking is refused with "%s"', async (reason, spoil) => {
  const karla = customer('karla')
  await expect(karla.card(spoil(await karla.choose(ownHotel)))).rejects.toThrow(reason)
})

// The rows list just the fields that matter, as toMatchObject ignores others. For tom the null and
// the false are demanded: he may not book, and is given neither a message nor a link.
test.each([
  ['anna', ownHotel, { allowedToBook: true, isDepositPaymentPossible: true }],
  ['anna', supplierHotel, { allowedToBook: true, isDepositPaymentPossible: false }],
  ['dora', villa, { availablePaymentMethods: expect.arrayContaining(['DIRECT_PAYMENT']) }],
  ['anna', villa, { allowedToBook: false, showCustomerCareLink: true }],
  ['tom', ownHotel, { allowedToBook: false, validationMessage: null, showCustomerCareLink: false }],
  ['ulla', supplierHotel, { allowedToBook: false, showRebaticaRegistration: true }],
])('the conditions of %s for %s', async (name, propertyId, conditions) => {
  const { user } = await customer(name).ask(UserBookingProcessConditionsQuery, {
    input: {
      propertyId,
      arrivalDate: laterStayOf(1).checkIn,
      price: { value: 100, currency: 'EUR' },
    },
  })
  expect(user.auth.userBookingProcessConditions).toMatchObject(conditions)
})

test('a way to pay that is being maintained takes no payment', async () => {
  const karla = customer('karla')
  // The order itself is valid and would be paid without this line. A way under maintenance is
  // answered with a status and does not throw.
  backend.startMaintenance(['STRIPE'])
  expect((await karla.card(await karla.choose(ownHotel))).bookingResponse?.status).toBe(
    'UNEXPECTED_ERROR',
  )
})

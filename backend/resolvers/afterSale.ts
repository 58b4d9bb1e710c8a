/*
 * Handles what a customer does with a booking after the sale: cancelling, deciding on an offer,
 * asking for an invoice and fetching the voucher. Every operation looks the booking up among those
 * of the session's user, so somebody else's number is treated like one that does not exist.
 * Outcomes come back as a status or a success flag; only an unknown country for the invoice is
 * thrown as a refusal.
 */
import { randomUUID } from 'node:crypto'
import { type Answers } from '../joinAnswers'
import { refusal } from '../refusal'
import { type UserRequest } from '../request'
import { cancel, decideOnOffer } from '../world/bookings/afterSale'
import { isCancellable } from '../world/bookings/cancellation'
import { countries } from '../world/places/countries'

/** As the message or the company's name, it lets the order fail. */
const failingText = 'outage'

export const afterSaleAnswers = {
  auth: {
    cancelBooking({ bookingNumber }: OfBooking, request) {
      const booking = findOwnBooking(bookingNumber, request)
      return { status: booking ? cancel(booking, request.world) : 'NOT_ALLOWED' }
    },

    finishAnfrage({ bookingNumber, approve }: OfBooking & { approve: boolean }, request) {
      const booking = findOwnBooking(bookingNumber, request)
      return { status: booking ? decideOnOffer(booking, approve, request.world) : 'NOT_FOUND' }
    },

    /** People of the booking engine read it and answer by mail: the booking stays as it is. */
    cancelFendralBookingRequest(
      { input }: { input: OfBooking & { userMessage?: string } },
      request,
    ) {
      const booking = findOwnBooking(input.bookingNumber, request)
      const success =
        booking?.subject.kind === 'transport' &&
        isCancellable(booking, request.world.today) &&
        input.userMessage !== failingText
      return { response: { success } }
    },

    requestBookingInvoice({ input }: { input: InvoiceInput }, request) {
      // Checked before the booking is looked up, so an unknown country is refused whatever the
      // booking number is.
      if (!countries.some(({ id }) => String(id) === input.countryId)) {
        throw refusal('BAD_USER_INPUT', 'There is no such country.')
      }
      const booking = findOwnBooking(input.bookingNumber, request)
      // Comes before the check for a cancellation: a booking cancelled after its request still
      // answers ALREADY_REQUESTED, and the first moment is kept.
      if (booking?.invoiceRequestedAt) return { status: 'ALREADY_REQUESTED' }
      if (!booking || booking.cancelledOn !== undefined || input.companyName === failingText) {
        return { status: 'ERROR' }
      }
      booking.invoiceRequestedAt = new Date()
      return { status: 'REQUESTED' }
    },

    bookingVoucher({ bookingNumber }: OfBooking, request) {
      const booking = findOwnBooking(bookingNumber, request)
      // A missing booking fails the first comparison too, so it gets the same answer as a hotel
      // stay or an unconfirmed journey.
      if (booking?.subject.kind !== 'transport' || booking.subject.journey.status !== 'CONFIRMED') {
        return { success: false }
      }
      // A page is opened without the session: only who knows its address may read it.
      booking.voucherKey ??= randomUUID()
      // The key is created on the first request and kept on the booking, so asking again gives the
      // same address. The PDF lives below it, under `/voucher.pdf`.
      const address = request.pageAt(
        `vouchers/${booking.user.customerNumber}/${booking.voucherKey}`,
      )
      return {
        success: true,
        flightLiveVoucher: address,
        flightPdfVoucher: `${address}/voucher.pdf`,
      }
    },
  },
} satisfies Answers

interface OfBooking {
  bookingNumber: string
}

interface InvoiceInput extends OfBooking {
  companyName?: string
  countryId: string
}

function findOwnBooking(bookingNumber: string, { world, user }: UserRequest) {
  return world.bookingsOf(user).find(({ number }) => number === bookingNumber)
}

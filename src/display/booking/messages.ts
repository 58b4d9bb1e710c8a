/*
 * Holds the texts for showing a booking: its price lines, dates, guests, room names and
 * cancellation terms. Components pick an entry by its key and hand it to the function from
 * `useLocalize`, along with values for the placeholders. The `id` is what a translation is looked
 * up by, and the default message stands in when there is none. Keys and ids are independent: a key
 * can be renamed together with its uses in code, while a changed id loses the translations filed
 * under the old one.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelt `messages.totl` fails to
 * compile. The names in braces are a contract with the callers: `PaymentNotes` passes `date`
 * already formatted, as `fullPaymentRequired` inserts it unchanged. A plural needs a number, which
 * replaces `#`: with `roomsCount` 1 and `nightsCount` 3, `roomsAndNights` reads "1 room x 3
 * nights". The 7 days and the € 500 in the club's terms are plain words, not values, so they
 * follow no change in code. The test of `RefundTypeBookingInfo` compares the wording of
 * `localTime`, `aurelisTermsTitle` and `aurelisTerms`.
 */
export const messages = {
  // The price of a booking
  roomsAndNights: {
    id: 'CheckoutBookingDetails.roomsAndNights',
    defaultMessage:
      '{roomsCount, plural, one {# room} other {# rooms}} x {nightsCount, plural, one {# night} other {# nights}}',
  },
  salesTaxes: { id: 'CheckoutBookingDetails.salesTaxes', defaultMessage: 'Sales Taxes' },
  cityTax: {
    id: 'CheckoutBookingDetails.cityTax',
    defaultMessage: 'City tax due at the property',
  },
  mandatoryTax: {
    id: 'CheckoutBookingDetails.mandatoryTax',
    defaultMessage: 'Mandatory tax due at the property',
  },
  resortTax: {
    id: 'CheckoutBookingDetails.resortTax',
    defaultMessage: 'Resort tax due at the property',
  },
  taxesAndFees: { id: 'CheckoutBookingDetails.taxesAndFees', defaultMessage: 'Taxes and fees' },
  taxesAndFeesInfo: {
    id: 'CheckoutBookingDetails.taxesAndFeesInfoText',
    defaultMessage:
      'This charge includes estimated amounts the travel service provider (i.e. hotel, car rental company) pays for their taxes, and/or taxes that we pay, to taxing authorities on your booking (including but not limited to sales, occupancy, and value added tax). This amount may also include any amounts charged to us for resort fees, cleaning fees, and other fees and/or a fee we, the hotel supplier and/or the website you booked on, retain as part of the compensation for our and/or their services, which varies based on factors such as location, the amount, and how you booked. For more details, please see the Terms and Conditions.',
  },
  closeTaxesAndFees: {
    id: 'CheckoutBookingDetails.taxesAndFeesInfoCloseButton',
    defaultMessage: 'Close',
  },
  pjDeal: { id: 'CheckoutBookingDetails.pjDeal', defaultMessage: 'PJ Deal' },
  subtotal: { id: 'UserBookingsDetailsPage.subtotal', defaultMessage: 'Subtotal' },
  voucherCode: {
    id: 'CheckoutBookingDetails.voucherCode',
    defaultMessage: '{code} Voucher Code',
  },
  tessarin: { id: 'CheckoutBookingDetails.tessarin', defaultMessage: 'Tessarin' },
  evoucher: { id: 'CheckoutBookingDetails.qrbVoucher', defaultMessage: 'Rebatica eVoucher' },
  marketerEvoucher: {
    id: 'EpaymentMethodsBlock.qrbVoucherMarketerTitle',
    defaultMessage: 'eVoucher (Marketer)',
  },
  cashback: { id: 'EpaymentMethodsBlock.qrbSaldoTitle', defaultMessage: 'Cashback' },
  total: { id: 'UserBookingsDetailsPage.total', defaultMessage: 'Total incl. VAT' },
  deposit: { id: 'UserBookingsDetailsPage.deposit', defaultMessage: 'Deposit' },
  remainingBalance: {
    id: 'UserBookingsDetailsPage.remainingBalance',
    defaultMessage: 'Remaining balance',
  },
  fullPaymentRequired: {
    id: 'UserBookingsDetailsPage.depositInfoAurelisFullPaymentRequired',
    defaultMessage: 'Due to the near arrival date please transfer the full amount until {date}.',
  },
  depositRules: {
    id: 'app.CheckoutBookingDetails.aurelisPaymentRules',
    defaultMessage: 'Sie bezahlen den 30% Hint stattdessen beim Buchen.',
  },

  // What was booked, and its terms
  arrival: { id: 'CheckoutDirectPage.arrival', defaultMessage: 'Check-in:' },
  departure: { id: 'CheckoutDirectPage.departure', defaultMessage: 'Check-out:' },
  from: { id: 'CheckoutDirectPage.from', defaultMessage: 'From' },
  until: { id: 'CheckoutDirectPage.until', defaultMessage: 'To' },
  nights: {
    id: 'CheckoutDirectPage.nights',
    defaultMessage: '{count, plural, one {# night} other {# nights}}',
  },

  aurelisRate: { id: 'app.aurelisRole.aurelisRate', defaultMessage: '{rateName} Rate' },
  guests: { id: 'UserBookingDetailsRoom.guestsTitle', defaultMessage: 'Guests' },
  guestsInRoom: {
    id: 'UserBookingDetailsRoom.guestsInRoom',
    defaultMessage: '{counter, plural, one {# Gast} other {# Gaste}} im Zimmer',
  },
  nativeNamesTitle: {
    id: 'app.OfferPriceZantor.nativeNamesModalTitle',
    defaultMessage: 'Supplier room name',
  },
  closeNativeNames: {
    id: 'app.OfferPriceZantor.nativeNamesModalCloseButton',
    defaultMessage: 'Close',
  },

  localTime: {
    id: 'ZantorPoliciesTexts.cancelPolicyLocalTimeInfo',
    defaultMessage: "(all dates and times refer to the hotel's local time)",
  },
  aurelisTermsTitle: {
    id: 'UserBookingCancellationPage.cancellationInfoAurelisTitle',
    defaultMessage:
      'Free cancellation up to 7 days before check-in. After that, a cancellation fee applies.',
  },
  aurelisTerms: {
    id: 'UserBookingCancellationPage.cancellationInfoAurelis',
    defaultMessage:
      'Bookings can be cancelled at any time, however, free cancellation is only applicable up to 7 days before your check-in. If the booking is cancelled less than 7 days before check-in, a € 500 cancellation fee must be paid. If you redeemed Nivolets in exchange for free nights in the accommodation, there is no cancellation fee, but your Nivolets will not be refunded.',
  },
} satisfies Record<string, MessageDescriptor>

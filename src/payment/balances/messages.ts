import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  voucherTitle: { id: 'VoucherCodeBlock.title', defaultMessage: 'Ermäßigungen' },
  voucherText: { id: 'VoucherCodeBlock.text', defaultMessage: 'Has du einen Gutschein-Code?' },
  activeCampaignText: {
    id: 'VoucherCodeBlock.activeCampaignText',
    defaultMessage:
      'For the Black Friday week from 22.11.2021 - 30.11.2021, qZ voucher codes cannot be used in your purchase. You can use them again when our sale is over.',
  },
  inputPlaceholder: { id: 'VoucherCodeBlock.inputPlaceholder', defaultMessage: 'AB12CD34E' },
  applyButtonText: { id: 'VoucherCodeBlock.applyButtonText', defaultMessage: 'Update total' },
  deleteButtonText: {
    id: 'VoucherCodeBlock.deleteButtonText',
    defaultMessage: 'Delete voucher code',
  },
  errorMessage: {
    id: 'VoucherCodeBlock.errorMessage',
    defaultMessage: 'Dies ist kein gültiger Gutscheincode. Bitte überprüfe deine Eingabe.',
  },
  errorMessageNotCombinable: {
    id: 'VoucherCodeBlock.errorMessageNotCombinable',
    defaultMessage: 'This voucher code cannot be combined with this offer.',
  },
  errorMessageAlreadyUsed: {
    id: 'VoucherCodeBlock.errorMessageAlreadyUsed',
    defaultMessage: 'This voucher code can only be used once and has already been used by you.',
  },
  errorMessageInactiveVoucher: {
    id: 'VoucherCodeBlock.errorMessageInactiveVoucher',
    defaultMessage: 'The voucher code has already expired or is in an invalid period.',
  },
  errorMessageInvalidCode: {
    id: 'VoucherCodeBlock.errorMessageInvalidCode',
    defaultMessage: 'The voucher code is invalid, please try again.',
  },
  errorMessageMinPrice: {
    id: 'VoucherCodeBlock.errorMessageMinPrice',
    defaultMessage:
      'This voucher code can only be redeemed for a booking with a booking value of {minPrice} or more.',
  },
  ePaymentTitle: { id: 'EpaymentMethodsBlock.title', defaultMessage: 'qkm e-payment methods' },
  ePaymentText: {
    id: 'EpaymentMethodsBlock.text',
    defaultMessage: 'Duis aute irure dolor in reprehenderit in voluptate velit esse.',
  },
  qrbVoucherTitle: {
    id: 'EpaymentMethodsBlock.qrbVoucherTitle',
    defaultMessage: 'Rebatica eVoucher',
  },
  qrbVoucherMarketerTitle: {
    id: 'EpaymentMethodsBlock.qrbVoucherMarketerTitle',
    defaultMessage: 'eVoucher (Marketer)',
  },
  qrbSaldoTitle: { id: 'EpaymentMethodsBlock.qrbSaldoTitle', defaultMessage: 'Cashback' },
  saldo: { id: 'EpaymentMethodsBlock.saldo', defaultMessage: 'Saldo' },
  qrbVoucherConfirmCode: {
    id: 'EpaymentMethodsBlock.qrbVoucherConfirmCode',
    defaultMessage: 'Confirm Code',
  },
  qrbVoucherInvalidCode: {
    id: 'EpaymentMethodsBlock.qrbVoucherInvalidCode',
    defaultMessage: 'The code is invalid.',
  },
  qrbVoucherSendNewCode: {
    id: 'EpaymentMethodsBlock.qrbVoucherSendNewCode',
    defaultMessage: 'Send new code',
  },
  qrbVoucherConfirmCodeTextPart1: {
    id: 'EpaymentMethodsBlock.qrbVoucherConfirmCodeTextPart1',
    defaultMessage: 'The pin was sent to {phoneNumber}. Not your number?',
  },
  qrbVoucherConfirmCodeTextPart2: {
    id: 'EpaymentMethodsBlock.qrbVoucherConfirmCodeTextPart2',
    defaultMessage: 'Go to your profile settings and change your phone number.',
  },
  pinLabel: { id: 'app.QrbVoucherSmsPinBlock.pin', defaultMessage: 'PIN' },
} satisfies Record<string, MessageDescriptor>

import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  proceedToPayment: {
    id: 'app.CheckoutCompleteSection.proceedToPayment',
    defaultMessage: 'Proceed to payment',
  },
  completeBooking: {
    id: 'app.CheckoutCompleteSection.completeBooking',
    defaultMessage: 'Complete booking',
  },
  completeInquiry: {
    id: 'app.CheckoutCompleteSection.completeInquiry',
    defaultMessage: 'Complete inquiry',
  },
  inquiryTerms: {
    id: 'app.CheckoutCompleteSection.inquiryTerms',
    defaultMessage:
      'Indem Sie auf „Anfrage jetzt absenden“ klicken, erklären Sie sich mit den Allgemeinen Geschäftsbedingungen von Voyaro einverstanden, sowie mit den Stornierungs- und Rückerstattungsregeln des jeweiligen Hotels. Ihre Buchung kommt erst zustande, wenn beide Seiten das Angebot akzeptieren. Für den Anfragenden entstehen keinerlei Kosten an Voyaro. Bitte beachten Sie, dass nach Ihrer erfolgreichen Buchung, je nach Hotelauswahl und Buchungszeitraum, eine Kreditkartennummer zur Garantie der Buchung vom Hotel abgefragt werden kann.',
  },
  mainErrorBottom: {
    id: 'CheckoutDirectPageForm.mainErrorBottom',
    defaultMessage: 'Please fill in the required fields to continue.',
  },
  cancelBooking: { id: 'CheckoutDirectPageForm.cancelBooking', defaultMessage: 'Cancel booking' },
  termsNoCbPj: {
    id: 'CheckoutDirectPageForm.termsNoCbPj',
    defaultMessage:
      'I hereby acknowledge and explicitly agree that no Cashback and no Nivolets pursuant to the General Terms and Conditions for Rebatica Members or Dorvane Members are credited on redemption of Nivolet Deals or Tessarin Deals',
  },
} satisfies Record<string, MessageDescriptor>

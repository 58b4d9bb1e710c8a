/**
 * Holds the texts of the price block, its offers and its notice, each pairing the id of a
 * translation with a default. The placeholder timeCounter has to keep its name, since the offers
 * pass the summed minutes under it: 150 becomes "150 min". Two texts share one button,
 * selectPlaneType before a jet is chosen and makeInquiry afterwards. formError and chooseOffer
 * appear in the same kind of notice, with the same closing label.
 */
export const messages = {
  membership: { id: 'AurelisFlightInquiryForm.membership', defaultMessage: 'Membership' },
  estimatedFlightTimeTitle: {
    id: 'AurelisFlightInquiryForm.estimatedFlightTime',
    defaultMessage: 'Estimated flight time',
  },
  estimatedFlightTimeText: {
    id: 'AurelisFlightInquiryForm.estimatedFlightTimeValue',
    defaultMessage: '{timeCounter} min',
  },
  noteText1: {
    id: 'AurelisFlightInquiryForm.note',
    defaultMessage: '*Your booking request may take up to 48 hours to process.',
  },
  noteText2: {
    id: 'AurelisFlightInquiryForm.noteInfoEmail',
    defaultMessage: '* you will receive the final value by email',
  },
  selectPlaneType: {
    id: 'app.AurelisFlightInquiryCalculation.selectPlaneType',
    defaultMessage: 'Select offer for Enquiry',
  },
  makeInquiry: { id: 'AurelisFlightInquiryForm.makeInquiry', defaultMessage: 'Make inquiry' },
  formError: {
    id: 'AurelisFlightInquiryForm.formError',
    defaultMessage: 'Please fill out all required fields',
  },
  chooseOffer: {
    id: 'AurelisFlightInquiryForm.chooseOffer',
    defaultMessage: 'Please pick an offer.',
  },
  invalidFlightsModalClose: {
    id: 'app.AurelisFlightInquiryCalculation.invalidFlightsModalClose',
    defaultMessage: 'Close',
  },
}

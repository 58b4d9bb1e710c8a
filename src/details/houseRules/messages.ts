import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  title: { id: 'DetailPage.atGlance', defaultMessage: 'House Rules' },
  arrival: { id: 'DetailPage.arrival', defaultMessage: 'Check-in' },
  departure: { id: 'DetailPage.departure', defaultMessage: 'Check-out' },
  arrivalTime: { id: 'DetailPage.arrivalTime', defaultMessage: 'From {time}' },
  departureTime: { id: 'DetailPage.departureTime', defaultMessage: 'Until {time}' },
  cancelInfo: { id: 'DetailPage.stornoHeader', defaultMessage: 'Cancellation and Upfront Payment' },
  cancelDetails: {
    id: 'DetailPage.stornoDetails',
    defaultMessage:
      'Cancellation and Payment Policies may differ for each hotel. Please read the Terms and Conditions before making a booking.',
  },
  cancelDetailsAurelis: {
    id: 'DetailPage.stornoDetailsAurelis',
    defaultMessage:
      'Cancellation and Payment Policies may differ for each hotel. Please read the Terms and Conditions before making a booking.',
  },
  taxes: { id: 'DetailPage.taxes', defaultMessage: 'Taxes' },
  kidsAndBeds: { id: 'DetailPage.childrenAndBed', defaultMessage: 'Kids and Beds' },
  childAge: { id: 'DetailPage.childAge', defaultMessage: '{ageFrom} - {ageTo} Jahre ' },
  free: { id: 'DetailPage.free', defaultMessage: 'Kostenfrei' },
  freePercent: { id: 'DetailPage.freePercent', defaultMessage: '-{value}%' },
  perChild: { id: 'DetailPage.perChild', defaultMessage: ' pro Kind, pro Nacht' },
  maxExtraBeds: {
    id: 'DetailPage.maxExtraBeds',
    defaultMessage:
      'Die Höchstzahl an erlaubten Zustell- und Babybetten ist abhängig von dem von Ihnen ausgewählten Zimmer.',
  },
  cardsAcceptance: {
    id: 'DetailPage.cardsAcceptance',
    defaultMessage: 'Cards Accepted at this Hotel',
  },
  amenityCash: { id: 'DetailPage.amenitiCash', defaultMessage: 'Barzahlung' },
  amenityCheck: { id: 'DetailPage.amenityCheck', defaultMessage: 'Scheck' },
  amenityTravellercheques: {
    id: 'DetailPage.amenityTravellercheques',
    defaultMessage: 'Travellercheques',
  },
  andConjunction: { id: 'DetailPage.andConjunction', defaultMessage: 'und' },
  alsoPossible: { id: 'DetailPage.alsoPossible', defaultMessage: ' auch möglich.' },
} satisfies Record<string, MessageDescriptor>

import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  seeOnMap: { id: 'DetailPage.seeOnMap', defaultMessage: 'View on Map' },
  uberDasHotel: { id: 'DetailPage.uberDasHotel', defaultMessage: 'About the Hotel' },
  aboutVilla: { id: 'DetailPage.aboutVilla', defaultMessage: 'About the Villa' },
  aboutTheChalet: { id: 'DetailPage.aboutTheChalet', defaultMessage: 'About the Chalet' },
  aboutJet: { id: 'DetailPage.aboutJet', defaultMessage: 'About the Jet' },
  aboutYacht: { id: 'DetailPage.aboutYacht', defaultMessage: 'About the Yacht' },
} satisfies Record<string, MessageDescriptor>

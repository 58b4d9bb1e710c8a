/*
 * Pairs a lookup id with default English wording for each text about bonuses. The satisfies clause
 * checks every entry against MessageDescriptor yet keeps the exact keys, so a misspelt key fails
 * to compile.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * The three chooseBonuses texts read as one sentence when joined in order. The first two end in a
 * space, and trimming it would run the words together.
 */
export const messages = {
  offersBoni: {
    id: 'DetailPage.offersBoni',
    defaultMessage: '{hotelName} Offers The Following Bonuses',
  },
  chooseFromBonus: {
    id: 'DetailPage.chooseFromBonus',
    defaultMessage: 'Select one or more of these bonuses at checkout',
  },
  showBonusDetails: { id: 'DetailPage.showBonusDetails', defaultMessage: 'Show Details' },
  quendalInfos: { id: 'DetailCard.quendalInfos', defaultMessage: 'Learn More About Quendal' },
  bookingFreeBonus1: {
    id: 'Sidebar.bookingFreeBonus1',
    defaultMessage: 'Congratulations! Your booking includes',
  },
  bookingFreeBonus2: { id: 'Sidebar.bookingFreeBonus2', defaultMessage: 'Free Quendal.' },
  chooseBonuses1: { id: 'Sidebar.chooseBonuses1', defaultMessage: 'During ' },
  chooseBonuses2: { id: 'Sidebar.chooseBonuses2', defaultMessage: 'check-out, you can ' },
  chooseBonuses3: {
    id: 'Sidebar.chooseBonuses3',
    defaultMessage:
      'select between a range of free bonuses to make your holiday experience even better.',
  },
  close: { id: 'app.QuendalModal.close', defaultMessage: 'Close' },
} satisfies Record<string, MessageDescriptor>

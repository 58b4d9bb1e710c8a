import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  from: { id: 'Price.ab', defaultMessage: 'From' },

  saveUpTo: { id: 'PriceDealBadge.saveText', defaultMessage: 'Save up to {percentage}%' },
  saved: { id: 'PriceDealBadge.savedText', defaultMessage: 'You saved {percentage}%' },
  nightsFree: { id: 'PriceDealBadge.fixedDealSaveText', defaultMessage: 'Get 2 nights free' },

  cashback: { id: 'PropertiesElements.cashback', defaultMessage: 'Cashback' },
  cashbackShort: { id: 'PropertiesElements.cashbackShort', defaultMessage: 'CB' },
  cashbackInfo: {
    id: 'CBInfoDialog.infoText',
    defaultMessage:
      'Rebatica members receive Cashback and collect Nivolets for this booking. Did you already join Rebatica?',
  },
  learnMore: { id: 'CBInfoDialog.buttonText', defaultMessage: 'Learn More' },
} satisfies Record<string, MessageDescriptor>

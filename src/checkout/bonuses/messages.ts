import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  selectBonus: { id: 'CheckoutCommon.selectBonus', defaultMessage: 'Please Choose Your Bonus' },

  // These two ids look swapped. All catalogs pair them with the texts in this way.
  chooseAnother: {
    id: 'CheckoutCommon.bonusesSelectionExceeded',
    defaultMessage: 'Treat yourself to another bonus',
  },
  maximumReached: {
    id: 'CheckoutCommon.bonusesSelectionAvailable',
    defaultMessage:
      'You have selected the maximum number of bonuses available for your booking. Feel free to make any changes to your selection.',
  },
} satisfies Record<string, MessageDescriptor>

/*
 * Texts for a choice of rooms that leaves guests without space, and the two answers to it. The
 * caller supplies `missingRoom` as a number: 1 reads "another 1 guest", 2 reads "another 2
 * guests".
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  notEnoughRoom1: {
    id: 'DetailPage.notEnoughRoom1',
    defaultMessage:
      'You need space for another {missingRoom, plural, one {# guest} other {# guests}}.',
  },
  notEnoughRoom2: {
    id: 'DetailPage.notEnoughRoom2',
    defaultMessage: 'Please expand your selection or finish your booking anyway.',
  },
  cancel: { id: 'app.GuestsWarningModal.cancel', defaultMessage: 'Cancel' },
  continue: { id: 'app.GuestsWarningModal.continue', defaultMessage: 'Continue' },
} satisfies Record<string, MessageDescriptor>

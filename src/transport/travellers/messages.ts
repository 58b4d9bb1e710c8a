/*
 * Holds the hint that tells which day the children's ages refer to.
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  specifyAgeOfChildren: {
    id: 'TravellersSelectorScreen.specifyAgeOfChildren',
    defaultMessage: 'Please indicate age of children (age at the last day of your trip)',
  },
} satisfies Record<string, MessageDescriptor>

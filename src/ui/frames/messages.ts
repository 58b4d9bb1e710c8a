/*
 * Holds the label that screen readers get for the back buttons.
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  back: { id: 'app.HeaderScreenContainer.back', defaultMessage: 'Back' },
} satisfies Record<string, MessageDescriptor>

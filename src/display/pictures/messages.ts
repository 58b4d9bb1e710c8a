/*
 * Holds the translatable word that picture labels put before their number.
 */
import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  picture: { id: 'app.ImagesSwiper.picture', defaultMessage: 'Picture' },
} satisfies Record<string, MessageDescriptor>

import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  stars: {
    id: 'HotelStars.stars',
    defaultMessage: '{stars, plural, one {# star} other {# stars}}',
  },
} satisfies Record<string, MessageDescriptor>

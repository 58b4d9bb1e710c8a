import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  stars: {
    id: 'HotelStars.stars',
    defaultMessage: '{stars, plural, one {# star} other {# stars}}',
  },
  quendal: { id: 'Badge.quendal', defaultMessage: 'Quendal' },
  premium: { id: 'Badge.premium', defaultMessage: 'Premium' },
  trusted: { id: 'Badge.trusted', defaultMessage: 'Trusted' },
} satisfies Record<string, MessageDescriptor>

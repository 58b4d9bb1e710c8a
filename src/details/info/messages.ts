import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  hotelDescription: { id: 'DetailPage.hotelDescription', defaultMessage: 'Das Hotel schreibt' },
  aboutThisProperty: {
    id: 'app.HotelDetailsLocale.aboutThisProperty',
    defaultMessage: 'About this property',
  },
  showMore: { id: 'app.HotelDetailsLocale.showMore', defaultMessage: 'Show more' },
} satisfies Record<string, MessageDescriptor>

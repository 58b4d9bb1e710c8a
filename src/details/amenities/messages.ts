import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  hotelServices: { id: 'DetailPage.hotelServices', defaultMessage: 'Ausstattung und Services' },
  showMore: { id: 'DetailPage.showMore', defaultMessage: 'Mehr anzeigen' },
  hotelAmenities: { id: 'DetailPage.hotelAmenities', defaultMessage: 'Amenities' },
  seeAll: { id: 'DetailPage.seeAll', defaultMessage: 'Show All' },
  close: { id: 'DetailPage.close', defaultMessage: 'Close' },
} satisfies Record<string, MessageDescriptor>

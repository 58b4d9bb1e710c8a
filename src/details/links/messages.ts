import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  shareHotel: { id: 'DetailPage.shareHotel', defaultMessage: 'Share hotel' },
  linkCopied: {
    id: 'app.HotelDetailsScreen.linkCopied',
    defaultMessage: 'The link has been copied.',
  },
} satisfies Record<string, MessageDescriptor>

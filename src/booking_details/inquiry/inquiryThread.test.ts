import { getInquiryThread } from './inquiryThread'
import { messages } from './messages'

type Inquiry = Parameters<typeof getInquiryThread>[0]
type Text = keyof typeof messages

test.each<[Inquiry['anfrageStatus'], boolean, string, Text | undefined, Text]>([
  [null, false, 'Anfrage', undefined, 'priceBindingTitle'],
  ['WAITING_FOR_HOTEL', false, 'Anfrage', 'automaticMessageNonBinding', 'priceNonBindingTitle'],
  ['WAITING_FOR_HOTEL', true, 'Anfrage', 'automaticMessageRejectedByUser', 'rejectedOfferTitle'],
  ['WAITING_FOR_USER', false, 'Anfrage', undefined, 'priceNonBindingTitle'],
  ['REJECTED', false, 'CancelledInquiry', undefined, 'rejectedOfferTitle'],
  [
    'HOTEL_CANCELLED',
    false,
    'CancelledInquiry',
    'automaticMessageRejectedByHotel',
    'rejectedOfferTitle',
  ],
  [
    'USER_CANCELED',
    false,
    'CancelledInquiry',
    'automaticMessageRejectedByUser',
    'rejectedOfferTitle',
  ],
])('%s, cancelled: %s', (anfrageStatus, isCancelled, badgeType, message, priceTitle) => {
  expect(
    getInquiryThread({ anfrageStatus, isCancelled, hotelComment: '', userComment: null }),
  ).toMatchObject({
    badgeType,
    hasMessages: message !== undefined,
    automaticMessage: message && messages[message],
    priceTitle: messages[priceTitle],
  })
})

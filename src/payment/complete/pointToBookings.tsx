import { messages as confirmationMessages } from '#/bookings/confirmation/messages'
import { type MessageDescriptor } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

type News = Record<'title' | 'text', MessageDescriptor>

/** What there is to tell of an order that may have become a booking, or has. */
export const bookingNews = {
  inDoubt: { title: messages.bookingInDoubtTitle, text: messages.bookingInDoubtText },
  inProgress: {
    title: messages.bookingInProgressTitle,
    text: confirmationMessages.timeoutModalText,
  },
  bookedEarlier: { title: messages.bookedEarlierTitle, text: messages.bookedEarlierText },
} satisfies Record<string, News>

/** The look of a `CustomModal` with such news, and the way to the bookings, which closes it as well. */
export const pointToBookings = (
  localize: (message: MessageDescriptor) => string,
  { title, text }: News,
  { onClose, onShowBookings }: Record<'onClose' | 'onShowBookings', () => void>,
) => ({
  title: <CustomText text={localize(title)} fontType="semiBold" />,
  content: <CustomText text={localize(text)} size="small" />,
  buttons: [
    <CustomButton key="close" {...quietButton} text={localize(messages.close)} onPress={onClose} />,
    <CustomButton
      key="leave"
      text={localize(messages.showBookings)}
      size="medium"
      onPress={() => {
        onClose()
        onShowBookings()
      }}
    />,
  ],
})

export const quietButton = {
  size: 'medium',
  textColor: Colors.textGreyDark,
  backgroundColor: Colors.white,
  underlayColor: Colors.lighterGrey,
} as const

import { StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { PriceDivider } from '#/display/booking/PriceLine'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages as detailsMessages } from '../messages'
import { messages } from './messages'

interface Props {
  booking: Booking
  automaticMessage?: MessageDescriptor
}

export function InquiryMessages({ booking, automaticMessage }: Props) {
  const localize = useLocalize()
  const { hotelComment, userComment, userDataFinal: user } = booking
  const userName = user ? `${user.firstName} ${user.lastName}` : ''
  return (
    <View style={styles.messages}>
      <CustomText text={localize(messages.messagesTitle)} fontType="semiBold" />
      {automaticMessage && (
        <>
          <Message
            title={localize(messages.automaticMessageTitle, { userName })}
            text={localize(automaticMessage)}
          />
          {!!(hotelComment || userComment) && <PriceDivider />}
        </>
      )}
      {!!hotelComment && (
        <Message title={localize(detailsMessages.informationFromHotel)} text={hotelComment} />
      )}
      {!!userComment && (
        <View style={styles.own}>
          <Message title={localize(detailsMessages.yourInformationForHotel)} text={userComment} />
        </View>
      )}
    </View>
  )
}

function Message({ title, text }: { title: string; text: string }) {
  return (
    <View>
      <CustomText text={title} fontType="semiBold" size="small" />
      <CustomText text={text} size="small" />
    </View>
  )
}

const styles = StyleSheet.create({
  messages: { gap: (Sizes.gutter * 3) / 4 },
  own: {
    paddingLeft: (Sizes.gutter * 3) / 4,
    borderLeftWidth: 4,
    borderLeftColor: Colors.lightGrey,
  },
})

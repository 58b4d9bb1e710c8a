import { Fragment } from 'react'
import { View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { useLocalize } from '#/i18n/localization'
import { PropertyNotes } from '#/rooms/policy/PropertyNotes'
import { CustomText } from '#/ui/CustomText'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { PolicyInfoBox } from '../PolicyInfoBox'
import { messages } from './messages'

/** The policies and notes that the supplier has sent with the booking. */
export function BookingPropertyPolicy({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const { cancelPoliciesText, zantorNotes, rooms } = booking
  return (
    <BookingDetailsSection title={localize(messages.propertyPolicy)}>
      <SectionContent>
        {cancelPoliciesText.length > 0 && (
          <View>
            <CustomText text={localize(messages.cancelPolicy)} fontType="semiBold" size="small" />
            {cancelPoliciesText.map((text, index) => (
              <CustomText key={index} text={text} size="small" />
            ))}
            <PolicyInfoBox exchangeRateInEURHint={booking.exchangeRateInEURHint} />
          </View>
        )}
        {zantorNotes.length > 0 && <PropertyNotes notes={zantorNotes} />}
        {rooms.map(
          (room, index) =>
            room.zantorNotes.length > 0 && (
              <Fragment key={index}>
                <CustomText text={room.roomText ?? ''} fontType="semiBold" size="small" />
                <PropertyNotes notes={room.zantorNotes} />
              </Fragment>
            ),
        )}
      </SectionContent>
    </BookingDetailsSection>
  )
}

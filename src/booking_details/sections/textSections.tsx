/*
 * Small sections that each show one piece of text from the booking: a free comment, the arrival
 * time, the property's terms and the party to be paid. Those for arrival time and provider vanish
 * without their value, and the provider section reuses the comment section for its layout.
 */
import { View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { readDay } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { messages } from './messages'

/**
 * The title has to be localized already, and an empty text would still produce a titled section,
 * so callers check the text first, as BookingProviderSection does.
 */
export function BookingCommentSection({ title, text }: { title: string; text: string }) {
  return (
    <BookingDetailsSection title={title}>
      <SectionContent>
        <CustomText text={text} size="small" />
      </SectionContent>
    </BookingDetailsSection>
  )
}

export function BookingArrivalTimeSection({
  arrivalTime,
  arrival,
}: Pick<Booking, 'arrivalTime' | 'arrival'>) {
  const localize = useLocalize()
  // The arrival day alone does not justify the section. The return has to stay below useLocalize,
  // because React needs the same hooks to run in every render.
  if (!arrivalTime) return null
  return (
    <BookingDetailsSection title={localize(messages.arrivalTime)}>
      <SectionContent>
        <View>
          <CustomText text={readDay(arrival).format('dddd, DD MMM YYYY')} size="small" />
          <CustomText
            text={localize(messages.estimatedTimeOfArrival, { time: arrivalTime })}
            color={Colors.textGreyLight}
            size="small"
          />
        </View>
      </SectionContent>
    </BookingDetailsSection>
  )
}

/**
 * The property name goes into the message as an element, so it can have its own colour and weight
 * in the middle of the sentence. The result is therefore passed as children of the outer
 * CustomText and not through its text prop.
 */
export function BookingTermsSection({ propertyName }: { propertyName: string }) {
  const localize = useLocalize()
  return (
    <BookingDetailsSection title={localize(messages.individualTermsOfAccomodation)}>
      <SectionContent>
        <CustomText size="small">
          {localize(messages.clickForBookingGuidlines, {
            propertyName: (
              <CustomText
                text={propertyName}
                color={Colors.greenyBlue}
                fontType="semiBold"
                size="small"
              />
            ),
          })}
        </CustomText>
      </SectionContent>
    </BookingDetailsSection>
  )
}

export function BookingProviderSection({ payableBy }: Pick<Booking, 'payableBy'>) {
  const localize = useLocalize()
  // Null and '' both end here, which keeps the comment section from showing a heading with nothing
  // below it.
  if (!payableBy) return null
  return <BookingCommentSection title={localize(messages.bookedAndPayableBy)} text={payableBy} />
}

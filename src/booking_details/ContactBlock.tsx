/*
 * Shows how to reach the customer service, by a phone number that can be pressed and a button to
 * further ways. Whether a booking number is handed in decides the wording, and the same number
 * goes on to the contact page.
 */
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { BookingDetailsSection, SectionContent } from './BookingDetailsSection'
import { messages } from './messages'

/** The ways to the customer service: about one booking, or about anything. */
export function ContactBlock({ bookingNumber = '' }: { bookingNumber?: string }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // One localized number serves two purposes. +44 20 7946 0123 is shown with no-break spaces, so
  // it does not wrap in the middle, and is dialled as tel:+442079460123. It is an element, not a
  // string, so that it stays pressable inside the translated sentence.
  const phone = localize(messages.customerServicePhoneNumber)
  const phoneNumber = (
    <CustomText
      text={phone.replaceAll(' ', '\u00A0')}
      color={Colors.greenyBlue}
      size="small"
      onPress={() => openAddress(`tel:${phone.replaceAll(' ', '')}`)}
    />
  )
  return (
    <BookingDetailsSection
      title={localize(bookingNumber ? messages.questionAboutYourBooking : messages.helpTitle)}
    >
      <SectionContent>
        <CustomText
          text={localize(bookingNumber ? messages.questionAboutYourBookingText : messages.helpText)}
          size="small"
        />
        <CustomText size="small">
          {localize(messages.customerServiceCallUs, { phoneNumber })}
        </CustomText>
        <CustomText text={localize(messages.customerServiceOpeningHours)} size="small" />
        <CustomButton
          testID="ContactBlock.contactButton"
          text={localize(messages.customerService)}
          onPress={() => navigate('ContactOptions', { bookingNumber })}
        />
      </SectionContent>
    </BookingDetailsSection>
  )
}

import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { BookingDetailsSection, SectionContent } from '../BookingDetailsSection'
import { messages } from './messages'

export function BookingMoreInfoSection({ bookingNumber }: { bookingNumber: string }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { emailCustomerCare } = useLocalConfiguration()
  const ways = {
    phone: (
      <CustomText
        text={config.CUSTOMER_SERVICE_PHONE.replaceAll(' ', '\u00A0')}
        fontType="semiBold"
        size="small"
      />
    ),
    email: <CustomText text={emailCustomerCare} color={Colors.greenyBlue} size="small" />,
    contact: (
      <CustomText
        text={localize(messages.contactForm)}
        color={Colors.greenyBlue}
        size="small"
        onPress={() => navigate('ContactOptions', { bookingNumber })}
      />
    ),
  }
  return (
    <BookingDetailsSection title={localize(messages.moreInformation)}>
      <SectionContent>
        <CustomText
          text={localize(messages.reservierungsbestatigungUndbezahlung)}
          fontType="semiBold"
          size="small"
        />
        <CustomText
          text={localize(messages.reservierungsbestatigungUndbezahlungText)}
          size="small"
        />
        <CustomText text={localize(messages.weAreHereForYou)} fontType="semiBold" size="small" />
        <CustomText size="small">
          {localize(messages.weAreHereForYouAndContactText, ways)}
        </CustomText>
        <CustomText text={localize(messages.weWishYouGoodJourney)} size="small" />
      </SectionContent>
    </BookingDetailsSection>
  )
}

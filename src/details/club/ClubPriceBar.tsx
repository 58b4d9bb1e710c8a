import { type AurelisRole } from '#/account/AurelisRoleQuery'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { type GenericProperty } from '../GenericPropertyQuery'
import { PriceBarFrame, PriceRow } from '../priceBar/PriceBarFrame'
import { AurelisComponentWrapper } from './AurelisComponentWrapper'
import { FlightInquiryButton } from './FlightInquiry'
import { messages } from './messages'

interface Props {
  property: Pick<GenericProperty, 'voyaroPropertyType' | 'wholePropertyMarketingPrice'>
  onCheckAvailabilityPress: () => void
}

export function ClubPriceBar({ property, onCheckAvailabilityPress }: Props) {
  const localize = useLocalize()
  const { voyaroPropertyType: type, wholePropertyMarketingPrice: marketing } = property
  const isLetWhole = type === 'AURELIS_VILLA' || type === 'AURELIS_YACHT'

  return (
    <PriceBarFrame>
      <AurelisComponentWrapper
        renderComponent={(role) => {
          if (type === 'AURELIS_JET') return <FlightInquiryButton size="medium" />
          if (!isLetWhole || !marketing) return null
          return (
            <PriceRow
              button={
                <CustomButton
                  testID="HotelDetailsScreen.bottomButton"
                  text={localize(messages.checkAvailability)}
                  size="medium"
                  isAurelis
                  onPress={onCheckAvailabilityPress}
                />
              }
            >
              <CustomText
                text={marketing.price.priceDisplay}
                color={Colors.black}
                fontType="semiBold"
                size="bigger"
              />
              <CustomText text={localize(ratesPerNight[role])} size="smaller" />
            </PriceRow>
          )
        }}
      />
    </PriceBarFrame>
  )
}

const ratesPerNight: Record<AurelisRole, MessageDescriptor> = {
  QO2_VIP: messages.vipRatePerNight,
  QO_VIP: messages.vipRatePerNight,
  QO_EXECUTIVE: messages.executiveRatePerNight,
  QO2_RISING_STAR: messages.risingStarRatePerNight,
  QO_RISING_STAR: messages.risingStarRatePerNight,
}

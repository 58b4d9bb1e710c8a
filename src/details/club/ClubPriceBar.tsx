import { useLocalize } from '#/i18n/localization'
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
              <CustomText
                text={localize(
                  role === 'QO2_VIP' ? messages.vipRatePerNight : messages.risingStarRatePerNight,
                )}
                size="smaller"
              />
            </PriceRow>
          )
        }}
      />
    </PriceBarFrame>
  )
}

import { BenefitDealSummary } from '#/display/price/BenefitDealSummary'
import { getPriceDealValueTotal } from '#/display/price/dealSums'
import { PriceDealSummary } from '#/display/price/PriceDealSummary'
import { getBenefitDeal, getPriceDeal } from '#/display/property/deals'
import { getNightsCount } from '#/display/searchDates'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { getChildrenCount, getGuestsCount } from '#/search/roomGuests'
import { type Stay } from '#/search/stay'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { PricedRoomsView } from '../booking/PricedRoomsView'
import { type GenericProperty } from '../GenericPropertyQuery'
import { getPricedRooms, type PricedResult } from '../useHotel'
import { getCheapestPrices } from './getCheapestPrices'
import { HotelDetailsBottomBlockLoading } from './HotelDetailsBottomBlockLoading'
import { FromPrice, HotelDetailsMinPriceBlock } from './HotelDetailsMinPriceBlock'
import { messages } from './messages'
import { PriceBarFrame, PriceRow } from './PriceBarFrame'

interface Props extends Pick<GenericProperty, 'propertyType'> {
  pricedResult: PricedResult
  stay: Stay
  selections: RoomsSelections
  onButtonPress: () => void
}

/** The lowest price with the way to the rooms; once rooms are chosen, the way to the checkout. */
export function PriceBar({ propertyType, pricedResult, stay, selections, onButtonPress }: Props) {
  const localize = useLocalize()
  const [user] = useUser()
  const priced = getPricedRooms(pricedResult)
  const { dates, guests } = stay
  if (pricedResult.state === 'loading') return <HotelDetailsBottomBlockLoading />
  if (!priced) {
    // Who is logged in reads of it where the rooms would be.
    if (user.kind === 'LoggedIn') return null
    return (
      <PriceBarFrame>
        <PricedRoomsView result={pricedResult} loading={null}>
          {() => null}
        </PricedRoomsView>
      </PriceBarFrame>
    )
  }

  const button = (message: MessageDescriptor, fullWidth: boolean) => (
    <CustomButton
      testID="HotelDetailsScreen.bottomButton"
      text={localize(message)}
      size={fullWidth ? 'regular' : 'medium'}
      fullWidth={fullWidth}
      onPress={onButtonPress}
    />
  )
  const isZantor = propertyType === 'ZANTOR'
  if (!isZantor && selections.length > 0)
    return <PriceBarFrame>{button(messages.review, true)}</PriceBarFrame>

  const { cheapest, offer } = getCheapestPrices(priced, isZantor)
  if (!cheapest) return null
  const priceDeal = getPriceDeal(priced.property.dealTypes)
  const priceDealValueTotal = getPriceDealValueTotal(priceDeal?.dealValue, dates, guests.length)
  const benefitDeal = getBenefitDeal(priced.property.dealTypes)
  const way = priceDeal
    ? messages.goToPriceDeal
    : benefitDeal
      ? messages.goToBenefitDeal
      : messages.chooseRoom

  return (
    <PriceBarFrame>
      <PriceRow button={button(way, false)}>
        {offer?.dealPrice && priceDeal ? (
          priceDealValueTotal !== undefined && (
            <>
              <FromPrice price={offer.dealPrice} />
              <PriceDealSummary
                showFromText={false}
                price={offer.price}
                nivolets={priceDealValueTotal}
                isAurelisDeal={priceDeal.client === 'AURELIS'}
              />
            </>
          )
        ) : offer?.dealPrice && benefitDeal ? (
          <>
            <FromPrice price={offer.dealPrice} />
            <BenefitDealSummary
              showFromText={false}
              price={offer.price}
              separateTessarinPrice={offer.dealPriceDifference}
            />
          </>
        ) : (
          <HotelDetailsMinPriceBlock price={offer?.price ?? cheapest.price} />
        )}
        {cheapest.mode === 'PER_STAY' && <NightsAndGuests {...stay} />}
      </PriceRow>
    </PriceBarFrame>
  )
}

function NightsAndGuests({ dates, guests }: Stay) {
  const localize = useLocalize()
  const nights = localize(messages.nights, { count: getNightsCount(dates) ?? 0 })
  const persons = localize(getChildrenCount(guests) > 0 ? messages.guests : messages.adult, {
    count: getGuestsCount(guests),
  })
  return (
    <CustomText
      text={`${nights.trimEnd()} ${persons}`}
      color={Colors.textGreyLight}
      size="badgeSmall"
    />
  )
}

import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { config } from '#/config'
import { NativeRoomNameButton } from '#/display/booking/NativeRoomNameButton'
import { NativeRoomNamesModal } from '#/display/booking/NativeRoomNamesModal'
import { BenefitDealSummary } from '#/display/price/BenefitDealSummary'
import { CashbackValueBadge } from '#/display/price/CashbackValueBadge'
import { Price } from '#/display/price/Price'
import { PriceDealSummary } from '#/display/price/PriceDealSummary'
import type { Price as PriceRecord } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from '../messages'
import type { PricedZantorOffer, ZantorRoom } from '../pricedRoomsFields'
import { sectionStyles } from '../sectionStyles'
import { getShownDeal, type OfferDeals } from './offerDeals'
import { groupRooms } from './offerGroups'
import { RefundTypeBadge } from './RefundTypeBadge'

interface Props {
  offer: PricedZantorOffer
  /** The offer's place in its card. */
  index: number
  deals: OfferDeals
  onPress: () => void
}

export function OfferPriceZantor({ offer, index, deals, onPress }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { fontScale } = useWindowDimensions()
  return (
    <View style={index > 0 ? styles.later : styles.first}>
      <NativeRoomNames rooms={offer.rooms} />
      <View style={styles.refund}>
        <Pressable
          role="button"
          onPress={() => navigate('PropertyPolicy', { offer })}
          style={({ pressed }) => [
            sectionStyles.link,
            styles.policy,
            pressed && sectionStyles.pressed,
          ]}
        >
          <RefundTypeBadge offer={offer} />
        </Pressable>
        {config.ENV !== 'prod' && (
          <CustomText text={offer.provider} color={Colors.textGreyLight} size="smaller" />
        )}
      </View>
      <View style={styles.bottom}>
        <View style={[styles.prices, { minWidth: leastPriceWidth * fontScale }]}>
          <Prices offer={offer} deals={deals} />
        </View>
        <CustomButton
          text={localize(messages.bookNow)}
          size="small"
          onPress={onPress}
          testID={`OfferPriceZantor.bookNowButton${index}`}
        />
      </View>
    </View>
  )
}

function NativeRoomNames({ rooms }: { rooms: readonly ZantorRoom[] }) {
  // Unset until the first press: a long list needs no dialog for each offer.
  const [isOpen, setIsOpen] = useState<boolean>()
  const lines = groupRooms(rooms, 'nativeName').map(({ room, count }) => ({
    name: room.nativeName,
    prefix: rooms.length > 1 ? `${count} x ` : '',
  }))
  return (
    <>
      {lines.map(({ name, prefix }, index) => (
        <NativeRoomNameButton
          key={name}
          name={name}
          namePrefix={prefix}
          textSize="smaller"
          showInfoIcon={index === lines.length - 1}
          onPress={() => setIsOpen(true)}
        />
      ))}
      {isOpen !== undefined && (
        <NativeRoomNamesModal
          isVisible={isOpen}
          hide={() => setIsOpen(false)}
          content={
            <>
              {lines.map(({ name, prefix }) => (
                <CustomText key={name} text={prefix + name} size="small" />
              ))}
            </>
          }
        />
      )}
    </>
  )
}

/** Where the deal lacks a figure, the normal price is shown: no offer is booked without one. */
function Prices({
  offer: { price, dealPrice, dealPriceDifference },
  deals,
}: Pick<Props, 'offer' | 'deals'>) {
  const { priceDealValueTotal, isAurelisDeal } = deals
  const deal = getShownDeal(deals)?.kind

  if (dealPrice && deal === 'price' && priceDealValueTotal !== undefined) {
    return (
      <>
        <MainPrice price={dealPrice} />
        <PriceDealSummary
          price={price}
          nivolets={priceDealValueTotal}
          isAurelisDeal={isAurelisDeal}
          showFromText={false}
        />
      </>
    )
  }
  if (dealPrice && deal === 'benefit') {
    return (
      <>
        <MainPrice price={dealPrice} />
        <BenefitDealSummary
          price={price}
          separateTessarinPrice={dealPriceDifference}
          showFromText={false}
        />
      </>
    )
  }
  return (
    <>
      <MainPrice price={price} />
      {price.campaignDiscountPercent > 0 ? (
        <Price
          priceDisplay={price.priceBeforeDiscountDisplay}
          textColor={Colors.textGreyDarkCb}
          textSize="small"
          isCancelled
        />
      ) : (
        <CashbackValueBadge price={price} size="small" isPressable />
      )}
    </>
  )
}

function MainPrice({ price }: { price: PriceRecord }) {
  return <Price priceDisplay={price.priceDisplay} textSize="priceRegular" fontType="semiBold" />
}

/** A price that would break within its digits sends the button to the next line. */
const leastPriceWidth = 110

const styles = StyleSheet.create({
  first: { marginTop: Sizes.gutter / 4 },
  later: {
    marginTop: Sizes.gutter,
    paddingTop: Sizes.gutter,
    borderTopWidth: 1,
    borderTopColor: Colors.lightGrey,
  },
  refund: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter },
  policy: { flex: 1 },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: Sizes.gutter / 2,
  },
  prices: { flex: 1, alignItems: 'flex-start' },
})

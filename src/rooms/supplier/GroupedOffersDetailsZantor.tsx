import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { DealBadge } from '#/display/price/DealBadge'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { Sizes } from '#/ui/theme'
import type { GroupedRoomMealTypeOffers } from '../HotelDetailPricedRoomsQuery'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import { sectionStyles } from '../sectionStyles'
import { GroupedOffersZantorHeader } from './GroupedOffersZantorHeader'
import { MealTypeZantor } from './MealTypeZantor'
import { messages } from './messages'
import { getShownDeal, type OfferDeals } from './offerDeals'
import { groupRooms } from './offerGroups'
import { OfferPriceZantor } from './OfferPriceZantor'

/** How a group makes itself known to the bar that names it while the page scrolls. */
export interface RoomRef {
  /** The group's place in the list as it is shown. */
  id: number
  /** Holds nothing once the group has left the list. */
  ref: RefObject<View | null>
  title: string
  subtitle: string
  image?: string
  /** Acts on the offers that the group shows at the time of the call. */
  navigateToRoomDetails?: () => void
}

/** Called again, with the same id, when other rooms take that place. */
export type AddRoomRef = (roomRef: RoomRef) => void

interface Props {
  index: number
  groupedOffers: GroupedRoomMealTypeOffers
  /** For how many guests and nights the prices are. */
  subtitle: string
  deals: OfferDeals
  onOfferPress: (offer: PricedZantorOffer) => void
  addRoomRef: AddRoomRef
}

/** One combination of rooms, with a card of offers for each meal plan. */
export function GroupedOffersDetailsZantor({
  index,
  groupedOffers: { rooms, roomMealTypeOffers: cards },
  subtitle,
  deals,
  onOfferPress,
  addRoomRef,
}: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [firstRoom] = rooms
  const title = rooms.length > 1 ? localize(messages.multipleRooms) : (firstRoom?.name ?? '')
  const hasDetails = !!firstRoom?.description
  const deal = getShownDeal(deals)

  const navigateToRoomDetails = () => {
    const [offer, ...others] = cards.flatMap(({ offers }) => offers)
    navigate('RoomDetailsZantor', {
      groupedRooms: groupRooms(rooms, 'name'),
      bookRoom: offer && !others.length ? () => onOfferPress(offer) : undefined,
    })
  }
  const block = useRegistration(addRoomRef, {
    id: index,
    title,
    subtitle,
    image: firstRoom?.images[0],
    navigateToRoomDetails: hasDetails ? navigateToRoomDetails : undefined,
  })

  return (
    <View ref={block} collapsable={false} testID={`GroupedOffersDetailsZantor.${index}`}>
      <GroupedOffersZantorHeader
        rooms={rooms}
        title={title}
        subtitle={subtitle}
        onRoomPress={hasDetails ? navigateToRoomDetails : undefined}
      />
      <View style={[sectionStyles.cards, deal && styles.belowBadge]}>
        {cards.map(({ mealType, offers }, cardIndex) => (
          <View key={cardIndex} style={sectionStyles.card}>
            <MealTypeZantor mealType={mealType} textSize="regular" fontType="semiBold" />
            {offers.map((offer, position) => (
              <OfferPriceZantor
                key={position}
                index={position}
                offer={offer}
                deals={deals}
                onPress={() => onOfferPress(offer)}
              />
            ))}
          </View>
        ))}
        {deal && (
          <View style={styles.badge}>
            <DealBadge
              percentage={deal.percent}
              isBenefitDeal={deal.kind === 'benefit'}
              isAurelisDeal={deal.kind === 'price' && deals.isAurelisDeal}
            />
          </View>
        )}
      </View>
    </View>
  )
}

function useRegistration(
  addRoomRef: AddRoomRef,
  { id, title, subtitle, image, navigateToRoomDetails }: Omit<RoomRef, 'ref'>,
) {
  const ref = useRef<View>(null)
  // A filter can change the offers and leave the rooms, and with them the registration, as they are.
  const newestAction = useRef(navigateToRoomDetails)
  useEffect(() => {
    newestAction.current = navigateToRoomDetails
  })

  const register = useEffectEvent(addRoomRef)
  const hasAction = navigateToRoomDetails !== undefined
  useEffect(() => {
    const act = () => newestAction.current?.()
    register({
      id,
      ref,
      title,
      subtitle,
      image,
      navigateToRoomDetails: hasAction ? act : undefined,
    })
  }, [id, title, subtitle, image, hasAction])
  return ref
}

const styles = StyleSheet.create({
  belowBadge: { marginTop: Sizes.gutter / 2 },
  badge: { position: 'absolute', top: -12, right: Sizes.gutter * 1.5, pointerEvents: 'none' },
})

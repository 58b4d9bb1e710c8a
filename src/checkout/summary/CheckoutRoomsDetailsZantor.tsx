import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { CustomText } from '#/ui/CustomText'
import { Chevron } from '#/ui/forms/Chevron'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'
import { SupplierRoomName } from './SupplierRoomName'

interface Props {
  zantorOfferSelection: ZantorOfferSelection
}

/** The rooms of a supplier's offer, folded away until they are asked for. */
export function CheckoutRoomsDetailsZantor({ zantorOfferSelection: { offer } }: Props) {
  const localize = useLocalize()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <CustomText text={localize(messages.selectedRooms)} fontType="semiBold" size="small" />
        <View style={isOpen && styles.turned}>
          <Chevron />
        </View>
      </Pressable>
      {isOpen &&
        offer.rooms.map(({ name, nativeName }, position) => (
          <SupplierRoomName
            key={position}
            name={name}
            nativeName={nativeName}
            mealType={offer.mealType}
          />
        ))}
    </>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // As high as a finger needs, without moving its neighbours.
    paddingVertical: Sizes.gutter * 0.75,
    marginVertical: -Sizes.gutter * 0.75,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  pressed: { opacity: 0.5 },
})

import { useState } from 'react'
import { View } from 'react-native'
import { NativeRoomNameButton } from '#/display/booking/NativeRoomNameButton'
import { NativeRoomNamesModal } from '#/display/booking/NativeRoomNamesModal'
import { MealTypeZantor } from '#/rooms/supplier/MealTypeZantor'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'

interface Props {
  name: string
  nativeName: string
  mealType: string
}

/** A room of a supplier's offer: our name for it, its meals, and the supplier's own name. */
export function SupplierRoomName({ name, nativeName, mealType }: Props) {
  // Unset until the first press: most people never open the dialog.
  const [isShownWhole, setIsShownWhole] = useState<boolean>()
  return (
    <View>
      <CustomText text={name} fontType="semiBold" size="small" />
      <MealTypeZantor mealType={mealType} textColor={Colors.textGreyLight} />
      <NativeRoomNameButton name={nativeName} onPress={() => setIsShownWhole(true)} />
      {isShownWhole !== undefined && (
        <NativeRoomNamesModal
          isVisible={isShownWhole}
          hide={() => setIsShownWhole(false)}
          content={<CustomText text={nativeName} size="small" />}
        />
      )}
    </View>
  )
}

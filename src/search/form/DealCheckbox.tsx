import { Pressable, StyleSheet, View } from 'react-native'
import { type DiscountDealsType } from '#/display/property/deals'
import { useLocalize } from '#/i18n/localization'
import { Checkmark } from '#/ui/Checkmark'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { messages } from '../messages'

interface Props {
  dealType: DiscountDealsType
  isSelected: boolean
  onPress: () => void
}

/** Limits a search to the deal for which it was opened. */
export function DealCheckbox({ dealType, isSelected, onPress }: Props) {
  const localize = useLocalize()
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Checkmark theme="dark" isSelected={isSelected} />
      <View style={styles.text}>
        <CustomText
          text={localize(dealType === 'PRICE_DEAL' ? messages.showPjDeals : messages.showVjDeals)}
          size="small"
        />
      </View>
    </Pressable>
  )
}

/** In a browser only buttons know the space bar by themselves. */
function pressedBySpace(onPress: () => void) {
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ') return
      event.preventDefault()
      if (!event.repeat) onPress()
    },
  }
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter * 0.75 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
})

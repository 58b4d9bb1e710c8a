import { type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'

export interface SuggestionLook {
  key: string
  icon: ImageRequireSource
  text: string
  subtext?: string
}

interface Props {
  item: SuggestionLook
  onPress: () => void
  testID: string
}

export function SuggestionRow({ item, onPress, testID }: Props) {
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.firstLine}>
        <CustomImage source={item.icon} tintColor={Colors.greenyBlue} style={styles.icon} />
        <View style={styles.text}>
          <CustomText text={item.text} fontType="semiBold" numberOfLines={1} />
        </View>
      </View>
      {item.subtext !== undefined && (
        <View style={styles.secondLine}>
          <CustomText
            text={item.subtext}
            color={Colors.textGreyLight}
            size="small"
            numberOfLines={1}
          />
        </View>
      )}
    </Pressable>
  )
}

const iconSize = 18
const gap = Sizes.gutter / 2

const styles = StyleSheet.create({
  row: {
    ...Elements.column,
    paddingHorizontal: Sizes.gutter,
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: gap,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.5 },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap },
  icon: { width: iconSize, height: iconSize },
  text: { flex: 1 },
  secondLine: { paddingStart: iconSize + gap },
})

import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { Image } from '#/platform/Image'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'

interface Props {
  name: string
  onPress: (event: GestureResponderEvent) => void
  namePrefix?: string
  showInfoIcon?: boolean
  textSize?: TextSize
}

/** The supplier's own name of a room, shortened; pressed, it is shown whole in a `NativeRoomNamesModal`. */
export function NativeRoomNameButton({
  name,
  onPress,
  namePrefix = '',
  showInfoIcon = true,
  textSize = 'small',
}: Props) {
  if (!name) return null
  const shortName = name.length > 50 ? `${name.slice(0, 50)}...` : name
  return (
    <Pressable
      role="button"
      onPress={onPress}
      hitSlop={{ top: 12, bottom: 12 }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={styles.text}>
        <CustomText color={Colors.textGreyLight} size={textSize} text={namePrefix + shortName} />
      </View>
      {showInfoIcon && (
        <Image
          source={require('../../../assets/images/info.webp')}
          tintColor={Colors.textGreyLight}
          style={styles.icon}
          accessibilityLabel=""
        />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
  icon: { width: 12, height: 12 },
})

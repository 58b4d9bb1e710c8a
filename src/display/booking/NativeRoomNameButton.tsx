/*
 * Renders a room name as a pressable text, with an optional prefix before it and an info icon
 * behind it. No state is held here: the press goes straight to the caller's `onPress`, which
 * decides what opens.
 */
import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { InfoIcon } from './InfoIcon'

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
  // Without a name there is no button, not even for a prefix.
  if (!name) return null
  // The prefix is not counted: a name of 50 characters stays whole, one of 51 becomes its first 50
  // and three dots.
  const shortName = name.length > 50 ? `${name.slice(0, 50)}...` : name
  return (
    <Pressable
      role="button"
      onPress={onPress}
      hitSlop={{ top: 12, bottom: 12 }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <CustomText color={Colors.textGreyLight} size={textSize}>
        {namePrefix + shortName}
        {showInfoIcon && <InfoIcon color={Colors.textGreyLight} />}
      </CustomText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  pressed: { opacity: 0.5 },
})

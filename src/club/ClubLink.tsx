import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'

interface Props {
  text: string
  onPress: () => void
  /** A link leaves the app. */
  role?: 'link' | 'button'
  color?: string
  isCentred?: boolean
}

export function ClubLink({ text, onPress, role = 'link', color = Colors.white, isCentred }: Props) {
  return (
    <Pressable
      role={role}
      onPress={onPress}
      style={({ pressed }) => [styles.link, isCentred && styles.centred, pressed && styles.pressed]}
    >
      <CustomText
        text={text}
        color={color}
        size="small"
        align={isCentred ? 'center' : undefined}
        textDecorationLine="underline"
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  centred: { alignSelf: 'center' },
  pressed: { opacity: 0.8 },
})

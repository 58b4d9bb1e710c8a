import { Pressable, StyleSheet } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'

interface Props {
  text: string
  onPress: () => void
  isAurelis?: boolean
  testID?: string
}

/** A link on a line of its own, as high as a finger needs. */
export function TextLink({ text, onPress, isAurelis = false, testID }: Props) {
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <CustomText text={text} size="small" align="center" {...(isAurelis ? clubLook : brandLook)} />
    </Pressable>
  )
}

const brandLook = { color: Colors.greenyBlue, fontType: 'semiBold' } as const
const clubLook = { color: Colors.black, textDecorationLine: 'underline' } as const

const styles = StyleSheet.create({
  link: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})

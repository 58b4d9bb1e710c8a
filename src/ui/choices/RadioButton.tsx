import { StyleSheet, View } from 'react-native'
import { Colors } from '../theme'

interface Props {
  isSelected?: boolean
  /** "dark" is for a dark background. */
  theme?: 'light' | 'dark'
  /** The colour of the dot, in place of the theme's. */
  selectedColor?: string
}

/** Only the look of a radio button: the `Choice` around it is what one presses. */
export function RadioButton({ isSelected = false, theme = 'light', selectedColor }: Props) {
  const backgroundColor = selectedColor ?? (theme === 'dark' ? Colors.white : Colors.greenyBlue)
  return (
    <View style={[styles.ring, styles[theme]]}>
      {isSelected && <View style={[styles.dot, { backgroundColor }]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  light: { borderColor: Colors.grey, backgroundColor: Colors.white },
  dark: { borderColor: Colors.white },
  dot: { width: 12, height: 12, borderRadius: 6 },
})

/*
 * Draws a square box and, when it is selected, a tick image in its middle. The theme and the two
 * flags pick styles from one list in which later entries override earlier ones, so being disabled
 * clears a background that the theme has set. The component keeps no state and handles no press.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '#/platform/Image'
import { Colors } from '../theme'

interface Props {
  isSelected?: boolean
  isDisabled?: boolean
  theme?: 'light' | 'dark' | 'aurelisLight' | 'aurelisDark' | 'error'
  testIDSuffix?: string
}

/** Only the look of a check box: the row around it is what one presses. */
export function Checkmark({
  isSelected = false,
  isDisabled = false,
  theme = 'light',
  testIDSuffix = '',
}: Props) {
  // The tick adds `.selected` to this, so its presence can be queried apart from the box.
  const testID = `Checkmark.${testIDSuffix}`
  // Decides both the background and the white tint, so that the two change together. A selected
  // dark box that becomes disabled loses both at once.
  const isFilled = theme === 'dark' && isSelected && !isDisabled
  return (
    <View
      testID={testID}
      style={[
        styles.box,
        isFilled && styles.filled,
        (theme === 'aurelisLight' || theme === 'aurelisDark') && styles.transparent,
        theme === 'error' && !isSelected && styles.missing,
        isDisabled && styles.transparent,
      ]}
    >
      {isSelected && (
        <Image
          testID={`${testID}.selected`}
          source={require('../../../assets/images/checkmark.webp')}
          contentFit="contain"
          tintColor={isFilled || theme === 'aurelisDark' ? Colors.white : undefined}
          style={styles.tick}
          accessibilityLabel=""
        />
      )}
    </View>
  )
}

/**
 * The border takes 1 of the 24 points on each side. That leaves 22 for the 14-point tick, so 4
 * points stay free around it.
 */
const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
    borderColor: Colors.grey,
    backgroundColor: Colors.white,
  },
  filled: { backgroundColor: Colors.greenyBlue },
  transparent: { backgroundColor: Colors.transparent },
  missing: { borderColor: Colors.red },
  tick: { width: 14, height: 14 },
})

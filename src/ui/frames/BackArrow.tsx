/*
 * Draws the arrow that leads back, either as a bare image or inside a button with a guard on its
 * presses. `HeaderBar` takes the button, while `NavigationHeader` stacks bare arrows under a press
 * area of its own.
 */
import { Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { Colors } from '../theme'
import { usePressGuard } from '../usePressGuard'
import { backButtonWidth, headerHeight } from './frameSizes'
import { messages } from './messages'

export type ArrowColor = 'grey' | 'white' | 'black'

/** The way back, at the same place in every header. */
export function BackButton({ onPress }: { onPress: () => void }) {
  const localize = useLocalize()
  // It may lead from the map to the list, where the second tap of two would close the results.
  const { press } = usePressGuard(onPress)
  return (
    <Pressable
      role="button"
      aria-label={localize(messages.back)}
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <BackArrow color="grey" />
    </Pressable>
  )
}

/**
 * A shadow leaves the layout and shifts by one point each way, so it has to be rendered before the
 * arrow it belongs to in order to lie beneath it. The label is empty because the button around it
 * carries the name.
 */
export function BackArrow({ color, isShadow = false }: { color: ArrowColor; isShadow?: boolean }) {
  return (
    <Image
      source={require('../../../assets/images/back-arrow.webp')}
      tintColor={tints[color]}
      accessibilityLabel=""
      style={[styles.arrow, isShadow && styles.shadow]}
    />
  )
}

const tints = { grey: Colors.textGreyLight, white: Colors.white, black: Colors.black }

/**
 * The arrow sits in the middle of the button's width: 14 before it, 24 of its own and 14 left of
 * the 52.
 */
const styles = StyleSheet.create({
  button: { width: backButtonWidth, height: headerHeight, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  arrow: { width: 24, height: 24, marginStart: 14 },
  shadow: { position: 'absolute', opacity: 0.3, transform: [{ translateX: 1 }, { translateY: 1 }] },
})

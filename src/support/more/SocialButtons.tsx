/*
 * Renders a row of icon buttons, one for each entry in the networks table, and opens the entry's
 * configured address through openAddress.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { config } from '#/config'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Sizes } from '#/ui/theme'

/**
 * The icons carry no text, so the name serves as the accessible label as well as the key and has
 * to be unique. The table stands further down, which works because it is read at render time,
 * after the module has been evaluated.
 */
export function SocialButtons() {
  return (
    <View style={styles.row}>
      {networks.map(({ name, address, icon }) => (
        <Pressable
          key={name}
          role="button"
          aria-label={name}
          onPress={() => openAddress(address)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <CustomImage source={icon} style={styles.icon} />
        </Pressable>
      ))}
    </View>
  )
}

/**
 * Each icon needs its own require with a literal path, since the bundler resolves assets
 * statically.
 */
const networks = [
  {
    name: 'Facebook',
    address: config.FACEBOOK_URL,
    icon: require('../../../assets/images/qz-icon-facebook.webp'),
  },
  {
    name: 'Instagram',
    address: config.INSTAGRAM_URL,
    icon: require('../../../assets/images/qz-icon-instagram.webp'),
  },
  {
    name: 'LinkedIn',
    address: config.LINKEDIN_URL,
    icon: require('../../../assets/images/qz-icon-linkedin.webp'),
  },
]

/**
 * An icon of 28 with a padding of 8 on each side gives a pressable area of 44 by 44. The margin of
 * -10 outweighs the first button's padding by 2.
 */
const styles = StyleSheet.create({
  // The first icon, not the room around it, lines up with the texts.
  row: { flexDirection: 'row', marginLeft: -10, marginBottom: Sizes.gutter / 2 },
  button: { padding: 8 },
  pressed: { opacity: 0.5 },
  icon: { width: 28, height: 28 },
})

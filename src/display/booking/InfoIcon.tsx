import { StyleSheet } from 'react-native'
import { Image } from '#/platform/Image'
import { loweredInText } from '#/ui/pictures/loweredInText'

/** Stands within a text, behind its last word: a press on the text explains it. */
export function InfoIcon({ color }: { color?: string }) {
  return (
    <>
      {'\u00A0'}
      <Image
        source={require('../../../assets/images/info.webp')}
        tintColor={color}
        style={styles.icon}
        accessibilityLabel=""
      />
    </>
  )
}

const styles = StyleSheet.create({
  icon: { width: 12, height: 12, ...loweredInText },
})

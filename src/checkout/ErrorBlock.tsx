import { StyleSheet, View } from 'react-native'
import { Image } from '#/platform/Image'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'

/** Says why a checkout step cannot go on as it is. */
export function ErrorBlock({ text }: { text: string }) {
  useAnnouncement(text)
  return (
    <View role="alert" style={styles.block}>
      <Image
        source={require('../../assets/images/warning.webp')}
        style={styles.icon}
        accessibilityLabel=""
      />
      <View style={styles.text}>
        <CustomText text={text} color={Colors.red} size="small" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter * 0.75,
    padding: Sizes.gutter,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightRed,
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
})

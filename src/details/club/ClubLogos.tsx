import { StyleSheet, View } from 'react-native'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'

/** The club's name and the app's, for a dark ground. */
export function ClubLogos() {
  return (
    <View style={styles.row}>
      <CustomImage
        source={require('../../../assets/images/aurelis/aurelis.webp')}
        alt="Aurelis"
        tintColor={Colors.white}
        style={styles.logo}
      />
      <CustomImage
        source={require('../../../assets/images/aurelis/aurelis-qz.webp')}
        alt="Voyaro"
        tintColor={Colors.white}
        style={styles.logo}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Sizes.gutter },
  logo: { flexShrink: 1, width: 138, height: 30 },
})

/*
 * Shows a heading, a grid of pictures with short labels and a closing paragraph. The tiles come
 * from a constant list that pairs a bundled picture with a message descriptor, and the descriptor
 * is localized only while rendering, so the list itself is independent of the language.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'

export function Benefits() {
  const localize = useLocalize()
  return (
    <View style={styles.block}>
      <CustomText
        text={localize(messages.iconHeader)}
        fontType="semiBold"
        size="header"
        align="center"
        role="heading"
        aria-level={2}
      />
      <View style={styles.grid}>
        {benefits.map(({ icon, label }) => (
          <View key={label.id} style={styles.benefit}>
            <CustomImage source={icon} style={styles.icon} />
            <CustomText text={localize(label)} fontType="semiBold" size="small" align="center" />
          </View>
        ))}
      </View>
      <CustomText text={localize(messages.iconParagraph)} size="small" />
    </View>
  )
}

/**
 * The id of a label is also the React key of its tile, so two entries must not share one. The
 * paths stay literal because the bundler resolves require before the code runs.
 */
const benefits = [
  {
    icon: require('../../../assets/images/careers/np-flexibility.webp'),
    label: messages.icon1Text,
  },
  { icon: require('../../../assets/images/careers/np-snack.webp'), label: messages.icon2Text },
  { icon: require('../../../assets/images/careers/np-fitness.webp'), label: messages.icon3Text },
  { icon: require('../../../assets/images/careers/np-student.webp'), label: messages.icon4Text },
]

/**
 * Two tiles of 50% fill a row, so four make two rows. The spacing is padding inside the tile: a
 * gap on the grid would push the second tile of a row onto the next line.
 */
const styles = StyleSheet.create({
  block: { gap: Sizes.gutter, paddingHorizontal: Sizes.gutter },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  benefit: { width: '50%', alignItems: 'center', gap: Sizes.gutter / 2, padding: Sizes.gutter / 2 },
  icon: { width: 70, height: 70 },
})

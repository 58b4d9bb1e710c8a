/*
 * Renders a level-two heading within the page's side margins, and spreads one of two fixed sets of
 * text props over the text, as the flag chooses.
 */
import { StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'

/** The heading of a block of the hotel's page. */
export function BlockTitle({ text, isAurelis = false }: { text: string; isAurelis?: boolean }) {
  return (
    <View style={styles.title}>
      <CustomText role="heading" aria-level={2} text={text} {...(isAurelis ? club : regular)} />
    </View>
  )
}

/**
 * `as const` keeps the literal types that the spread props need.
 */
const regular = { fontType: 'semiBold', size: 'header' } as const
const club = { fontType: 'lora', size: 'headerBigger', color: Colors.black } as const

const styles = StyleSheet.create({
  title: { marginHorizontal: Sizes.gutter },
})

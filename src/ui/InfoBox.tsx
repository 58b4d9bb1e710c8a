/*
 * Sets small print in a rounded grey box, whose `gap` keeps its paragraphs apart without margins
 * of their own.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from './CustomText'
import { Colors, Sizes } from './theme'

/** The grey box for the small print below something. */
export function InfoBox({ children }: { children: ReactNode }) {
  return <View style={styles.box}>{children}</View>
}

/** A paragraph of an `InfoBox`. */
export function InfoText(props: ComponentProps<typeof CustomText>) {
  // The caller's props come last and win. A `color` passed as undefined wins too, and falls back
  // to the default of `CustomText`.
  return <CustomText color={Colors.textGreyLight} size="smaller" {...props} />
}

const styles = StyleSheet.create({
  box: {
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter / 2,
    padding: (Sizes.gutter * 3) / 4,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})

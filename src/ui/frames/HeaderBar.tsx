import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sizes } from '../theme'
import { BackButton } from './BackArrow'
import { headerHeight } from './frameSizes'

interface Props {
  /** Without it there is no way back. */
  onBackPress?: () => void
  headerRight?: ReactNode
  /** Fills the bar between the back arrow and `headerRight`. */
  children?: ReactNode
}

/** The bar at the top of every page that does not open with a picture. */
export function HeaderBar({ onBackPress, headerRight, children }: Props) {
  return (
    <View style={styles.bar}>
      {onBackPress && <BackButton onPress={onBackPress} />}
      <View style={styles.middle}>{children}</View>
      {headerRight && <View style={styles.right}>{headerRight}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { minHeight: headerHeight, flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1 },
  right: { marginEnd: Sizes.gutter },
})

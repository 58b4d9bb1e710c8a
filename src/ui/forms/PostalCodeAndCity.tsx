import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sizes } from '../theme'

interface Props {
  postalCode: ReactNode
  city: ReactNode
  /** The form's own, between its fields. */
  gap?: number
}

/** Two fields in a row, or below each other where their labels would be cut off. */
export function PostalCodeAndCity({ postalCode, city, gap = Sizes.gutter * 0.75 }: Props) {
  return (
    <View style={[styles.row, { gap }]}>
      <View style={styles.postalCode}>{postalCode}</View>
      <View style={styles.city}>{city}</View>
    </View>
  )
}

// Wide enough for "Поштенски број" and an asterisk.
const leastWidth = 144

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  postalCode: { flexBasis: leastWidth, flexGrow: 1 },
  city: { flexBasis: leastWidth, flexGrow: 3 },
})

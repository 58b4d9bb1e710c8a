import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { weekHeight } from './monthSizes'

/** A row of seven places. */
export function Week({ children }: { children: ReactNode }) {
  return <View style={styles.week}>{children}</View>
}

/** The place of a day that belongs to the neighbouring month. */
export function EmptyPlace() {
  return <View style={styles.place} />
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', height: weekHeight },
  place: { flex: 1 },
})

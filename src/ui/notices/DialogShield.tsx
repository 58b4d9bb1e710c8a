import { Platform, StyleSheet, View } from 'react-native'
import { useIsDialogGoing } from './dialogTurns'

/** Catches the second half of a double tap on a dialog's button. Only iOS keeps it from what lies below. */
export function DialogShield() {
  const isDialogGoing = useIsDialogGoing()
  return (
    Platform.OS !== 'ios' &&
    isDialogGoing && <View collapsable={false} style={StyleSheet.absoluteFill} />
  )
}

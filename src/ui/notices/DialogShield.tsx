import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useDialogStage } from './dialogTurns'

// Only iOS keeps the second half of a double tap from what has just come into view.

/** Catches that of a tap on a dialog's button, for what lies below the dialog. */
export function DialogShield() {
  return useDialogStage() === 'going' && <Shield />
}

/** Catches that of the tap that has opened a dialog, which nobody has read yet. */
export function NewDialogShield() {
  const [isNew, setIsNew] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), 350)
    return () => clearTimeout(timer)
  }, [])
  return isNew && <Shield />
}

const Shield = () =>
  Platform.OS !== 'ios' && (
    <View collapsable={false} {...keepingFocus} style={StyleSheet.absoluteFill} />
  )

/** A browser would take it from the dialog's field. */
const keepingFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() }

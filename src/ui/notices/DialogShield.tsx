import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useDialogStage } from './dialogTurns'

// The second half of a double tap hits what has come into view since the first. Only iOS sees to that itself.

/** Keeps it from the page below, after a tap on a dialog's button. */
export const DialogShield = () => <Shield isUp={useDialogStage() === 'going'} />

/** Keeps it from a dialog that the first half has opened, and that nobody has read yet. */
export function NewDialogShield() {
  const [isNew, setIsNew] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), 350)
    return () => clearTimeout(timer)
  }, [])
  return <Shield isUp={isNew} />
}

const Shield = ({ isUp }: { isUp: boolean }) =>
  Platform.OS !== 'ios' && (
    <View
      collapsable={false}
      {...browserProps}
      style={[StyleSheet.absoluteFill, { pointerEvents: isUp ? 'auto' : 'none' }]}
    />
  )

const browserProps = {
  // It would take the focus from the dialog's field.
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
  // And click what lies under a finger that stays until the shield is down.
  onTouchEnd: (event: { preventDefault: () => void }) => event.preventDefault(),
}

import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useDialogStage } from './dialogTurns'

// Only iOS keeps the second half of a double tap from what has just come into view.

/** Catches that of a tap on a dialog's button, for what lies below the dialog. */
export const DialogShield = () => <Shield isUp={useDialogStage() === 'going'} />

/** Catches that of the tap that has opened a dialog, which nobody has read yet. */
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

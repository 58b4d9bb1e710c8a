import { use } from 'react'
import { useIsScreenInFront } from '#/navigation/useIsScreenInFront'
import { useIsAppInFront } from '#/platform/appState'
import { IsWithinDialog, useDialogStage } from './notices/dialogTurns'

/** Whether a person can read what stands here. A screen reader breaks off while a dialog comes or goes. */
export function useIsOnView() {
  const isScreenInFront = useIsScreenInFront()
  const isAppInFront = useIsAppInFront()
  const isClear = useDialogStage() === (use(IsWithinDialog) ? 'open' : undefined)
  return isScreenInFront && isAppInFront && isClear
}

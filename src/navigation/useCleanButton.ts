import { useEffect, useEffectEvent } from 'react'
import { useNavigate } from './useNavigate'

interface CleanButton {
  onPress: () => void
  /** Whether there is something to clean. */
  isActive: boolean
  activeColor?: string
}

/** Drives the "Clean" button that the route's header has. */
export function useCleanButton({ onPress, isActive, activeColor }: CleanButton) {
  const { setParams } = useNavigate()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    setParams({
      onHeaderRightPress: () => press(),
      isHeaderRightActive: isActive,
      headerRightActiveColor: activeColor,
    })
  }, [setParams, isActive, activeColor])
}

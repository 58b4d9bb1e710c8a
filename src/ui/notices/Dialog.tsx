import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Modal, type ModalProps, Platform } from 'react-native'
import { takeBackPressForDialog } from '#/platform/backButton'
import { isTablet } from '#/platform/tablet'
import { timeLeft } from '#/platform/timeLeft'
import { ToastHost } from './ToastHost'

interface Props extends Pick<ModalProps, 'aria-label' | 'aria-labelledby'> {
  isVisible: boolean
  /** Called for the back press and the Escape key. Without it both do nothing. */
  onRequestClose?: () => void
  /** Called when the dialog has gone: iOS shows no other one before that. */
  onModalHide?: () => void
  children: ReactNode
}

const openDialogs = makeVar(0)
/** So long one may take to go, in milliseconds. */
const timeToGo = 500
let lastClosing = 0

/** What every dialog stands in: it covers the screen, takes the back press and shows the toasts. */
export function Dialog({ isVisible, onRequestClose, onModalHide, children, ...modalProps }: Props) {
  useAndroidHide(isVisible, onModalHide)
  const requestClose = useEffectEvent(() => onRequestClose?.())
  useEffect(
    () => (isVisible ? takeBackPressForDialog(() => requestClose()) : undefined),
    [isVisible],
  )
  useEffect(() => {
    if (!isVisible) return
    openDialogs(openDialogs() + 1)
    return () => {
      lastClosing = Date.now()
      openDialogs(openDialogs() - 1)
    }
  }, [isVisible])

  return (
    <Modal
      {...modalProps}
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={isTablet ? ['portrait', 'landscape'] : ['portrait']}
      onRequestClose={onRequestClose}
      onDismiss={onModalHide}
    >
      {children}
      <ToastHost />
    </Modal>
  )
}

/**
 * Whether a dialog can open that comes by itself. iOS never shows one that opens above another, or while
 * that one closes.
 */
export function useTurnOfDialog(isWanted: boolean) {
  const [hasTurn, setHasTurn] = useState(false)
  const isOtherOpen = useReactiveVar(openDialogs) > 0 && !hasTurn
  if (hasTurn && !isWanted) setHasTurn(false)
  useEffect(() => {
    if (!isWanted || isOtherOpen) return
    const timer = setTimeout(() => setHasTurn(true), timeLeft(timeToGo, lastClosing))
    return () => clearTimeout(timer)
  }, [isWanted, isOtherOpen])
  return hasTurn && isWanted
}

/** So long Android needs until a field under the dialog can open the keyboard. */
const timeToRefocus = 200

/** Android takes the dialog away at once and tells nobody. */
function useAndroidHide(isVisible: boolean, onModalHide?: () => void) {
  const wasVisible = useRef(isVisible)
  const tell = useEffectEvent(() => onModalHide?.())
  useEffect(() => {
    const hasGone = wasVisible.current && !isVisible
    wasVisible.current = isVisible
    if (!hasGone || Platform.OS !== 'android') return
    const timer = setTimeout(() => tell(), timeToRefocus)
    return () => clearTimeout(timer)
  }, [isVisible])
}

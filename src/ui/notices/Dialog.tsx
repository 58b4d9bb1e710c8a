import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { takeBackPressForDialog } from '#/platform/backButton'
import { isTablet } from '#/platform/tablet'
import { ToastHost } from './ToastHost'

interface Props extends Pick<ModalProps, 'onDismiss' | 'aria-label' | 'aria-labelledby'> {
  isVisible: boolean
  /** Called for the back press and the Escape key. Without it both do nothing. */
  onRequestClose?: () => void
  children: ReactNode
}

/** What every dialog stands in: it covers the screen, takes the back press and shows the toasts. */
export function Dialog({ isVisible, onRequestClose, children, ...modalProps }: Props) {
  const requestClose = useEffectEvent(() => onRequestClose?.())
  useEffect(
    () => (isVisible ? takeBackPressForDialog(() => requestClose()) : undefined),
    [isVisible],
  )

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
    >
      {children}
      <ToastHost />
    </Modal>
  )
}

import { memo, type ReactNode, use, useEffect, useEffectEvent, useReducer, useRef } from 'react'
import { Modal, type ModalProps, Platform, StyleSheet, View } from 'react-native'
import { useIsScreenInFront } from '#/navigation/useIsScreenInFront'
import { takeBackPressForDialog } from '#/platform/backButton'
import { useHeldView } from '#/platform/focus'
import { isTablet } from '#/platform/tablet'
import { NewDialogShield } from './DialogShield'
import { endOpening, endTurn, IsWithinDialog, useTurn } from './dialogTurns'
import { ToastHost } from './ToastHost'

interface Props extends Pick<ModalProps, 'aria-label' | 'aria-labelledby'> {
  /** It then shows whenever its screen is in front and no other dialog is there. */
  isVisible: boolean
  /** Called for the back press and the Escape key. Without it both do nothing. */
  onRequestClose?: () => void
  /** Called when it has gone for good, in front: `isVisible` has ended, and no link has opened a page above. */
  onModalHide?: () => void
  children: ReactNode
}

/** What every dialog stands in: it covers the screen, takes the back press and shows the toasts. */
export function Dialog({ isVisible, onRequestClose, onModalHide, children, ...modalProps }: Props) {
  // A traveller then misses that dialog alone, not the screen with what is under way there.
  if (__DEV__ && use(IsWithinDialog)) {
    throw new Error('A dialog would wait forever for the one it stands in.')
  }
  const isInFront = useIsScreenInFront()
  const isWanted = isVisible && isInFront
  const { dialog, stage } = useTurn(isWanted)
  const isOnView = stage === 'opening' || (stage === 'open' && isWanted)
  const isLeaving = !isWanted || stage === 'going'

  const requestClose = useEffectEvent(() => onRequestClose?.())
  useEffect(() => (isOnView ? takeBackPressForDialog(() => requestClose()) : undefined), [isOnView])

  // A browser's keys still press what fades, and need a place to return to.
  const fadingProps = useHeldView(Platform.OS === 'web' && stage === 'going')

  // Android shows a dialog a moment after it was drawn. A browser tells of it only once it has faded in.
  const [timesShown, countShow] = useReducer((count: number) => count + 1, 0)
  const noteShow = () => {
    endOpening(dialog)
    if (Platform.OS === 'android') countShow()
  }

  const wasVisible = useRef(false)
  const tellOfEnd = useEffectEvent(() => onModalHide?.())
  const hasEnded = !isVisible && isInFront && !stage
  useEffect(() => {
    if (isVisible) wasVisible.current = true
    if (!hasEnded || !wasVisible.current) return
    wasVisible.current = false
    tellOfEnd()
  }, [isVisible, hasEnded])

  return (
    <Modal
      {...modalProps}
      visible={isOnView}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={isTablet ? ['portrait', 'landscape'] : ['portrait']}
      onRequestClose={isLeaving ? undefined : onRequestClose}
      onShow={noteShow}
      onDismiss={() => endTurn(dialog)}
    >
      <IsWithinDialog value>
        <View {...fadingProps} style={styles.content}>
          <Content isKept={isLeaving}>{children}</Content>
          <NewDialogShield key={timesShown} />
          <ToastHost />
        </View>
      </IsWithinDialog>
    </Modal>
  )
}

interface ContentProps {
  isKept: boolean
  children: ReactNode
}

/** While the dialog fades it says what it said, whatever its owner has turned to. */
const Content = memo(
  ({ children }: ContentProps) => children,
  (_, { isKept }) => isKept,
)

const styles = StyleSheet.create({ content: { flex: 1 } })

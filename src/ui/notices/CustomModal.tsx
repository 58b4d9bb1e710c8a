import { Fragment, type ReactElement, useId } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KeyboardAvoidingView } from '#/platform/keyboard'
import { Colors, Sizes } from '../theme'
import { Dialog } from './Dialog'

interface Props {
  isVisible: boolean
  onBackdropPress?: () => void
  /**
   * For the back press and the Escape key: what the harmless button does. Without it and without
   * `onBackdropPress`, one of the dialog's buttons has to be pressed.
   */
  onRequestClose?: () => void
  backgroundColor?: string
  title?: ReactElement
  content?: ReactElement
  buttons?: ReactElement[]
  onModalHide?: () => void
  avoidKeyboard?: boolean
}

export function CustomModal({
  isVisible,
  onBackdropPress,
  onRequestClose = onBackdropPress,
  backgroundColor = Colors.white,
  title,
  content,
  buttons,
  onModalHide,
  avoidKeyboard = false,
}: Props) {
  const nameId = useId()
  const { top, bottom, left, right } = useSafeAreaInsets()
  // Alike on both sides, so that the dialog stays in the middle of the screen.
  const room = {
    paddingVertical: Math.max(top, bottom) + Sizes.gutter,
    paddingHorizontal: Math.max(left, right) + Sizes.gutter,
  }

  return (
    <Dialog
      isVisible={isVisible}
      onRequestClose={onRequestClose}
      onModalHide={onModalHide}
      aria-labelledby={nameId}
    >
      <View style={[styles.screen, room]}>
        <View
          testID="CustomModal.backdrop"
          style={styles.backdrop}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onBackdropPress}
        />
        <KeyboardAvoidingView enabled={avoidKeyboard} style={styles.middle}>
          <View style={[styles.box, { backgroundColor }]}>
            {title && <View id={nameId}>{title}</View>}
            {content && (
              <ScrollView style={styles.content} keyboardShouldPersistTaps="handled">
                <View id={title ? undefined : nameId}>{content}</View>
              </ScrollView>
            )}
            {buttons && (
              <View style={styles.buttons}>
                {buttons.map((button, index) => (
                  <Fragment key={index}>{button}</Fragment>
                ))}
              </View>
            )}
          </View>
        </KeyboardAvoidingView>
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.blackSemiTransparent },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  box: {
    width: '100%',
    maxWidth: 500,
    maxHeight: '100%',
    gap: Sizes.gutter,
    padding: Sizes.gutter,
    borderRadius: Sizes.buttonBorderRadius,
  },
  content: { flexGrow: 0, flexShrink: 1 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: Sizes.gutter,
    rowGap: Sizes.gutter / 2,
  },
})

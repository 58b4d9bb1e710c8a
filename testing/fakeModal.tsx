import { useEffect, useEffectEvent, useRef } from 'react'
import { type ModalProps, Platform } from 'react-native'

const { default: Modal } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal')

const fadeTime = 400

/** On iOS a dialog that is refused hears nothing, nor does one for as long as the app sleeps. */
export const system = { isSilent: false }

/** Tells when it shows and when it has gone, as a dialog does on iOS. */
export default function FakeModal(props: ModalProps) {
  const { visible = true, onShow, onDismiss } = props
  const wasVisible = useRef(visible)
  const tellOfStart = useEffectEvent(() => onShow?.(undefined as never))
  const tellOfEnd = useEffectEvent(() => onDismiss?.())
  useEffect(() => {
    const hasGone = wasVisible.current && !visible
    wasVisible.current = visible
    if (visible && !system.isSilent) tellOfStart()
    if (!hasGone || Platform.OS !== 'ios') return
    const timer = setTimeout(() => tellOfEnd(), fadeTime)
    return () => clearTimeout(timer)
  }, [visible])
  // The next test has a phone of its own.
  useEffect(() => () => tellOfEnd(), [])
  return <Modal {...props} />
}

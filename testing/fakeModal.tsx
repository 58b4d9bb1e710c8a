import { useEffect, useEffectEvent, useRef } from 'react'
import { type ModalProps, Platform } from 'react-native'

const { default: Modal } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal')

const fadeTime = 400

/** Tells when it has gone, as a dialog does on iOS. */
export default function FakeModal(props: ModalProps) {
  const { visible = true, onDismiss } = props
  const wasVisible = useRef(visible)
  const tell = useEffectEvent(() => onDismiss?.())
  useEffect(() => {
    const hasGone = wasVisible.current && !visible
    wasVisible.current = visible
    if (!hasGone || Platform.OS !== 'ios') return
    const timer = setTimeout(() => tell(), fadeTime)
    return () => clearTimeout(timer)
  }, [visible])
  return <Modal {...props} />
}

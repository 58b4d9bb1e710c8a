import { use } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { ToastConfigParams } from 'react-native-toast-message'
import { Toast, type ToastNumber } from './Toast'
import { ToastMessage } from './ToastMessage'

const config = { success: renderer('success'), error: renderer('error') }

/** The app's root draws it last, so that toasts lie over every screen. */
export function ToastHost() {
  const top = use(SafeAreaInsetsContext)?.top ?? 0
  return <Toast.make config={config} topOffset={top + 8} />
}

function renderer(messageType: 'success' | 'error') {
  return ({ text1 = '', text2 = '', isVisible, props }: ToastConfigParams<ToastNumber>) =>
    // The host asks for a hidden toast before there is any: its pictures can wait.
    props.number === undefined ? null : (
      <ToastMessage
        key={props.number}
        messageType={messageType}
        isVisible={isVisible}
        title={text1}
        subtitle={text2}
      />
    )
}

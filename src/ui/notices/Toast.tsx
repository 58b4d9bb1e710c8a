import ToastHost, { type ToastConfig } from 'react-native-toast-message'
import { statusBarHeight } from '../statusBar'

/** Milliseconds that a toast stays on the screen. */
const visibilityTime = 4000

/** Short notices at the top of the screen, shown from anywhere. */
export const Toast = {
  visibilityTime,
  /** The one place where toasts appear; the app's root draws it above everything else. */
  make: ({ config }: { config: ToastConfig }) => <ToastHost config={config} />,
  showSuccess: (title: string, text: string) => show('success', title, text),
  showError: (title: string, text: string) => show('error', title, text),
  hide: () => ToastHost.hide(),
}

/** Tells a toast from the one before, which can have the same texts. */
export interface ToastNumber {
  number?: number
}
let lastNumber = 0

function show(type: 'success' | 'error', title: string, text: string) {
  const props: ToastNumber = { number: ++lastNumber }
  ToastHost.show({
    type,
    text1: title,
    text2: text,
    position: 'top',
    topOffset: statusBarHeight + 8,
    visibilityTime,
    props,
  })
}

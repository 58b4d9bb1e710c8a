import ToastHost, { type ToastConfig } from 'react-native-toast-message'

/** Milliseconds that a toast stays on the screen. */
const visibilityTime = 4000

/** Short notices at the top of the screen, shown from anywhere. */
export const Toast = {
  visibilityTime,
  /** The place where toasts appear. `ToastHost` draws it. */
  make: ({ config, topOffset }: { config: ToastConfig; topOffset: number }) => (
    <ToastHost config={config} topOffset={topOffset} />
  ),
  showSuccess: (title: string, text: string) => show({ type: 'success', title, text }),
  showError: (title: string, text: string) => show({ type: 'error', title, text }),
  hide() {
    latest = undefined
    ToastHost.hide()
  },
  /** Shows the latest toast for the rest of its time, in a place that has just taken over. */
  resume() {
    if (latest) show(latest, latest.endsAt - Date.now())
  },
}

/** Tells a toast from the one before, which can have the same texts. */
export interface ToastNumber {
  number?: number
}
let lastNumber = 0

interface Notice {
  type: 'success' | 'error'
  title: string
  text: string
}
let latest: (Notice & { endsAt: number }) | undefined

function show({ type, title, text }: Notice, time = visibilityTime) {
  if (time <= 0) return
  latest = { type, title, text, endsAt: Date.now() + time }
  const props: ToastNumber = { number: ++lastNumber }
  ToastHost.show({
    type,
    text1: title,
    text2: text,
    position: 'top',
    visibilityTime: time,
    props,
    onHide: () => {
      if (props.number === lastNumber) latest = undefined
    },
  })
}

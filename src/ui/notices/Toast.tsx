import ToastHost, { type ToastConfig } from 'react-native-toast-message'
import { announce } from '../useAnnouncement'

/** Milliseconds that a toast can be seen. */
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
  /** Its place closes, or the person leaves the app. */
  pause() {
    if (latest) latest.timeLeft -= Date.now() - latest.shownAt
  },
  /** Shows the latest toast for the rest of its time, in a place that has just taken over. */
  resume() {
    if (latest) show(latest, latest.timeLeft)
  },
  /** Reads the latest toast out. Several places can show it in turn, but it is read once. */
  readOut() {
    if (!latest || latest.isRead) return
    latest.isRead = true
    announce(`${latest.title} ${latest.text}`)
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
  isRead?: boolean
}
let latest: (Notice & { shownAt: number; timeLeft: number }) | undefined

function show(notice: Notice, timeLeft = visibilityTime) {
  if (timeLeft <= 0) return
  latest = { ...notice, shownAt: Date.now(), timeLeft }
  const props: ToastNumber = { number: ++lastNumber }
  ToastHost.show({
    type: notice.type,
    text1: notice.title,
    text2: notice.text,
    position: 'top',
    visibilityTime: timeLeft,
    props,
    onHide: () => {
      if (props.number === lastNumber) latest = undefined
    },
  })
}

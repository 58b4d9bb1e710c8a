import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'

/** Tells one form of one person from all others. Never for a form with a password. */
export interface DraftName {
  form: string
  /**
   * The e-mail address of the account, as the server gives it. Without one it is a form of somebody who is
   * not logged in, or one whose name tells its owner, as a booking's number does.
   */
  owner?: string
}

// In memory only: nothing of it reaches the device's storage.
const edited = new Set<Draft>()
const sent = new Set<SentDraft>()
const rescued = new Map<string, unknown>()
const untouchedForms = new Set<{ key: string; fill: (values: unknown) => void }>()

interface Draft {
  key: string
  /** The key of the route that shows the form. */
  route: string
  readValues: () => unknown
}

interface SentDraft extends Draft {
  /** Nobody can send this form again meanwhile. */
  isHeld: boolean
}

const keyOf = ({ owner = '', form }: DraftName) => JSON.stringify([owner, form])

/**
 * The state of a form that outlasts a session which the server ends, and an order that fails after its
 * screen was closed: when the same person opens the form again, it starts with what was typed. Leaving it
 * in any other way discards that. Without a name it is plain state.
 */
export function useDraft<Values>(initialValues: Values, name?: DraftName) {
  const key = name && keyOf(name)
  const { key: route } = useRoute()
  const [untouched] = useState(initialValues)
  const [found] = useState(() => (key ? (rescued.get(key) as Values | undefined) : undefined))
  const [values, setValues] = useState(() => found ?? findHeld<Values>(key) ?? untouched)
  const [isRestored, setIsRestored] = useState(found !== undefined)

  useEffect(() => {
    if (!key) return
    if (values === untouched) {
      const fill = (lost: unknown) => {
        setValues(lost as Values)
        setIsRestored(true)
      }
      return enter(untouchedForms, { key, fill })
    }
    if (values === found) rescued.delete(key)
    return enter(edited, { key, route, readValues: () => values })
  }, [key, route, values, untouched, found])

  return { values, setValues, isRestored }
}

/** The same for a form whose values live outside its screen. `found` is what was typed, if anything. */
export function openDraft<Values>(name: DraftName, route: string, readValues: () => Values) {
  const key = keyOf(name)
  const found = rescued.get(key) as Values | undefined
  rescued.delete(key)
  return { found, close: enter(edited, { key, route, readValues }) }
}

/** A form that waits for what was sent from it before shows that, and nothing that would not count. */
const findHeld = <Values>(key?: string) =>
  [...sent].find((draft) => draft.isHeld && draft.key === key)?.readValues() as Values | undefined

/** A form can lie open twice, as when a link has opened its hotel above it. */
function enter<Form>(forms: Set<Form>, form: Form) {
  forms.add(form)
  return () => void forms.delete(form)
}

/**
 * Keeps what a screen sends until the result is called, as the screen can close before. What is lost by
 * then goes back into its form, at once where that was opened anew and is still untouched.
 */
export function keepSent(route: string, isHeld = false) {
  const drafts = [...edited]
    .filter((draft) => draft.route === route)
    .map((draft) => ({ ...draft, isHeld }))
  for (const draft of drafts) {
    sent.add(draft)
    // Who sends the form again has given up what was lost before.
    rescued.delete(draft.key)
  }
  return (isLost: boolean) => {
    for (const draft of drafts) {
      const values = draft.readValues()
      // A form that was opened meanwhile, and held as well, shows them already.
      const isOnView = ({ key, readValues }: Draft) => key === draft.key && readValues() === values
      if (!sent.delete(draft) || !isLost || (isHeld && [...edited].some(isOnView))) continue
      const form = [...untouchedForms].find(({ key }) => key === draft.key)
      if (form) form.fill(values)
      else rescued.set(draft.key, values)
    }
  }
}

/** To be called before the screens of an ended session close. */
export function rescueDrafts() {
  for (const { key, readValues } of [...sent, ...edited]) rescued.set(key, readValues())
}

export function forgetDrafts() {
  sent.clear()
  rescued.clear()
}

import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffectEvent, useLayoutEffect, useState } from 'react'

/** Tells one form of one person from all others. Never for a form with a password. */
export interface DraftName {
  form: string
  /**
   * The e-mail address of the account, as the server gives it. Without one it is a form of somebody who is
   * not logged in, or one whose name tells its owner, as a booking's number does.
   */
  owner?: string
}

/** What stands in a form. */
interface Entries<Values> {
  /** Before the person has changed anything. */
  start: Values
  read: () => Values
  /** Puts in what was changed before. It `isRestored`, unless its order is still on its way. */
  fill: (changes: Partial<Values>, isRestored: boolean) => void
  /** Its order has failed, or only the answer to it was lost. */
  onFailure?: (sent: Partial<Values>) => void
  /** Whether its order has gone through, if that is none of `useOrder`. */
  isDone?: () => boolean
  /** False while its screen shows something else, as while it loads. */
  isOnView?: boolean
}

interface OpenForm extends Required<Omit<Entries<object>, 'isOnView'>> {
  key: string
  /** The key of the route that shows the form. */
  route: string
}

interface Draft {
  key: string
  changes: object
  /** Whether its own order has gone through, which can be learnt long after its form has closed. */
  isDone: () => boolean
}

interface SentDraft extends Draft {
  /** Nobody can send this form again meanwhile. */
  isHeld: boolean
  /** Where it was sent from, or the form that was opened since then and shows it. */
  form: OpenForm
}

// In memory only: nothing of it reaches the device's storage.
const openForms = new Set<OpenForm>()
const sent = new Set<SentDraft>()
/** What waits for its form to be opened again, the newest last. */
let kept: Draft[] = []

const keyOf = ({ owner = '', form }: DraftName) => JSON.stringify([owner, form])

/**
 * The state of a form. Only who leaves the form gives up what they have typed. If it closes below another
 * page or with the session, or its order fails after it was closed, it starts with that when the same
 * person opens it again. Without a name it is plain state.
 */
export function useDraft<Values extends object>(initialValues: Values, name?: DraftName) {
  const [start] = useState(initialValues)
  const [values, setValues] = useState(start)
  const [isRestored, setIsRestored] = useState(false)
  const [inDoubt, setInDoubt] = useState<Partial<Values>>({})
  useKeptEntries(name, {
    start,
    read: () => values,
    fill(changes, isRestored) {
      setValues({ ...start, ...changes })
      setIsRestored(isRestored)
    },
    onFailure: (sent) => setInDoubt((former) => ({ ...former, ...sent })),
  })
  return { values, setValues, isRestored, changes: changesSince(start, values, inDoubt) }
}

/** The same for a form whose values live outside its screen. */
export function useKeptEntries<Values extends object>(
  name: DraftName | undefined,
  entries: Entries<Values>,
) {
  const key = name && keyOf(name)
  const { key: route } = useRoute()
  const isFocused = useIsFocused()
  const newest = useEffectEvent(() => ({ ...entries, isFocused }))

  useLayoutEffect(() => {
    if (!key) return
    const { start, isDone = () => false } = newest()
    const form: OpenForm = {
      key,
      route,
      start,
      read: () => newest().read(),
      fill: (changes, isRestored) => newest().fill(changes, isRestored),
      onFailure: (sent) => newest().onFailure?.(sent),
      isDone,
    }
    open(form)
    // A page closes as it was last drawn: nobody leaves a form that they do not see.
    return () => {
      const { isFocused, isOnView = true } = newest()
      close(form, isFocused && isOnView)
    }
  }, [key, route])
}

/**
 * What was changed, and not changed back. What is in doubt may have been saved: there the start tells nothing.
 */
function changesSince<Values extends object>(start: Values, values: Values, inDoubt: object = {}) {
  const isChanged = ([name, value]: [string, unknown]) =>
    name in inDoubt || value !== start[name as keyof Values]
  return Object.fromEntries(Object.entries(values).filter(isChanged)) as Partial<Values>
}

const changesIn = ({ start, read }: OpenForm) => changesSince(start, read())
const isTouched = (form: OpenForm) => Object.keys(changesIn(form)).length > 0

function open(form: OpenForm) {
  const found = kept.findLast(({ key, isDone }) => key === form.key && !isDone())
  const held = [...sent].find(
    (draft) => draft.isHeld && draft.key === form.key && !openForms.has(draft.form),
  )
  forget(form.key)
  openForms.add(form)
  if (found) {
    // An order of the former form can still turn out to have gone through.
    const { isDone } = form
    form.isDone = () => isDone() || found.isDone()
    form.fill(found.changes, true)
  } else if (held) {
    held.form = form
    form.fill(held.changes, false)
  }
}

function close(form: OpenForm, isLeft: boolean) {
  const isOnItsWay = [...sent].some((draft) => draft.form === form)
  if (!openForms.delete(form) || isLeft || isOnItsWay || !isTouched(form)) return
  kept.push({ key: form.key, changes: changesIn(form), isDone: form.isDone })
}

const forget = (key: string) => (kept = kept.filter((draft) => draft.key !== key))

/**
 * Keeps what a screen sends until the result is called, as the screen can close before. What has failed
 * then goes back into its form, at once where that was opened anew and is still untouched.
 */
export function keepSent(route: string, isHeld = false) {
  let isDone = false
  const drafts = [...openForms]
    .filter((form) => form.route === route && isTouched(form))
    .map((form) => ({
      key: form.key,
      changes: changesIn(form),
      isDone: () => isDone,
      isHeld,
      form,
    }))
  for (const draft of drafts) {
    sent.add(draft)
    // Who sends the form again has given up what was lost before.
    forget(draft.key)
  }
  return (hasFailed: boolean) => {
    isDone = !hasFailed
    for (const draft of drafts) {
      const { key, changes, form } = draft
      // What is entered from now on is for another order.
      if (isDone) form.start = form.read()
      else form.onFailure(changes)
      if (!sent.delete(draft) || isDone || openForms.has(form)) continue
      const untouched = [...openForms].find((form) => form.key === key && !isTouched(form))
      if (untouched) untouched.fill(changes, true)
      else kept.push(draft)
    }
  }
}

/** To be called before the screens of an ended session close. */
export function rescueDrafts() {
  for (const form of openForms) close(form, false)
  kept.push(...sent)
  sent.clear()
}

/** What the screens still show of somebody who logs out is not kept either. */
export function forgetDrafts() {
  kept = []
  sent.clear()
  openForms.clear()
}

import { useEffect, useState } from 'react'

/** Tells one form of one person from all others. Never for a form with a password. */
export interface DraftName {
  form: string
  /** The e-mail address of the account, as the server gives it. */
  owner: string
}

// In memory only: nothing of it reaches the device's storage.
const edited = new Set<Draft>()
const rescued = new Map<string, unknown>()

interface Draft {
  key: string
  readValues: () => unknown
}

const keyOf = ({ owner, form }: DraftName) => JSON.stringify([owner, form])

/**
 * The state of a form that outlasts a session which the server ends: when the same person opens the
 * form again, it starts with what was typed. Leaving it in any other way discards that. Without a
 * name it is plain state.
 */
export function useDraft<Values>(initialValues: Values, name?: DraftName) {
  const key = name && keyOf(name)
  const [untouched] = useState(initialValues)
  const [found] = useState(() => (key ? (rescued.get(key) as Values | undefined) : undefined))
  const [values, setValues] = useState(found ?? untouched)

  useEffect(() => {
    if (!key || values === untouched) return
    rescued.delete(key)
    return watch({ key, readValues: () => values })
  }, [key, values, untouched])

  return { values, setValues, isRestored: found !== undefined }
}

/** The same for a form whose values live outside its screen. `found` is what was typed, if anything. */
export function openDraft<Values>(name: DraftName, readValues: () => Values) {
  const key = keyOf(name)
  const found = rescued.get(key) as Values | undefined
  rescued.delete(key)
  return { found, close: watch({ key, readValues }) }
}

/** A form can lie open twice, as when a link has opened its hotel above it. */
function watch(draft: Draft) {
  edited.add(draft)
  return () => void edited.delete(draft)
}

/** To be called before the screens of an ended session close. */
export function rescueDrafts() {
  for (const { key, readValues } of edited) rescued.set(key, readValues())
}

export function forgetDrafts() {
  rescued.clear()
}

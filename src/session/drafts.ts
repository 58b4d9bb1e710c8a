import { useEffect, useState } from 'react'

/** Tells one form of one person from all others. Never for a form with a password. */
export interface DraftName {
  form: string
  /** The e-mail address of the account, as the server gives it. */
  owner: string
}

// In memory only: nothing of it reaches the device's storage.
const edited = new Map<string, unknown>()
let rescued = new Map<string, unknown>()

/**
 * The state of a form that outlasts a session which the server ends: when the same person opens the
 * form again, it starts with what was typed. Leaving it in any other way discards that. Without a
 * name it is plain state.
 */
export function useDraft<Values>(initialValues: Values, name?: DraftName) {
  const key = name && JSON.stringify([name.owner, name.form])
  const [untouched] = useState(initialValues)
  const [found] = useState(() => (key ? (rescued.get(key) as Values | undefined) : undefined))
  const [values, setValues] = useState(found ?? untouched)

  useEffect(() => {
    if (!key || values === untouched) return
    rescued.delete(key)
    edited.set(key, values)
    return () => void edited.delete(key)
  }, [key, values, untouched])

  return { values, setValues, isRestored: found !== undefined }
}

/** To be called before the screens of an ended session close. */
export function rescueDrafts() {
  rescued = new Map([...rescued, ...edited])
}

export function forgetDrafts() {
  rescued.clear()
}

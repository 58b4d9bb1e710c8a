import { forgetDrafts } from '#/session/drafts'
import { setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'

/** Language and currency stay. What the app knows of the person goes with the session. */
export function useLogout() {
  const [, dispatch] = useUser()
  return () => {
    forgetDrafts()
    setToken()
    dispatch({ type: 'Logout' })
  }
}

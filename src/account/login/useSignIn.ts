import { setCurrency, setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { decodeToken } from './decodeToken'

/** Begins the session of a token, in its owner's currency. An unreadable token throws and leaves nothing. */
export function useSignIn() {
  const [, dispatch] = useUser()
  return (token: string) => {
    const { currency } = decodeToken(token)
    setToken(token)
    if (currency) {
      setCurrency(currency)
      dispatch({ type: 'ChangeCurrency', currency })
    }
    dispatch({ type: 'SignIn', token })
  }
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { checkoutFormFields } from './checkoutFormFields'

/**
 * For the steps of a checkout. A link can open a hotel above them, and the form is then filled for another
 * stay: who comes back finds it as it was left.
 */
export function useKeptForm() {
  const kept = useRef(checkoutFormFields())
  useFocusEffect(
    useCallback(() => {
      if (checkoutFormFields().checkout > kept.current.checkout) checkoutFormFields(kept.current)
      return () => {
        kept.current = checkoutFormFields()
      }
    }, []),
  )
}

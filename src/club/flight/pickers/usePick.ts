import { useRef } from 'react'
import { useNavigate } from '#/navigation/useNavigate'

/** Hands a choice over and closes the picker. A second tap while it closes must not close the form too. */
export function usePick<Value>(handOver?: (value: Value) => void) {
  const { goBack } = useNavigate()
  const hasPicked = useRef(false)
  return (value: Value) => {
    if (hasPicked.current) return
    hasPicked.current = true
    handOver?.(value)
    goBack()
  }
}

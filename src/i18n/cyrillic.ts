import { createContext, useContext } from 'react'

/** Apart from the texts: the first frame needs its font, and must not wait for their library. */
export const IsCyrillic = createContext(false)

/** Whether the language that is shown is written in Cyrillic. */
export function useIsCyrillic() {
  return useContext(IsCyrillic)
}

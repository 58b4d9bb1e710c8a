import { createContext, useContext } from 'react'

export const BehindGate = createContext(false)

/** True while the screens are drawn behind the start-up gate, where nobody has seen them yet. */
export const useIsBehindGate = () => useContext(BehindGate)

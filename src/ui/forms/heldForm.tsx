import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { useRoute } from '@react-navigation/native'
import { createContext, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { closeKeyboard } from '#/platform/keyboard'

/** By the key of their route: who sends a form often stands above it. */
const heldForms = makeVar<readonly string[]>([])

/** Keeps the form on this screen as it was sent: nobody may take what is changed later for what counts. */
export function useHeldForm(isHeld: boolean) {
  const { key } = useRoute()
  // Before the next event can change anything.
  useLayoutEffect(() => {
    if (!isHeld) return
    heldForms([...heldForms(), key])
    return () => {
      const held = [...heldForms()]
      held.splice(held.indexOf(key), 1)
      heldForms(held)
    }
  }, [isHeld, key])
}

const HeldContext = createContext(false)

/** A finger cannot reach what is held, but a key or a screen reader can: what they act on asks this. */
export const useIsHeld = () => use(HeldContext)

/** A quick answer makes nothing flicker. */
const timeToFade = 500

/** What can be held. It scrolls meanwhile. */
export function HoldableForm({
  style,
  children,
}: {
  style: StyleProp<ViewStyle>
  children: ReactNode
}) {
  const { key } = useRoute()
  const isHeld = useReactiveVar(heldForms).includes(key)
  const [isFaded, setIsFaded] = useState(false)
  useEffect(() => {
    if (!isHeld) return
    closeKeyboard()
    const timer = setTimeout(() => setIsFaded(true), timeToFade)
    return () => {
      clearTimeout(timer)
      setIsFaded(false)
    }
  }, [isHeld])

  return (
    <HeldContext value={isHeld}>
      <View style={[style, isHeld && styles.held, isFaded && styles.faded]}>{children}</View>
    </HeldContext>
  )
}

const styles = StyleSheet.create({
  held: { pointerEvents: 'none' },
  faded: { opacity: 0.5 },
})

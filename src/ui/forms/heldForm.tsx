import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useHeldView } from '#/platform/focus'
import { Colors } from '../theme'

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

export function useIsFormHeld() {
  const { key } = useRoute()
  return useReactiveVar(heldForms).includes(key)
}

/** Resolves once the form of this route can change, or without a route those of all. */
export async function untilReleased(route?: string) {
  while (route === undefined ? heldForms().length > 0 : heldForms().includes(route)) {
    await new Promise((resolve) => heldForms.onNextChange(resolve))
  }
}

/** What can be held. It scrolls meanwhile. */
export function HoldableForm({
  style,
  children,
}: {
  style: StyleProp<ViewStyle>
  children: ReactNode
}) {
  const isHeld = useIsFormHeld()
  return (
    // A view that a phone made only now would take all fields out and put them in anew.
    <View {...useHeldView(isHeld)} collapsable={false} style={style}>
      {children}
      {isHeld && <Veil />}
    </View>
  )
}

/** A quick answer makes nothing flicker. */
const timeToVeil = 500

function Veil() {
  const [isDrawn, setIsDrawn] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), timeToVeil)
    return () => clearTimeout(timer)
  }, [])
  return isDrawn && <View style={styles.veil} />
}

const styles = StyleSheet.create({
  // The spinner on a button is white as well.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white, opacity: 0.3 },
})

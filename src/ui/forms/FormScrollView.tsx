import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { useRoute } from '@react-navigation/native'
import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { leadFocusTo, leadFocusToMistake } from '#/platform/focus'
import { AboveKeyboard, KeyboardScrollView } from '#/platform/keyboard'
import { scrollToView } from '../frames/scrollToView'
import { Sizes } from '../theme'
import { HoldableForm } from './heldForm'

export interface FormScroller {
  /** Brings the `NamedField` of this name to the top, with `distance` of room above it. */
  scrollToField: (name: string, distance?: number) => void
  scrollToTop: () => void
}

interface Props extends ScrollViewProps {
  ref?: Ref<FormScroller>
  /** Stays below what scrolls, and above the keyboard: a `BottomBar` with the main button. */
  footer?: ReactNode
}

const FieldsContext = createContext<Map<string, View> | undefined>(undefined)

/** By the key of their route: who checks a form often stands above it. */
const openForms = new Map<string, ScrollView | null>()

/** For a check that has failed: a key or a screen reader goes on at the first mistake, not at the end. */
export function useLeadToMistake() {
  const { key } = useRoute()
  const [failedChecks, setFailedChecks] = useState(0)
  // Only after the drawing are the wrong fields marked.
  useEffect(() => {
    if (failedChecks > 0) leadFocusToMistake(openForms.get(key))
  }, [failedChecks, key])
  return () => setFailedChecks((count) => count + 1)
}

/**
 * What every form stands in, and stays as it is while its order is on its way. It takes the `scrollProps`
 * of `useScrollPosY`.
 */
export function FormScrollView({
  ref,
  footer,
  contentContainerStyle,
  children,
  ...scrollProps
}: Props) {
  const list = useRef<ScrollView>(null)
  const [fields] = useState(() => new Map<string, View>())
  const [footerHeight, setFooterHeight] = useState(0)
  const { bottom } = useSafeAreaInsets()
  const tabsHeight = use(BottomTabBarHeightContext)
  const { key } = useRoute()
  useEffect(() => {
    openForms.set(key, list.current)
    return () => void openForms.delete(key)
  }, [key])

  useImperativeHandle(ref, () => ({
    scrollToField: (name, distance = Sizes.gutter) => {
      leadFocusTo(fields.get(name))
      scrollToView(fields.get(name) ?? null, list.current, -distance)
    },
    scrollToTop: () => list.current?.scrollTo({ y: 0, animated: true }),
  }))

  return (
    <FieldsContext value={fields}>
      <KeyboardScrollView
        keyboardShouldPersistTaps="handled"
        {...scrollProps}
        ref={list}
        clearance={footer ? footerHeight + Sizes.gutter : roomForButton}
        contentContainerStyle={styles.content}
      >
        <HoldableForm style={[styles.content, contentContainerStyle]}>{children}</HoldableForm>
      </KeyboardScrollView>
      {footer && (
        <AboveKeyboard roomBelow={tabsHeight ?? bottom}>
          <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
            {footer}
          </View>
        </AboveKeyboard>
      )}
    </FieldsContext>
  )
}

/** A button that follows the last field of a form stays in view with it. */
const roomForButton = 96

/** A part of the form that `scrollToField` can find, however deep it lies. */
export function NamedField({ name, ...viewProps }: ViewProps & { name: string }) {
  const fields = use(FieldsContext)
  const register = (view: View | null) => {
    if (view) fields?.set(name, view)
    return () => void fields?.delete(name)
  }
  return <View {...viewProps} ref={register} collapsable={false} />
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })

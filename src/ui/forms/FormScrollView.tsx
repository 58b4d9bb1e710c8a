import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { type ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { leadFocusTo } from '#/platform/focus'
import { AboveKeyboard, KeyboardScrollView } from '#/platform/keyboard'
import { scrollToView } from '../frames/scrollToView'
import { Sizes } from '../theme'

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

/** What every form stands in. It takes the `scrollProps` of `useScrollPosY`. */
export function FormScrollView({ ref, footer, ...scrollProps }: Props) {
  const list = useRef<ScrollView>(null)
  const [fields] = useState(() => new Map<string, View>())
  const [footerHeight, setFooterHeight] = useState(0)
  const { bottom } = useSafeAreaInsets()
  const tabsHeight = use(BottomTabBarHeightContext)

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
      />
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

import { type View, within } from './views'

/** What a person or a screen reader reads there. */
export function nameOf(view: View): string {
  const { accessibilityLabel, text } = view.props
  if (accessibilityLabel || text) return String(accessibilityLabel || text)
  return [...within(view)]
    .filter(({ kind }) => kind === 'RCTRawText')
    .map(({ props }) => props.text)
    .join('')
}

export const fits = (text: string, name: string | RegExp) =>
  typeof name === 'string' ? text === name : name.test(text)

export const isNamed = (view: View, name: string | RegExp) =>
  view.props.testID === name || fits(nameOf(view), name)

export function canBePressed({ kind, props }: View) {
  // Without `focusable` neither keys nor a switch press it on Android.
  const { accessible, focusable, onStartShouldSetResponder, accessibilityState } = props
  const isDisabled = props['aria-disabled'] || (accessibilityState as State | null)?.disabled
  return (
    accessible &&
    focusable !== false &&
    (onStartShouldSetResponder || kind === 'RNMapsMarker') &&
    !isDisabled
  )
}

interface State {
  disabled?: boolean
}

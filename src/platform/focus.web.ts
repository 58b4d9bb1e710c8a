import { useLayoutEffect } from 'react'
import { type ViewProps, type ViewStyle } from 'react-native'
import type * as phone from './focus'

/** A finger and the mouse need no focus, and a focused input would bring up a phone's keyboard. */
let usesKeys = false
/** Where to return to: no dialog, nor the bare page while what was pressed is held. */
let keyTarget: HTMLElement | undefined
let isTabDown = false
window.addEventListener(
  'keydown',
  ({ key, target }) => {
    usesKeys = true
    const isPlace = target instanceof HTMLElement && target !== document.body
    if (isPlace && !target.closest('[aria-modal]')) keyTarget = target
    isTabDown = key === 'Tab'
    delete document.documentElement.dataset.pointer
  },
  true,
)
window.addEventListener('keyup', () => (isTabDown = false), true)
window.addEventListener(
  'pointerdown',
  () => {
    usesKeys = isTabDown = false
    document.documentElement.dataset.pointer = 'true'
  },
  true,
)

// A dialog focuses its first button, and the browser would frame it after a tap as well.
document.head.append(
  Object.assign(document.createElement('style'), {
    textContent: '[data-pointer] :focus-visible:not(input, textarea) { outline: none }',
  }),
)

/** As the browser's own radio buttons do, these take the arrow keys to go round their group. */
const steps: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 }
window.addEventListener('keydown', (event) => {
  const { key, target } = event
  const step = steps[key]
  if (!step || event.altKey || event.ctrlKey || event.metaKey) return
  if (!(target instanceof HTMLElement) || target.role !== 'radio') return
  const choices = target
    .closest('[role=radiogroup]')
    ?.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])')
  if (!choices) return
  event.preventDefault()
  const next = [...choices].at(([...choices].indexOf(target) + step) % choices.length)
  next?.focus()
  next?.click()
})

// A browser leaves a card where it is as long as a sliver of it shows.
window.addEventListener('focusin', ({ target }) => {
  if (!isTabDown || !(target instanceof Element)) return
  target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
})

const wrongField = '[aria-invalid=true]'

/** What only the server could find is told a moment before the form is free again. */
const onceFormIsFree = (lead: () => void) => void setTimeout(lead)

export const leadFocusTo: typeof phone.leadFocusTo = (view) => {
  const block = view as unknown as HTMLElement | null | undefined
  if (block?.closest('[inert]')) onceFormIsFree(() => leadFocusToElement(block))
  else leadFocusToElement(block)
}

export function leadFocusToElement(block: HTMLElement | null | undefined) {
  if (!block || !usesKeys) return
  const field = block.querySelector<HTMLElement>(wrongField)
  if (field) return field.focus({ preventScroll: true })

  // Only for now, or every click within the block would give it the focus.
  block.tabIndex = -1
  block.style.outline = 'none'
  block.addEventListener('blur', () => block.removeAttribute('tabindex'), { once: true })
  block.focus({ preventScroll: true })
}

/** The browser scrolls to what gets the focus. */
export const leadFocusToMistake: typeof phone.leadFocusToMistake = (list) => {
  if (!usesKeys) return
  const form = list as unknown as HTMLElement | null | undefined
  onceFormIsFree(() => form?.querySelector<HTMLElement>(wrongField)?.focus())
}

export const useHeldView: typeof phone.useHeldView = (isHeld) => {
  useLayoutEffect(() => (isHeld ? keepKeyTarget() : undefined), [isHeld])
  return { inert: isHeld } as ViewProps
}

/** A button that was pressed is disabled while its form is held, and loses the focus to a dialog as well. */
function keepKeyTarget() {
  // Read here: the compiler of hooks takes a variable of the module for one that never changes.
  const pressed = keyTarget
  if (!usesKeys || !pressed) return
  return () => void setTimeout(() => giveBackTo(pressed))
}

/** The page may have scrolled to what has changed. */
const giveBackTo = (element: HTMLElement) =>
  document.activeElement === document.body && element.focus({ preventScroll: true })

export const returnFocusTo: typeof phone.returnFocusTo = (field) => {
  if (field) giveBackTo(field as unknown as HTMLElement)
}

export const wrongIf: typeof phone.wrongIf = (isWrong) => ({ 'aria-invalid': isWrong })

export const focusClearOfBars: typeof phone.focusClearOfBars = ({ top, bottom }) =>
  ({ scrollPaddingTop: top, scrollPaddingBottom: bottom }) as ViewStyle

export const pressedBySpace: typeof phone.pressedBySpace = (onPress) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return
    event.preventDefault()
    if (!event.repeat) onPress()
  },
})

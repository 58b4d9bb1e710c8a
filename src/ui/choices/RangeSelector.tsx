/*
 * Turns touches, keys and screen reader actions into a pair of values, lower and upper. The values
 * belong to the caller: every way of moving a thumb ends in `move`, which snaps, limits and
 * reports, and the thumbs follow when new `values` come back. A touch is stored on grant, gets its
 * thumb once it has moved far enough, and counts as a tap if it ends before that. Positions are
 * worked out from the width that `onLayout` measures.
 */
import { useRef, useState } from 'react'
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { adjustable } from '../adjustable'
import { messages } from '../messages'
import { Colors } from '../theme'

type Values = [lower: number, upper: number]
type Thumb = 0 | 1

interface Props {
  min: number
  max: number
  /** The distance between the values that can be chosen, counted from `min`. */
  step: number
  values: Values
  /** Called while a thumb moves. */
  onValuesChange: (values: Values) => void
  /** Whether both thumbs may stand on the same value. */
  allowOverlap?: boolean
  /** How screen readers say a value. */
  formatValue?: (value: number) => string
}

/** A slider with two thumbs, as wide as its parent. Fingers, the mouse and the keys move them. */
export function RangeSelector({
  min,
  max,
  step,
  values,
  onValuesChange,
  allowOverlap = false,
  formatValue = String,
}: Props) {
  const localize = useLocalize()
  // The length of the track in points, without the insets. It is 0 until the first layout.
  const [length, setLength] = useState(0)
  // The current touch, in a ref because changing it needs no new drawing. `thumb` stays undefined
  // as long as the touch may still be a tap.
  const hold = useRef<{ pageX: number; value: number; thumb?: Thumb }>(undefined)
  const [lower, upper] = values
  // From 0 at `min` to 1 at `max`. The `|| 1` prevents a division by zero when the two are equal.
  const shareOf = (value: number) => (value - min) / (max - min || 1)

  // The next step strictly above a value, even one between steps. From 100 in steps of 50, both
  // 100 and 120 lead to 150.
  const stepAbove = (value: number) => min + (Math.floor((value - min) / step) + 1) * step
  // Likewise strictly below: 300 leads to 250, and 120 to 100.
  const stepBelow = (value: number) => min + (Math.ceil((value - min) / step) - 1) * step

  const move = (thumb: Thumb, wanted: number) => {
    // Each thumb is limited by the other. With the upper one at 300 and steps of 50 from 100, the
    // lower one gets no further than 250, or 300 if they may overlap.
    const [least, most] =
      thumb === 0
        ? [min, allowOverlap ? upper : stepBelow(upper)]
        : [allowOverlap ? lower : stepAbove(lower), max]
    // `max` can be reached even when it is no whole number of steps from `min`. From 0 to 9 in
    // steps of 4, a wish for 9 would otherwise round to 8.
    const snapped = wanted >= max ? max : min + Math.round((wanted - min) / step) * step
    const value = Math.min(Math.max(snapped, least), most)
    // Movement within the same step reports nothing.
    if (value !== values[thumb]) onValuesChange(thumb === 0 ? [value, upper] : [lower, value])
  }

  // Exactly in the middle, the upper thumb is taken.
  const nearestThumb = (value: number): Thumb => (value < (lower + upper) / 2 ? 0 : 1)
  // Converts a distance, not a position, so `min` is not added.
  const toValue = (points: number) => (points / length) * (max - min)
  // Reaches 22.5 points from the middle of the thumb, which is more than its radius of 15.
  const isOnThumb = (value: number, thumb: Thumb) =>
    Math.abs(value - values[thumb]) <= toValue(thumbSize * 0.75)

  const takeHold = ({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) => {
    // A touch on the inset gives a value outside the range, which `move` brings back later.
    hold.current = length > 0 ? { pageX, value: min + toValue(locationX - inset) } : undefined
    // Keeps Android's scroll view from taking the touch away.
    return true
  }

  const drag = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const held = hold.current
    if (!held) return
    const distance = pageX - held.pageX
    if (held.thumb === undefined) {
      // Up to here the touch may still be a tap, and nothing moves.
      if (Math.abs(distance) < 3) return
      // Where the thumbs cover each other, the direction tells which one is meant.
      const areStacked = upper - lower < toValue(thumbSize / 2) && isOnThumb(held.value, 0)
      held.thumb = areStacked ? (distance < 0 ? 0 : 1) : nearestThumb(held.value)
      // Counts from the thumb's own value, so that it does not jump to the finger. A thumb at 300
      // touched at 310 and dragged by 40 units wants 340, not 350. A touch beside the thumb keeps
      // its value, and the thumb comes to the finger.
      if (isOnThumb(held.value, held.thumb)) held.value = values[held.thumb]
    }
    // The distance runs from the start of the touch, so small movements add up although the value
    // snaps.
    move(held.thumb, held.value + toValue(distance))
  }

  /** A tap on the track calls the nearer thumb. */
  const letGo = () => {
    const held = hold.current
    if (!held || held.thumb !== undefined) return
    const thumb = nearestThumb(held.value)
    // A tap on the thumb itself leaves it where it is.
    if (!isOnThumb(held.value, thumb)) move(thumb, held.value)
  }

  const showThumb = (thumb: Thumb) => {
    const value = values[thumb]
    // These may lie beyond the limits, because `move` cuts them.
    const targets = { increment: stepAbove(value), decrement: stepBelow(value) }
    // Home and End mean the furthest the thumb may go. With 200 and 400 in steps of 50 from 100,
    // Home takes the upper one to 250 if they may not overlap.
    const keys: Record<string, number | undefined> = {
      ArrowRight: targets.increment,
      ArrowUp: targets.increment,
      ArrowLeft: targets.decrement,
      ArrowDown: targets.decrement,
      Home: min,
      End: max,
    }
    const onKeyDown = (event: KeyboardEvent) => {
      const target = keys[event.key]
      if (target === undefined) return
      // Keeps the arrows, Home and End from also scrolling the page. Other keys, such as Tab, have
      // returned before this.
      event.preventDefault()
      move(thumb, target)
    }
    return (
      <View
        aria-label={localize(thumb === 0 ? messages.minimum : messages.maximum)}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={formatValue(value)}
        {...(Platform.OS === 'web'
          ? { role: 'slider', tabIndex: 0, onKeyDown }
          : adjustable((way) => move(thumb, targets[way])))}
        style={[styles.thumb, { left: `${shareOf(value) * 100}%` }]}
      />
    )
  }

  // Until a thumb is picked, a scroll view around the slider may take the touch over. After that
  // the request is refused, so a drag is not cut short.
  return (
    <View
      testID="RangeSelector"
      style={styles.control}
      onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width - 2 * inset)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={takeHold}
      onResponderMove={drag}
      onResponderRelease={letGo}
      onResponderTerminationRequest={() => hold.current?.thumb === undefined}
    >
      <View style={styles.track}>
        <View
          style={[
            styles.chosen,
            { left: `${shareOf(lower) * 100}%`, right: `${100 - shareOf(upper) * 100}%` },
          ]}
        />
        {showThumb(0)}
        {showThumb(1)}
      </View>
    </View>
  )
}

const thumbSize = 30
const trackHeight = 3
/**
 * Leaves room for half a thumb at either end, short of 1 point, and must be taken off wherever a
 * touch or the width is measured.
 */
const inset = 14

const styles = StyleSheet.create({
  control: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: inset,
    ...Platform.select<object>({
      web: { cursor: 'pointer', touchAction: 'pan-y', userSelect: 'none' },
    }),
  },
  // Touches are measured from the edge of the control, so nothing inside it takes them.
  track: { height: trackHeight, backgroundColor: Colors.lightGrey, pointerEvents: 'none' },
  chosen: { position: 'absolute', height: trackHeight, backgroundColor: Colors.greenyBlue },
  thumb: {
    position: 'absolute',
    top: (trackHeight - thumbSize) / 2,
    width: thumbSize,
    height: thumbSize,
    marginLeft: -thumbSize / 2,
    borderWidth: 2,
    borderRadius: thumbSize / 2,
    borderColor: Colors.greenyBlue,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px #00000033',
  },
})

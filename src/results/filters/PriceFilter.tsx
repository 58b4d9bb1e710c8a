/*
 * Lets a person set the lowest and highest price per night by typing or by sliding. The range
 * belongs to the parent; the only state here is the text of the input in focus, which may be empty
 * or out of range while someone types. Typed amounts go up through `onChange` only once they are
 * valid, and a move of the slider also rewrites the text in focus, so both controls agree.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { formatPrice, useLocalize } from '#/i18n/localization'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { messages as uiMessages } from '#/ui/messages'
import { RangeSelector } from '#/ui/choices/RangeSelector'
import { Colors, Sizes } from '#/ui/theme'
import { type Range } from '../filterProperties'
import { priceStep } from './filterChoices'
import { messages } from './messages'

/**
 * `bounds` are the ends of the slider, `range` is the choice within them. Both are whole prices
 * per night with real ends, not the -1 of the stored filters.
 */
interface Props {
  bounds: Range
  range: Range
  onChange: (range: Range) => void
}

type End = keyof Range

/** The price per night, by two inputs and by a slider. */
export function PriceFilter({ bounds, range, onChange }: Props) {
  const localize = useLocalize()
  const intl = useIntl()
  const [{ currency }] = useUser()
  // Only the input with the focus can differ from the range. It shows bare digits: the key that
  // deletes would get stuck at a currency sign behind them.
  const [typed, setTyped] = useState<{ end: End; digits: string }>()

  const format = (amount: number) =>
    formatPrice(intl, amount, {
      style: 'currency',
      currency,
      minimumFractionDigits: 0,
      maximumFractionDigits: 0,
    })

  // Each end is checked against its own bound and the other end. The comparison with the other end
  // is strict, so the range cannot shrink to a single price by typing.
  const isValid = (end: End, amount: number) =>
    end === 'min'
      ? amount >= bounds.min && amount < range.max
      : amount <= bounds.max && amount > range.min

  // Letters and signs are dropped, so "€ 2x60" becomes 260. Too high an amount is cut: with bounds
  // of 100 to 500 and a step of 50, 9999 becomes 500 as a maximum but 450 as a minimum, which
  // leaves room below the top. A cleared input stays empty instead of turning into 0. An invalid
  // amount stays visible, but the range keeps its last valid value.
  const type = (end: End, text: string) => {
    const digits = text.replace(/\D/g, '')
    const highest = end === 'min' ? bounds.max - priceStep : bounds.max
    const amount = Number(digits) > bounds.max ? highest : Number(digits)
    setTyped({ end, digits: digits && String(amount) })
    if (isValid(end, amount)) onChange({ ...range, [end]: amount })
  }

  const slide = ([min, max]: [number, number]) => {
    const next = { min, max }
    // Without this, the input in focus would go on showing the digits typed before the slide.
    if (typed) setTyped({ end: typed.end, digits: String(next[typed.end]) })
    onChange(next)
  }

  const showInput = (end: End) => {
    // Undefined means that this input lacks the focus and shows the formatted range. On blur the
    // text is cleared only if it still belongs to this end, because the other input may already
    // have taken the focus.
    const digits = typed?.end === end ? typed.digits : undefined
    return (
      <View style={styles.input}>
        <CustomTextInput
          label={localize(end === 'min' ? uiMessages.minimum : uiMessages.maximum)}
          value={digits ?? format(range[end])}
          onChangeText={(text) => type(end, text)}
          onInputFocus={() => setTyped({ end, digits: String(range[end]) })}
          onInputBlur={() => setTyped((now) => (now?.end === end ? undefined : now))}
          color={
            digits === undefined || isValid(end, Number(digits)) ? Colors.textGreyDark : Colors.red
          }
          borderColor={digits === undefined ? Colors.lightGrey : Colors.greenyBlue}
          size="small"
          keyboardType="number-pad"
        />
      </View>
    )
  }

  return (
    <>
      <View style={styles.inputs}>
        {showInput('min')}
        <CustomText text={localize(messages.to)} size="small" />
        {showInput('max')}
      </View>
      <RangeSelector
        {...bounds}
        step={priceStep}
        values={[range.min, range.max]}
        onValuesChange={slide}
        formatValue={format}
      />
    </>
  )
}

const styles = StyleSheet.create({
  inputs: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter * 0.75,
    marginVertical: Sizes.gutter / 2,
  },
  input: { flex: 1 },
})

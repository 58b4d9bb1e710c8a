import { useEffect, useRef, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { config } from '#/config'
import type { BillingDetails, CardFieldProps, CardKitProps, PaymentIntent } from './cardTypes'
import { emptyCard, formatCard, getTestOutcome, judgeCard, type TypedCard } from './typedCard'

// The provider's kit is made for phones. This one is for trying things out: what is typed stays in the
// field, and the embedded backend, which plays the provider, is told only which outcome was meant.

let meantOutcome: ReturnType<typeof getTestOutcome> = 'declined'

export const CardKit = ({ children }: CardKitProps) => children

export function CardField({ placeholders, look, onChange }: CardFieldProps) {
  const [card, setCard] = useState(emptyCard)
  const [isFocused, setIsFocused] = useState(false)
  const expiry = useRef<TextInput>(null)
  const cvc = useRef<TextInput>(null)
  const verdicts = judgeCard(card)

  useEffect(() => {
    meantOutcome = getTestOutcome(card)
  }, [card])

  const type = (part: keyof TypedCard, text: string) => {
    const typed = formatCard({ ...card, [part]: text })
    const newVerdicts = judgeCard(typed)
    setCard(typed)
    onChange(Object.values(newVerdicts).every((verdict) => verdict === 'fine'))
    return newVerdicts[part] === 'fine'
  }
  const inputProps = (part: keyof TypedCard, placeholder: string) => ({
    testID: `CardField.${part}`,
    'aria-label': placeholder,
    'aria-invalid': verdicts[part] === 'wrong',
    placeholder,
    placeholderTextColor: look.placeholderColor,
    inputMode: 'numeric' as const,
    // Nobody's real card belongs here.
    autoComplete: 'off' as const,
    value: card[part],
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
    style: [
      styles.input,
      styles[part],
      {
        fontFamily: look.fontFamily,
        fontSize: look.fontSize,
        color: verdicts[part] === 'wrong' ? look.textErrorColor : look.textColor,
      },
    ],
  })

  const { backgroundColor, borderWidth, borderColor, borderRadius } = look
  return (
    <View
      style={[
        styles.field,
        { backgroundColor, borderWidth, borderColor, borderRadius },
        isFocused && [styles.focused, { outlineColor: look.cursorColor }],
      ]}
    >
      <TextInput
        {...inputProps('number', placeholders.number)}
        onChangeText={(text) => type('number', text) && expiry.current?.focus()}
      />
      <TextInput
        {...inputProps('expiry', placeholders.expiration)}
        ref={expiry}
        onChangeText={(text) => type('expiry', text) && cvc.current?.focus()}
      />
      <TextInput
        {...inputProps('cvc', placeholders.cvc)}
        ref={cvc}
        onChangeText={(text) => type('cvc', text)}
      />
    </View>
  )
}

export function confirmCardPayment(clientSecret: string, _: BillingDetails) {
  return askProvider(clientSecret, {
    method: 'POST',
    body: JSON.stringify({ outcome: meantOutcome }),
  })
}

export function lookUpCardPayment(clientSecret: string) {
  return askProvider(clientSecret, { method: 'GET' })
}

async function askProvider(clientSecret: string, request: RequestInit): Promise<PaymentIntent> {
  const address = new URL(`/cards/${encodeURIComponent(clientSecret)}`, config.API_URL)
  const response = await fetch(address.href, request)
  if (!response.ok) throw new Error(`The card provider answered with ${response.status}`)
  return response.json()
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, paddingLeft: 16, paddingRight: 8 },
  focused: { outlineWidth: 2, outlineStyle: 'solid' },
  input: { height: 48, outlineStyle: 'solid', outlineWidth: 0 },
  number: { flexGrow: 1, width: 176 },
  expiry: { width: 52 },
  cvc: { width: 38 },
})

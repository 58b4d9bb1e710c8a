import {
  CardField as KitField,
  confirmPayment,
  handleURLCallback,
  initStripe,
} from '@stripe/stripe-react-native'
import Constants from 'expo-constants'
import { addEventListener } from 'expo-linking'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { timeLeft } from '../timeLeft'
import { within } from '../within'
import type { BillingDetails, CardFieldProps, CardKitProps, PaymentIntent } from './cardTypes'

const [urlScheme] = [Constants.expoConfig?.scheme].flat()
const patience = 30_000
/** A card is charged within seconds, also when the answer to that is lost. */
const timeToCharge = 3000

/** That of the newest kit. */
let key = ''

/**
 * Stands around the card field, which the native side can only make once the kit has its key. A bank
 * may check a payment on a page of its own (3-D Secure), which ends with a link into the app: the kit
 * needs that link to close the page and go on.
 */
export function CardKit({ publishableKey, children, failure }: CardKitProps) {
  const [outcome, setOutcome] = useState<'started' | Error>()

  const start = async () => {
    key = publishableKey
    await initStripe({ publishableKey, urlScheme }).then(() => setOutcome('started'), setOutcome)
  }
  const startWithKey = useEffectEvent(start)
  useEffect(() => void startWithKey(), [publishableKey])

  useEffect(() => {
    const links = addEventListener('url', ({ url }) => void handleURLCallback(url))
    return () => links.remove()
  }, [])

  if (outcome === 'started') return children
  return outcome && failure(outcome, start)
}

/** Tells each field whether it is the one in front, with the place of its screen. */
const openFields = new Map<(isInFront: boolean) => void, number>()

function findFieldInFront() {
  const highest = Math.max(...openFields.values())
  openFields.forEach((place, tell) => tell(place === highest))
}

/** So long the native side may take to let a field go, in milliseconds. */
const timeToGo = 500
let lastGone = 0

/**
 * Keeps the card to itself: the app learns only whether it is complete. The native side pays with the
 * field that it made last, and with none after any has gone, so there is never more than one. A link can
 * open a second payment above this one: its field takes the place of this one, which then begins anew,
 * and empty.
 */
export function CardField({ placeholders, look, onChange, placeOfScreen }: CardFieldProps) {
  const [isInFront, setIsInFront] = useState(false)
  const [isThere, setIsThere] = useState(false)

  const learn = useEffectEvent((isNowInFront: boolean) => {
    setIsInFront(isNowInFront)
    if (isInFront && !isNowInFront) onChange(false)
  })
  useEffect(() => {
    const tell = (isNowInFront: boolean) => learn(isNowInFront)
    openFields.set(tell, placeOfScreen)
    findFieldInFront()
    return () => {
      openFields.delete(tell)
      findFieldInFront()
    }
  }, [placeOfScreen])

  useEffect(() => {
    if (!isInFront) return
    const timer = setTimeout(() => setIsThere(true), timeLeft(timeToGo, lastGone))
    return () => {
      clearTimeout(timer)
      setIsThere(false)
      lastGone = Date.now()
    }
  }, [isInFront])

  if (!isThere) return <View style={styles.field} />
  return (
    <KitField
      postalCodeEnabled={false}
      placeholders={placeholders}
      cardStyle={look}
      style={styles.field}
      onCardChange={({ complete }) => onChange(complete)}
    />
  )
}

/**
 * Pays with the card in the field; the intent's status tells whether it was accepted. The promise is
 * rejected when it is not known how the payment ended.
 */
export async function confirmCardPayment(
  clientSecret: string,
  billingDetails: BillingDetails,
): Promise<PaymentIntent> {
  const { paymentIntent, error } = await confirmPayment(clientSecret, {
    paymentMethodType: 'Card',
    paymentMethodData: { billingDetails },
  })
  if (paymentIntent) return paymentIntent
  if (error.type === 'card_error')
    return { id: idOf(clientSecret), status: 'RequiresPaymentMethod' }
  // Any other error may also mean that the answer was lost on its way.
  await new Promise((resolve) => setTimeout(resolve, timeToCharge))
  return lookUpCardPayment(clientSecret)
}

/**
 * How a payment stands with the card provider. The kit could ask too, but its question ends an
 * Android app that has no connection.
 */
export async function lookUpCardPayment(clientSecret: string): Promise<PaymentIntent> {
  const id = idOf(clientSecret)
  const address = `https://api.stripe.com/v1/payment_intents/${id}?client_secret=${clientSecret}`
  const response = await within(
    patience,
    fetch(address, { headers: { Authorization: `Bearer ${key}` } }),
  )
  if (!response.ok) throw new Error(`The card provider answered with ${response.status}`)
  const { status } = await response.json()
  return { id, status: inWordsOfKit(status) }
}

const idOf = (clientSecret: string) => clientSecret.replace(/_secret_.*/, '')

/** "RequiresCapture" for "requires_capture". */
const inWordsOfKit = (status: string) =>
  status.replace(/(?:^|_)(.)/g, (_, letter: string) => letter.toUpperCase())

const styles = StyleSheet.create({
  field: { width: '100%', height: 50 },
})

import {
  CardField as KitField,
  confirmPayment,
  handleURLCallback,
  retrievePaymentIntent,
  StripeProvider,
} from '@stripe/stripe-react-native'
import Constants from 'expo-constants'
import { addEventListener } from 'expo-linking'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import type { BillingDetails, CardFieldProps, CardKitProps, PaymentIntent } from './cardTypes'

const [urlScheme] = [Constants.expoConfig?.scheme].flat()

/**
 * Stands around the card field. A bank may check a payment on a page of its own (3-D Secure), which
 * ends with a link into the app: the kit needs that link to close the page and go on.
 */
export function CardKit({ publishableKey, children }: CardKitProps) {
  useEffect(() => {
    const links = addEventListener('url', ({ url }) => void handleURLCallback(url))
    return () => links.remove()
  }, [])

  return (
    <StripeProvider publishableKey={publishableKey} urlScheme={urlScheme}>
      {children}
    </StripeProvider>
  )
}

/** Keeps the card to itself: the app learns only whether it is complete. */
export function CardField({ placeholders, look, onChange }: CardFieldProps) {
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
  const { paymentIntent } = await confirmPayment(clientSecret, {
    paymentMethodType: 'Card',
    paymentMethodData: { billingDetails },
  })
  // The kit's errors are the same for a refused card and for an answer that was lost on its way.
  return paymentIntent ?? lookUpCardPayment(clientSecret)
}

/** How a payment stands with the card provider. */
export async function lookUpCardPayment(clientSecret: string): Promise<PaymentIntent> {
  const { paymentIntent, error } = await retrievePaymentIntent(clientSecret)
  if (error) throw new Error(error.message)
  return paymentIntent
}

const styles = StyleSheet.create({
  field: { width: '100%', height: 50 },
})

import type { ReactElement, ReactNode } from 'react'

export interface CardKitProps {
  publishableKey: string
  children: ReactElement
  /** Stands in place of the children when the kit has not started. `start` tries once more. */
  failure: (error: Error, start: () => Promise<void>) => ReactNode
}

export interface CardFieldProps {
  placeholders: Record<'number' | 'expiration' | 'cvc', string>
  look: {
    backgroundColor: string
    borderWidth: number
    borderColor: string
    borderRadius: number
    cursorColor: string
    fontFamily: string
    fontSize: number
    placeholderColor: string
    textColor: string
    textErrorColor: string
  }
  onChange: (isComplete: boolean) => void
  /** Of two open screens, the one above has the higher place. */
  placeOfScreen: number
}

export interface BillingDetails {
  name: string
  email: string
  phone: string
  address: Record<'line1' | 'line2' | 'postalCode' | 'city' | 'state' | 'country', string>
}

/** One payment as the card provider knows it. */
export interface PaymentIntent {
  id: string
  /** Such as "Succeeded", or "RequiresPaymentMethod" after a card was declined. */
  status: string
}

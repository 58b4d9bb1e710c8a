import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { type PaymentMethod } from '#/rooms/form/paymentChoices'
import { CustomText } from '#/ui/CustomText'
import { messages } from './messages'

export interface MethodExplanation {
  title: MessageDescriptor
  texts: MessageDescriptor[]
}

interface MethodLook {
  /** What a screen reader calls the button. */
  name: MessageDescriptor
  /** What the button shows. */
  Brand: () => ReactNode
  /** What stands below the buttons once it is chosen. */
  explain: (payDepositOnly: boolean) => MethodExplanation[]
}

export const methodLooks: Record<PaymentMethod, MethodLook> = {
  DIRECT_PAYMENT: {
    name: messages.bankTransfer,
    Brand: BankTransferName,
    explain: (payDepositOnly) =>
      payDepositOnly
        ? [
            {
              title: messages.bankTransferTitle,
              texts: [messages.bankTransferText1, messages.bankTransferText2],
            },
            {
              title: messages.bankTransferOutstandingBalanceTitle,
              texts: [messages.bankTransferOutstandingBalanceText],
            },
          ]
        : [{ title: messages.bankTransferTitle, texts: [messages.bankTransferText2] }],
  },
  STRIPE: {
    name: messages.stripeTitle,
    Brand: CardBrands,
    explain: () => [{ title: messages.stripeTitle, texts: [messages.stripeDescription] }],
  },
  PAYPAL: {
    name: messages.paypalTitle,
    Brand: PayPalBrand,
    explain: () => [{ title: messages.paypalTitle, texts: [messages.paypalDescription] }],
  },
}

function BankTransferName() {
  const localize = useLocalize()
  return <CustomText text={localize(messages.bankTransfer)} fontType="semiBold" size="small" />
}

const cardBrands = [
  require('../../../assets/images/payment_mastercard.webp'),
  require('../../../assets/images/payment_visa.webp'),
  require('../../../assets/images/payment_amex.webp'),
]

function CardBrands() {
  return cardBrands.map((source, index) => (
    <Image key={index} source={source} style={styles.card} accessibilityLabel="" />
  ))
}

const payPalBlue = '#003087'

function PayPalBrand() {
  return (
    <>
      <Image
        source={require('../../../assets/images/paypal.webp')}
        style={styles.payPal}
        accessibilityLabel=""
      />
      <CustomText text="PayPal" color={payPalBlue} fontType="bold" />
    </>
  )
}

const styles = StyleSheet.create({
  card: { width: 36, height: 24 },
  payPal: { width: 24, height: 24 },
})

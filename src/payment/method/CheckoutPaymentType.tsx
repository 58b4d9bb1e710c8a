import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useGetStripeSessionApiKeyQuery } from '#/booking_operations/GetStripeSessionApiKeyQuery'
import { CheckoutCard } from '#/checkout/CheckoutCard'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CardKit } from '#/platform/card/cardKit'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { DepositChoice, type DepositChoiceProps } from './DepositChoice'
import { messages } from './messages'
import { PaymentMethodButtons } from './PaymentMethodButtons'
import { type PaymentMethod, type PaymentType } from './paymentType'
import { StripePaymentBlock, type StripePaymentBlockProps } from './StripePaymentBlock'

interface Props extends DepositChoiceProps, StripePaymentBlockProps {
  paymentType: PaymentType
  setPaymentType: (paymentType: PaymentMethod) => void
  /** At least one. */
  offeredMethods: PaymentMethod[]
  isDepositPaymentPossible: boolean
}

/** How much is paid now, and with what. */
export function CheckoutPaymentType(props: Props) {
  const { paymentType, setPaymentType, offeredMethods, payDepositOnly, isAurelis } = props
  const localize = useLocalize()
  return (
    <QueryView result={useGetStripeSessionApiKeyQuery()}>
      {({ user }) => (
        <CardKit publishableKey={user.auth.payment.stripeApiKey}>
          <CheckoutCard title={localize(messages.paymentOptions)}>
            {props.isDepositPaymentPossible && <DepositChoice {...props} />}
            <PaymentMethodButtons
              methods={offeredMethods}
              chosen={paymentType}
              onPress={setPaymentType}
              isAurelis={isAurelis}
            />
            {paymentType === 'STRIPE' && (
              <>
                <Explanation title={messages.stripeTitle} texts={[messages.stripeDescription]} />
                <StripePaymentBlock {...props} />
              </>
            )}
            {paymentType === 'PAYPAL' && (
              <Explanation title={messages.paypalTitle} texts={[messages.paypalDescription]} />
            )}
            {paymentType === 'DIRECT_PAYMENT' && <BankTransfer payDepositOnly={payDepositOnly} />}
          </CheckoutCard>
        </CardKit>
      )}
    </QueryView>
  )
}

function BankTransfer({ payDepositOnly }: Pick<Props, 'payDepositOnly'>) {
  return (
    <>
      <Explanation
        title={messages.bankTransferTitle}
        texts={[
          ...(payDepositOnly ? [messages.bankTransferText1] : []),
          messages.bankTransferText2,
        ]}
      />
      {payDepositOnly && (
        <Explanation
          title={messages.bankTransferOutstandingBalanceTitle}
          texts={[messages.bankTransferOutstandingBalanceText]}
        />
      )}
    </>
  )
}

function Explanation({ title, texts }: { title: MessageDescriptor; texts: MessageDescriptor[] }) {
  const localize = useLocalize()
  return (
    <View style={styles.explanation}>
      <CustomText role="heading" aria-level={3} text={localize(title)} fontType="semiBold" />
      {texts.map((text) => (
        <CustomText key={text.id} text={localize(text)} size="small" />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  explanation: { gap: Sizes.gutter / 4, marginTop: Sizes.gutter / 4 },
})

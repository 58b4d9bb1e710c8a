import { StyleSheet, View } from 'react-native'
import { ErrorHandler } from '#/api/ErrorHandler'
import { QueryView } from '#/api/QueryView'
import { useGetStripeSessionApiKeyQuery } from '#/booking_operations/GetStripeSessionApiKeyQuery'
import { CheckoutCard } from '#/checkout/CheckoutCard'
import { useLocalize } from '#/i18n/localization'
import { CardKit } from '#/platform/card/cardKit'
import { type PaymentMethod } from '#/rooms/form/paymentChoices'
import { CustomText } from '#/ui/CustomText'
import { NamedField } from '#/ui/forms/FormScrollView'
import { Sizes } from '#/ui/theme'
import { cardBlock } from './cardBlock'
import { DepositChoice, type DepositChoiceProps } from './DepositChoice'
import { messages } from './messages'
import { type MethodExplanation, methodLooks } from './methodLooks'
import { PaymentMethodButtons } from './PaymentMethodButtons'
import { type PaymentType } from './paymentType'
import { StripePaymentBlock, type StripePaymentBlockProps } from './StripePaymentBlock'

interface Props extends DepositChoiceProps, StripePaymentBlockProps {
  paymentType: PaymentType
  setPaymentType: (paymentType: PaymentMethod) => void
  isDepositPaymentPossible: boolean
}

/** How much is paid now, and with what. */
export function CheckoutPaymentType(props: Props) {
  const { paymentType, setPaymentType, offeredMethods, payDepositOnly, isAurelis } = props
  const localize = useLocalize()
  const stripeKey = useGetStripeSessionApiKeyQuery()
  return (
    <CheckoutCard title={localize(messages.paymentOptions)}>
      {props.isDepositPaymentPossible && <DepositChoice {...props} />}
      <PaymentMethodButtons
        methods={offeredMethods}
        chosen={paymentType}
        onPress={setPaymentType}
        isAurelis={isAurelis}
      />
      {paymentType !== 'INGENICO' &&
        methodLooks[paymentType]
          .explain(payDepositOnly)
          .map((explanation) => <Explanation key={explanation.title.id} {...explanation} />)}
      {paymentType === 'STRIPE' && (
        <NamedField name={cardBlock}>
          <QueryView result={stripeKey}>
            {({ user }) => (
              <CardKit
                publishableKey={user.auth.payment.stripeApiKey}
                failure={(error, start) => (
                  <ErrorHandler error={error} refetch={start} context="CardKit" />
                )}
              >
                <StripePaymentBlock {...props} />
              </CardKit>
            )}
          </QueryView>
        </NamedField>
      )}
    </CheckoutCard>
  )
}

function Explanation({ title, texts }: MethodExplanation) {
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

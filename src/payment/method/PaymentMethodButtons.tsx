import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'
import { optionFrame } from './optionFrame'
import { type PaymentMethod, type PaymentType } from './paymentType'

interface Props {
  methods: PaymentMethod[]
  chosen: PaymentType
  onPress: (method: PaymentMethod) => void
  isAurelis: boolean
}

const names = {
  DIRECT_PAYMENT: messages.bankTransfer,
  STRIPE: messages.stripeTitle,
  PAYPAL: messages.paypalTitle,
}

export function PaymentMethodButtons({ methods, chosen, onPress, isAurelis }: Props) {
  const localize = useLocalize()
  const question = localize(messages.paymentMethod)
  return (
    <>
      <CustomText text={question} fontType="semiBold" size="small" />
      <View role="radiogroup" aria-label={question} style={styles.row}>
        {methods.map((method) => (
          <Choice
            key={method}
            role="radio"
            aria-label={localize(names[method])}
            isSelected={method === chosen}
            onPress={() => onPress(method)}
            style={[styles.button, optionFrame(method === chosen, isAurelis)]}
          >
            {method === 'DIRECT_PAYMENT' && (
              <CustomText text={localize(messages.bankTransfer)} fontType="semiBold" size="small" />
            )}
            {method === 'STRIPE' && <CardBrands />}
            {method === 'PAYPAL' && <PayPalBrand />}
          </Choice>
        ))}
      </View>
    </>
  )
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
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Sizes.gutter / 2 },
  button: {
    flexGrow: 1,
    flexBasis: 140,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: Sizes.gutter / 2,
  },
  card: { width: 36, height: 24 },
  payPal: { width: 24, height: 24 },
})

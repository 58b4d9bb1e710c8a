import { StyleSheet, View } from 'react-native'
import { type Price } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { type PaymentMethod } from '#/rooms/form/paymentChoices'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { RadioButton } from '#/ui/choices/RadioButton'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { optionFrame } from './optionFrame'

export interface DepositChoiceProps {
  depositPrice: Price
  fullPrice: Price
  payDepositOnly: boolean
  setPayDepositOnly: (payDepositOnly: boolean) => void
  isAurelis: boolean
  /** At least one. */
  offeredMethods: PaymentMethod[]
}

const tilesFor = (offeredMethods: PaymentMethod[]) => [
  {
    isDeposit: true,
    title: messages.depositOnly,
    text: offeredMethods.includes('DIRECT_PAYMENT')
      ? messages.depositOnlyText
      : messages.depositDueNow,
    amountLine: messages.depositOnlyAdditionalText,
  },
  {
    isDeposit: false,
    title: messages.fullPayment,
    text: messages.fullPaymentText,
    amountLine: messages.fullPaymentAdditionalText,
  },
]

export function DepositChoice({
  depositPrice,
  fullPrice,
  payDepositOnly,
  setPayDepositOnly,
  isAurelis,
  offeredMethods,
}: DepositChoiceProps) {
  const localize = useLocalize()
  return (
    <View role="radiogroup" aria-label={localize(messages.paymentOptions)} style={styles.tiles}>
      {tilesFor(offeredMethods).map(({ isDeposit, title, text, amountLine }) => {
        const isSelected = isDeposit === payDepositOnly
        const { priceDisplay } = isDeposit ? depositPrice : fullPrice
        const amount = (
          <CustomText key="amount" text={priceDisplay} fontType="semiBold" size="small" />
        )
        return (
          <Choice
            key={title.id}
            role="radio"
            isSelected={isSelected}
            onPress={() => setPayDepositOnly(isDeposit)}
            style={[styles.tile, optionFrame(isSelected, isAurelis)]}
          >
            <RadioButton
              isSelected={isSelected}
              selectedColor={isAurelis ? Colors.darkGreyCb : Colors.greenQn}
            />
            <View style={styles.texts}>
              <CustomText text={localize(title)} fontType="semiBold" />
              <CustomText text={localize(text)} size="smaller" />
              <CustomText size="small">{localize(amountLine, { amount })}</CustomText>
            </View>
          </Choice>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { gap: Sizes.gutter / 2 },
  tile: { flexDirection: 'row', gap: Sizes.gutter * 0.75, padding: Sizes.gutter * 0.75 },
  texts: { flex: 1, gap: Sizes.gutter / 4 },
})

import { StyleSheet, View } from 'react-native'
import { CheckoutCard } from '#/checkout/CheckoutCard'
import { Price } from '#/display/price/Price'
import { useLocalize } from '#/i18n/localization'
import { type EPaymentBalance } from '#/rooms/form/paymentChoices'
import { Checkmark } from '#/ui/choices/Checkmark'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type Balances, ePaymentBalances } from './balances'
import { messages } from './messages'

interface Props {
  balances: Balances
  applied: readonly EPaymentBalance[]
  onToggle: (balance: EPaymentBalance) => void
}

/** A row for each balance that can pay. That of the eVoucher stays also when it is empty. */
export function EpaymentMethodsBlock({ balances, applied, onToggle }: Props) {
  const localize = useLocalize()
  const rows = ePaymentBalances.filter((name) => name === 'qrbVoucher' || balances[name].value)
  return (
    <CheckoutCard title={localize(messages.ePaymentTitle)}>
      <CustomText text={localize(messages.ePaymentText)} size="small" />
      {rows.map((name) => {
        const isSelected = applied.includes(name)
        const isEmpty = balances[name].value === 0
        const color = isEmpty ? Colors.textGreyLight : Colors.textGreyDark
        return (
          <Choice
            key={name}
            role="checkbox"
            isSelected={isSelected}
            disabled={isEmpty}
            onPress={() => onToggle(name)}
            style={[styles.row, isSelected && styles.selected, isEmpty && styles.empty]}
          >
            <Checkmark theme="dark" isSelected={isSelected} isDisabled={isEmpty} />
            <View style={styles.texts}>
              <CustomText
                text={localize(messages[`${name}Title`])}
                color={color}
                fontType="semiBold"
                size="small"
              />
              <CustomText color={color} size="small">
                {`${localize(messages.saldo).trim()} `}
                <Price
                  priceDisplay={balances[name].priceDisplay}
                  textColor={isEmpty ? color : Colors.greenyBlue}
                  textSize="small"
                />
              </CustomText>
            </View>
          </Choice>
        )
      })}
    </CheckoutCard>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter * 0.75,
    padding: Sizes.gutter * 0.75,
    borderWidth: 1,
    borderRadius: Sizes.inputBorderRadius,
    borderColor: Colors.lightGrey,
  },
  selected: { borderColor: Colors.greenyBlue, backgroundColor: Colors.lightGreenyBlue },
  empty: { backgroundColor: Colors.lightestGrey },
  texts: { flex: 1 },
})

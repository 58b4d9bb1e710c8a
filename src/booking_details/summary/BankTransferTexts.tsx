/*
 * Tells the customer how to pay by bank transfer: the amount, the account, the reference and what
 * happens after payment. The account comes from the app's configuration, while amount and booking
 * number come from the caller, which decides whether a transfer is due at all.
 */
import { View } from 'react-native'
import { config } from '#/config'
import type { Price } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { InfoText } from '#/ui/InfoBox'
import { parseNbsp } from '#/ui/parseNbsp'
import { messages } from './messages'

interface Props {
  /**
   * Shown as given, with no check for zero or for payments already made; getAmountToTransfer
   * settles that beforehand.
   */
  amount: Price
  bookingNumber: string
}

export function BankTransferTexts({ amount, bookingNumber }: Props) {
  const localize = useLocalize()
  // For the default text; the catalogs name these settings themselves.
  const account = {
    accountHolder: config.AURELIS_BANK_ACCOUNT_HOLDER,
    iban: config.AURELIS_BANK_IBAN,
    bic: config.AURELIS_BANK_BIC,
  }
  // Account and payment reference are selectable so that they can be copied into a banking app.
  // The reference is the booking number.
  return (
    <>
      <InfoText
        text={localize(messages.depositPayableInfoAmountToTransfer, {
          price: parseNbsp(amount.priceDisplay),
        })}
      />
      <View>
        <InfoText
          text={localize(messages.depositPayableInfoBAnkAccountAurelis, account)}
          selectable
        />
        <InfoText
          text={localize(messages.depositPayableInfoPaymentReferenceAurelis, {
            paymentReference: bookingNumber,
          })}
          selectable
        />
      </View>
      <InfoText text={localize(messages.depositPayableInfoConfirmaionInfoAurelis)} />
    </>
  )
}

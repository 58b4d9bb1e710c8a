import { useEffect, useEffectEvent, useId, useState } from 'react'
import {
  type Discount,
  type QzVoucherInfo,
} from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { CheckoutCard } from '#/checkout/CheckoutCard'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { type PaymentChoices } from '#/rooms/form/paymentChoices'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { animateLayout } from '#/ui/animateLayout'
import { CustomText } from '#/ui/CustomText'
import { labelledBy } from '#/ui/forms/FormFieldFrame'
import { TextButton } from '#/ui/TextButton'
import { type AnswerStatus } from '#/api/useLatestAnswer'
import { CodeEntry, type CodeStatus } from './CodeEntry'
import { messages } from './messages'

interface Props {
  /** Of the last calculation. It judges the code only while it is the current one. */
  bookingDiscount: Discount | null
  calculationStatus: AnswerStatus
  recalculate: () => void
  voucherCode: PaymentChoices['voucherCode']
  setVoucherCode: (voucherCode: PaymentChoices['voucherCode']) => void
}

/** The code is checked by having the price calculated with it. One that is refused is withdrawn. */
export function VoucherCodeBlock(props: Props) {
  const localize = useLocalize()
  const { campaignIsActive } = useLocalConfiguration()
  const textId = useId()
  return (
    <CheckoutCard title={localize(messages.voucherTitle)}>
      <CustomText
        id={textId}
        text={localize(campaignIsActive ? messages.activeCampaignText : messages.voucherText)}
        size="small"
      />
      {!campaignIsActive && <VoucherCode {...props} labelId={textId} />}
    </CheckoutCard>
  )
}

type Verdict = { kind: 'applied'; code: string } | { kind: 'wrongCode'; discount: Discount | null }

function VoucherCode({
  bookingDiscount,
  calculationStatus,
  recalculate,
  voucherCode: { text, isApplied },
  setVoucherCode,
  labelId,
}: Props & { labelId: string }) {
  const localize = useLocalize()
  const [verdict, setVerdict] = useState<Verdict>()

  const isJudged = isApplied && calculationStatus === 'current'
  const acceptedCode = bookingDiscount?.qzVoucherPrice?.value && bookingDiscount.qzVoucherCode
  if (isJudged && acceptedCode && verdict?.kind !== 'applied') {
    setVerdict({ kind: 'applied', code: acceptedCode })
  }
  if (isJudged && !acceptedCode && verdict?.kind !== 'wrongCode') {
    setVerdict({ kind: 'wrongCode', discount: bookingDiscount })
  }

  const withdraw = useEffectEvent(() => setVoucherCode({ text, isApplied: false }))
  useEffect(() => {
    if (verdict?.kind === 'wrongCode') withdraw()
  }, [verdict])

  const applyVoucherCode = (typed: string) => {
    const code = typed.toUpperCase()
    if (isApplied && code === text) recalculate()
    else setVoucherCode({ text: code, isApplied: true })
  }
  const startOver = (newText: string) => {
    if (verdict) animateLayout()
    setVerdict(undefined)
    setVoucherCode({ text: newText, isApplied: false })
  }

  const isAwaited = isApplied && calculationStatus === 'pending'
  const status: CodeStatus = verdict?.kind ?? (isAwaited ? 'verificationInProgress' : 'notApplied')
  return (
    <>
      <CodeEntry
        code={verdict?.kind === 'applied' ? verdict.code : text}
        status={status}
        onChangeText={startOver}
        onSubmit={applyVoucherCode}
        buttonText={localize(messages.applyButtonText)}
        errorText={verdict?.kind === 'wrongCode' ? reasonOf(verdict.discount, localize) : ''}
        placeholder={localize(messages.inputPlaceholder)}
        aria-label={localize(messages.voucherText)}
        {...labelledBy(labelId)}
        autoCapitalize="characters"
      />
      {status === 'applied' && (
        <TextButton
          align="flex-start"
          text={localize(messages.deleteButtonText)}
          onPress={() => startOver('')}
        />
      )}
    </>
  )
}

const reasons: Record<QzVoucherInfo, MessageDescriptor> = {
  NOT_COMBINABLE_VOUCHER_CODE: messages.errorMessageNotCombinable,
  ALREADY_USED_VOUCHER_CODE: messages.errorMessageAlreadyUsed,
  INACTIVE_VOUCHER_CODE: messages.errorMessageInactiveVoucher,
  INVALID_VOUCHER_CODE: messages.errorMessageInvalidCode,
  MINIMUM_PRICE_NOT_REACHED_FOR_VOUCHER_CODE: messages.errorMessageMinPrice,
}

function reasonOf(discount: Discount | null, localize: ReturnType<typeof useLocalize>) {
  const warning = discount?.calculationWarning?.qzVoucher
  const reason = warning ? reasons[warning] : messages.errorMessage
  if (reason !== messages.errorMessageMinPrice) return localize(reason)
  const minPrice = discount?.qzVoucherMinPrice?.priceDisplay
  return minPrice ? localize(reason, { minPrice }) : localize(messages.errorMessage)
}

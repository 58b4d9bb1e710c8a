import { useEffect, useEffectEvent, useRef } from 'react'
import { type ScrollViewProps, StyleSheet, View } from 'react-native'
import { combine, type LatestAnswer } from '#/api/useLatestAnswer'
import { CheckInPassed } from '#/checkout/CheckInPassed'
import { CheckoutCompleteSection } from '#/checkout/completion/CheckoutCompleteSection'
import { ErrorBlock } from '#/checkout/ErrorBlock'
import { CheckoutAskQuestion } from '#/checkout/form/CheckoutAskQuestion'
import { messages } from '#/checkout/messages'
import { CheckoutPropertyDetails } from '#/checkout/summary/CheckoutPropertyDetails'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { type EPaymentBalance } from '#/rooms/form/paymentChoices'
import { type SetRoomsSelections } from '#/rooms/selection/roomsSelections'
import { useHasCheckInPassed } from '#/search/stay'
import { toggled } from '#/ui/choices/toggled'
import { type FormScroller, FormScrollView } from '#/ui/forms/FormScrollView'
import { useHeldForm } from '#/ui/forms/heldForm'
import { BottomBar } from '#/ui/frames/BottomBar'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { TextButton } from '#/ui/TextButton'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { EpaymentMethodsBlock } from './balances/EpaymentMethodsBlock'
import { VoucherCodeBlock } from './balances/VoucherCodeBlock'
import { CompletionModal } from './complete/CompletionModal'
import { useCompleteButton } from './complete/useCompleteButton'
import { isUnderWay } from './complete/useCompletion'
import { DealChoice } from './deals/DealChoice'
import { messages as dealMessages } from './deals/messages'
import { CheckoutPaymentType } from './method/CheckoutPaymentType'
import { OfferTerms } from './notes/OfferTerms'
import { AwaitedAnswer, FailedAnswer } from './price/AwaitedAnswer'
import { PurchaseSummary } from './price/PurchaseSummary'
import { useQuote } from './price/useQuote'
import { useRenewedChoice } from './price/useRenewedChoice'
import { useRiseOfPrice } from './price/useRiseOfPrice'
import { type Means, type Purchase } from './purchase'

interface Props {
  purchase: Purchase
  setRoomsSelections: SetRoomsSelections
  means: Means
  /** Whether the means are up to date. */
  checks: LatestAnswer<never>
  isPriceDealEnabled: boolean
  reloadBalances: () => void
  scrollProps: ScrollViewProps
}

/** The choices, the price that follows from them, and the button that pays it. */
export function PaymentForm({
  purchase,
  setRoomsSelections,
  means,
  checks,
  scrollProps,
  ...screen
}: Props) {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const list = useRef<FormScroller>(null)
  const quote = useQuote(purchase, means, screen.isPriceDealEnabled)
  const button = useCompleteButton({ ...screen, purchase, means, quote, list })
  const { property, dates, zantorOfferSelection } = purchase
  const { calculation, appliedBalances } = quote
  const { completion, validators, setValidators } = button
  const hasCheckInPassed = useHasCheckInPassed(dates)
  const isPaying = completion.kind !== 'idle'
  useHeldForm(isPaying)
  const isPriceCurrent = !isPaying && quote.status === 'current'
  const total = isPriceCurrent ? calculation?.bookingTotalPrice : undefined
  const choice = useRenewedChoice(purchase, setRoomsSelections, total)
  const price = combine([checks, quote, choice])
  useRiseOfPrice({
    purchase,
    quote,
    isSettled: price.status === 'current',
    completion,
    onRise: () => hasCheckInPassed || button.send({ type: 'priceRose' }),
  })
  const { newTerms, forgetNewTerms } = choice
  const tellOfNewTerms = useEffectEvent(() => {
    if (!newTerms || hasCheckInPassed) return
    // Another dialog may have come first. These then wait for its end.
    if (completion.kind === 'idle') button.send({ type: 'termsChanged', changes: newTerms })
    if (completion.kind === 'termsChanged') forgetNewTerms()
  })
  useEffect(() => tellOfNewTerms(), [newTerms, completion.kind])

  if (hasCheckInPassed && !isPaying) return <CheckInPassed />
  // The price of a room is asked for by the step before.
  if (quote.lacksRoomPrice) return <AwaitedAnswer status="failed" askAgain={goBack} />
  if (!calculation) {
    return (
      <AwaitedAnswer {...price}>
        {quote.isReduced && (
          <TextButton
            text={localize(dealMessages.bookNormalPriceChoice)}
            onPress={quote.chooseNormalPrice}
          />
        )}
      </AwaitedAnswer>
    )
  }

  const toggleBalance = (name: EPaymentBalance) =>
    quote.choose({ appliedBalances: toggled(appliedBalances, name) })

  return (
    <>
      <FormScrollView
        {...scrollProps}
        ref={list}
        testID="CheckoutDetailsPaymentScreen.scrollView"
        showsVerticalScrollIndicator={false}
        footer={
          price.status === 'failed' && (
            <BottomBar>
              <FailedAnswer askAgain={price.askAgain} />
            </BottomBar>
          )
        }
      >
        <View style={styles.blocks}>
          {means.kelmoraPspAvailable && !means.otherMethodAvailable && (
            <ErrorBlock text={localize(messages.paymentMethodsOnlyEvoucherAvailable)} />
          )}
          <CheckoutPropertyDetails property={property} />
          {validators.hasErrors && <ErrorBlock text={localize(messages.mainError)} />}
          <DealChoice
            deal={quote.deal}
            isChosen={quote.isDealChosen}
            onChoose={(wantsDeal) => quote.choose({ wantsDeal })}
            purchase={purchase}
            calculation={calculation}
            balances={quote.balances}
          />
          {zantorOfferSelection ? (
            <>
              <OfferTerms offer={zantorOfferSelection.offer} />
              <VoucherCodeBlock
                bookingDiscount={calculation.bookingDiscount}
                calculationStatus={quote.status}
                recalculate={quote.askAgain}
                voucherCode={quote.voucherCode}
                setVoucherCode={(voucherCode) => quote.choose({ voucherCode })}
              />
            </>
          ) : (
            <CheckoutAskQuestion
              fromDate={dayjs(dates.checkIn)}
              checkInTime={property.voyaroProperty?.checkinTime}
            />
          )}
          {quote.areBalancesOffered && (
            <EpaymentMethodsBlock
              balances={quote.balances}
              applied={appliedBalances}
              onToggle={toggleBalance}
            />
          )}
          <PurchaseSummary
            purchase={purchase}
            calculation={calculation}
            isDepositPaymentPossible={quote.isDepositPaymentPossible}
            payDepositOnly={quote.payDepositOnly}
          />
          {quote.offeredMethods.length > 0 && (
            <CheckoutPaymentType
              paymentType={quote.paymentType}
              setPaymentType={(method) => quote.choose({ method })}
              offeredMethods={quote.offeredMethods}
              isDepositPaymentPossible={quote.isDepositPaymentPossible}
              depositPrice={calculation.depositPrice}
              fullPrice={calculation.bookingFinalPrice}
              payDepositOnly={quote.payDepositOnly}
              setPayDepositOnly={(payDepositOnly) => quote.choose({ payDepositOnly })}
              setCreditCardData={button.setCreditCardData}
              validators={validators}
              setValidators={setValidators}
              isAurelis={property.aurelis && !zantorOfferSelection}
            />
          )}
          {button.press ? (
            <CheckoutCompleteSection
              validators={validators}
              setValidators={setValidators}
              completeBookingDisabled={isPaying || price.status !== 'current' || button.isOff}
              onCompleteBookingPress={button.press}
              noCbAndPjTermsAcceptanceNeeded={button.noCbAndPjTermsAcceptanceNeeded}
              isAurelis={property.aurelis}
              testIDPrefix="CheckoutDetailsPaymentScreen"
              showCompleteBookingButton
              isPaymentStep
            />
          ) : (
            !quote.areBalancesOffered && (
              <ErrorBlock text={localize(messages.paymentMethodsNotAvailable)} />
            )
          )}
        </View>
        {!isPaying && price.status === 'pending' && <View style={styles.veil} />}
      </FormScrollView>
      {isUnderWay(completion) && (
        <View style={styles.indicator}>
          <LoadingIndicator />
        </View>
      )}
      <CompletionModal
        completion={completion}
        send={button.send}
        onModalHide={button.onModalHide}
      />
    </>
  )
}

const styles = StyleSheet.create({
  blocks: {
    ...Elements.column,
    gap: Sizes.gutter,
    padding: Sizes.gutter,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter,
    paddingBottom: Sizes.gutter * 2,
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white, opacity: 0.5 },
  indicator: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})

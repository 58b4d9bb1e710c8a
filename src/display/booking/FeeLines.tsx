/*
 * Splits the fees of a booking into those inside the price and those paid at the property, and
 * draws each as a price line. Both components take the full list and filter it with the same test
 * in opposite ways, so a fee appears in exactly one of them. The fees inside the price can also
 * open a dialog that explains taxes and fees, whose open state is held there.
 */
import { Fragment, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors } from '#/ui/theme'
import type { BookingFee } from './bookingData'
import { InfoIcon } from './InfoIcon'
import { messages } from './messages'
import { PriceLine } from './PriceLine'

interface Props {
  fees: BookingFee[]
}

/** The fees that are part of the price, and what "Taxes and fees" stands for. */
export function FeesWithinPrice({ fees }: Props) {
  const localize = useLocalize()
  const [isExplained, setIsExplained] = useState(false)
  // Given a sales tax and a city tax, only the sales tax stays here; the city tax belongs to
  // FeesDueAtProperty.
  const shownFees = fees.filter(({ feeType }) => !isDueAtProperty(feeType))
  // The dialog explains this one type, so without it the lines are plain and no dialog is mounted.
  const hasExplanation = shownFees.some(({ feeType }) => feeType === 'TAX_AND_SERVICE_FEE')

  return (
    <>
      {shownFees.map(({ feeType, amount }, index) => {
        const line = (
          <PriceLine label={<FeeLabel feeType={feeType} />} amount={amount.priceDisplay} />
        )
        // Once there is an explanation, every line here opens it, a sales tax included, though
        // only the explained fee carries the icon. The index serves as key because the list may
        // hold the same fee type twice.
        return hasExplanation ? (
          <Pressable
            key={index}
            role="button"
            onPress={() => setIsExplained(true)}
            hitSlop={12}
            style={({ pressed }) => pressed && styles.pressed}
          >
            {line}
          </Pressable>
        ) : (
          <Fragment key={index}>{line}</Fragment>
        )
      })}
      {hasExplanation && (
        <CustomModal
          isVisible={isExplained}
          onRequestClose={() => setIsExplained(false)}
          title={
            <CustomText
              role="heading"
              aria-level={2}
              text={localize(messages.taxesAndFees)}
              fontType="semiBold"
              size="small"
            />
          }
          content={<CustomText text={localize(messages.taxesAndFeesInfo)} size="smaller" />}
          buttons={[
            <ModalButton
              key="close"
              text={localize(messages.closeTaxesAndFees)}
              onPress={() => setIsExplained(false)}
            />,
          ]}
        />
      )}
    </>
  )
}

/**
 * The icon is nested in the text so that it follows the last word of the label.
 */
function FeeLabel({ feeType }: Pick<BookingFee, 'feeType'>) {
  return (
    <CustomText size="small">
      {useLocalize()(feeLabels[feeType])}
      {feeType === 'TAX_AND_SERVICE_FEE' && <InfoIcon />}
    </CustomText>
  )
}

/** The fees that are paid on arrival, besides the price. */
export function FeesDueAtProperty({ fees }: Props) {
  const localize = useLocalize()
  // An empty list, or one without such fees, gives an empty array and so renders nothing.
  return fees
    .filter(({ feeType }) => isDueAtProperty(feeType))
    .map(({ feeType, amount }, index) => (
      <PriceLine
        key={index}
        label={localize(feeLabels[feeType])}
        amount={amount.priceDisplay}
        textSize="smaller"
        textColor={Colors.textGreyLight}
      />
    ))
}

/**
 * Needs an entry for every fee type, as both components look their labels up here without a
 * fallback.
 */
const feeLabels = {
  SALES_TAX: messages.salesTaxes,
  CITY_TAX: messages.cityTax,
  MANDATORY_TAX: messages.mandatoryTax,
  RESORT_FEE: messages.resortTax,
  TAX_AND_SERVICE_FEE: messages.taxesAndFees,
}

export function isDueAtProperty(feeType: BookingFee['feeType']) {
  // Defined by exclusion: city tax, mandatory tax and resort fee are due at the property, and so
  // would be any type added later. A new fee that is part of the price has to be named here, or it
  // moves to the other list.
  return feeType !== 'SALES_TAX' && feeType !== 'TAX_AND_SERVICE_FEE'
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
})

/*
 * Chooses one of three ways to show what a booking cost, and the first that applies wins: a deal
 * with Nivolets, a deal with a tessarin price, or a plain price. The two deals return early and
 * show no cashback; only the plain price can carry the cashback badge. The amounts are read from
 * ready totals, and nothing is added or subtracted here.
 */
import { View } from 'react-native'
import { BenefitDealSummary } from '../price/BenefitDealSummary'
import { CashbackValueBadge } from '../price/CashbackValueBadge'
import { Price } from '../price/Price'
import { PriceDealSummary } from '../price/PriceDealSummary'
import type { Price as PriceRecord } from '../priceFields'
import type { BookedProperty, BookingPriceCalculation } from './bookingData'

interface PricedBooking {
  isPast: boolean
  isCancelled: boolean
  staticPropertyData: Pick<BookedProperty, 'aurelis' | 'cashbackInfo'>
  cashbackPrice: PriceRecord
  cashbackPointsDisplay: string | null
  price: PriceRecord | null
  bookingPriceCalculation: Pick<
    BookingPriceCalculation,
    'bookingFinalPrice' | 'bookingDiscount'
  > | null
}

interface Props {
  booking: PricedBooking
  /** The user's account is connected to the cashback programme. */
  hasCashbackConnection: boolean
}

/** What a booking cost in money and in points or vouchers, and the cashback that the stay brought. */
export function BookingPriceSummary({ booking, hasCashbackConnection }: Props) {
  const { staticPropertyData: property, bookingPriceCalculation: calculation } = booking
  const discount = calculation?.bookingDiscount

  // Must come before the tessarin check, because a booking can have both. With 200 Nivolets and a
  // tessarin price of 50 the summary reads "€ 300 + 200" and leaves the 50 out.
  if (discount && discount.nivolets > 0) {
    return (
      <PriceDealSummary
        {...dealLook}
        price={discount.bookingTotalMinusPjAndQzVoucherPrice}
        nivolets={discount.nivolets}
        isAurelisDeal={discount.dealClient === 'AURELIS' || property.aurelis}
      />
    )
  }
  if (discount && discount.tessarinPrice.value > 0) {
    return (
      <BenefitDealSummary
        {...dealLook}
        price={discount.bookingTotalMinusVjAndQzVoucherPrice}
        separateTessarinPrice={discount.tessarinPrice}
      />
    )
  }

  // A discount object counts even when all its parts are zero: its total of 380 then wins over a
  // final price of 400. The booking's own price is used only when neither a discount nor a final
  // price exists.
  const price = discount
    ? discount.bookingTotalMinusQzVoucherPrice
    : (calculation?.bookingFinalPrice ?? booking.price)
  // Without a price the cashback is left out as well, so nothing is rendered.
  if (!price) return null
  const hasEarnedCashback =
    hasCashbackConnection && booking.isPast && !booking.isCancelled && !property.aurelis
  return (
    <View>
      <Price priceDisplay={price.priceDisplay} textSize="bigger" fontType="semiBold" />
      {hasEarnedCashback && property.cashbackInfo && (
        <CashbackValueBadge
          cashbackInfo={property.cashbackInfo}
          cashbackPrice={booking.cashbackPrice}
          cashbackPointsDisplay={booking.cashbackPointsDisplay}
        />
      )}
    </View>
  )
}

/**
 * The literal types kept by "as const" let this object be spread into both deal components, whose
 * props may accept only certain words.
 */
const dealLook = {
  showFromText: false,
  textSize: 'bigger',
  fontType: 'semiBold',
  isFullPrice: false,
} as const

/*
 * Turns the discount of a booking into price lines, each amount with a minus before it. The
 * Nivolets come first, followed by a subtotal and then the other reductions, and dividers appear
 * only where something follows them. Two exported helpers decide what counts as a Nivolets deal
 * and as a reduction, so other code can ask the same questions. Every amount is a ready display
 * text, and no sum is made here.
 */
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { loweredInText } from '#/ui/pictures/loweredInText'
import { Colors } from '#/ui/theme'
import { spokenOnPhones } from '../price/spokenOnPhones'
import { NivoletsIcon } from '../price/UnitIcons'
import type { Price } from '../priceFields'
import type { BookingDiscount } from './bookingData'
import { messages } from './messages'
import { PriceDivider, PriceLine } from './PriceLine'

interface Props {
  discount: BookingDiscount
  /** The price before any of it. */
  totalPrice: Price
  /** Shows the Nivolets in the colours of the premium club. */
  isAurelis: boolean
  /** Stands after "Subtotal". */
  marker: string
}

/** What made a booking cheaper: first the Nivolets, then, below a subtotal, all the rest. */
export function DiscountLines({ discount, totalPrice, isAurelis, marker }: Props) {
  const localize = useLocalize()
  // Also decides the subtotal. With a Nivolets deal it is the total already lowered by them,
  // otherwise the full price, so the subtotal always agrees with the line above it.
  const hasDeal = hasNivoletsDeal(discount)
  // The subtotal depends on this list and the lines below it on the filtered one, so with no
  // reductions at all neither the subtotal nor its divider is drawn.
  const reductions = getReductions(discount)
  const { qzVoucherCode } = discount
  // A voucher is named by its code, so it gets a line only when there is one. The comparison is by
  // identity and needs the very message object that getReductions puts in.
  const lines = reductions.filter(
    ({ message }) => message !== messages.voucherCode || qzVoucherCode,
  )

  return (
    <>
      {hasDeal && (
        <PriceLine
          label={<NivoletsDeal nivolets={discount.nivolets} isAurelis={isAurelis} />}
          amount={`- ${discount.nivoletsPrice.priceDisplay}`}
        />
      )}
      {reductions.length > 0 && (
        <>
          <PriceDivider />
          <PriceLine
            label={localize(messages.subtotal) + marker}
            amount={(hasDeal ? discount.bookingTotalMinusPjPrice : totalPrice).priceDisplay}
          />
        </>
      )}
      {lines.length > 0 && <PriceDivider />}
      {lines.map(({ message, price }) => (
        <PriceLine
          key={message.id}
          label={localize(message, { code: qzVoucherCode ?? '' })}
          amount={`- ${price.priceDisplay}`}
        />
      ))}
    </>
  )
}

/**
 * The number and icon sit inside one text so that they wrap like words, and the no-break space
 * keeps the icon beside its number. The label for screen readers names the unit in words, because
 * on screen only the icon shows it.
 */
function NivoletsDeal({ nivolets, isAurelis }: { nivolets: number; isAurelis: boolean }) {
  const title = useLocalize()(messages.pjDeal)
  return (
    <CustomText size="small" accessibilityLabel={spokenOnPhones(`${title} ${nivolets} Nivolets`)}>
      {`${title}  `}
      <CustomText
        text={`${nivolets}\u00A0`}
        size="small"
        color={isAurelis ? Colors.textGreyDark : Colors.greenQn}
      />
      <NivoletsIcon size="small" theme={isAurelis ? 'black' : 'green'} style={loweredInText} />
    </CustomText>
  )
}

/** A part of the price is paid with Nivolets. */
export function hasNivoletsDeal({ nivolets, nivoletsPrice }: BookingDiscount) {
  // Both have to be positive: 200 Nivolets with a price value of 0 make no deal, and the subtotal
  // then starts from the full price.
  return nivolets > 0 && nivoletsPrice.value > 0
}

/** What is taken off besides the Nivolets. */
export function getReductions(discount: BookingDiscount) {
  // The order here is the order on screen. The filter drops a price that is null, as a voucher's
  // may be, or zero, and its type guard lets callers read the price without another check. With a
  // tessarin price of 50 and nothing else, one entry remains.
  return [
    { message: messages.voucherCode, price: discount.qzVoucherPrice },
    { message: messages.tessarin, price: discount.tessarinPrice },
    { message: messages.evoucher, price: discount.evoucherPrice },
    { message: messages.marketerEvoucher, price: discount.evoucherOnBehalfOfMarketerPrice },
    { message: messages.cashback, price: discount.cashbackPrice },
  ].filter((reduction): reduction is { message: MessageDescriptor; price: Price } =>
    Boolean(reduction.price && reduction.price.value > 0),
  )
}

import { type BookingPriceCalculation } from '#/booking_operations/CheckoutRecalculateFinalPriceQuery'
import { CheckoutBookingDetails } from '#/checkout/summary/CheckoutBookingDetails'
import { getPriceDeal } from '#/display/property/deals'
import { dayjs } from '#/i18n/dates'
import { useCheckoutFormValue } from '#/rooms/form/checkout'
import { getNewRoomGuestsItem } from '#/search/roomGuests'
import { NamedField } from '#/ui/forms/FormScrollView'
import { type Purchase } from '../purchase'

interface Props {
  purchase: Purchase
  calculation: BookingPriceCalculation
  isDepositPaymentPossible: boolean
  payDepositOnly: boolean
}

/** The name by which the form scrolls to the summary. */
export const summaryBlock = 'summary'

/** The stay and its price breakdown. */
export function PurchaseSummary({ purchase, calculation, ...deposit }: Props) {
  const { property, dates, guests, roomsSelections, zantorOfferSelection } = purchase
  const clubGuests = Number(useCheckoutFormValue((fields) => fields.aurelisGuestsNumber))
  const isLetAsWhole = property.aurelis && roomsSelections
  return (
    <NamedField name={summaryBlock}>
      <CheckoutBookingDetails
        propertyId={property.id}
        isAurelis={property.aurelis}
        isAurelisDeal={getPriceDeal(property.dealTypes)?.client === 'AURELIS'}
        cashbackInfo={property.cashbackInfo}
        bookingPriceCalculation={calculation}
        fromDate={dayjs(dates.checkIn)}
        toDate={dayjs(dates.checkOut)}
        checkInTime={property.voyaroProperty?.checkinTime}
        checkOutTime={property.voyaroProperty?.checkoutTime}
        guests={isLetAsWhole ? [{ ...getNewRoomGuestsItem(), adults: clubGuests }] : guests}
        roomsSelections={roomsSelections}
        zantorOfferSelection={zantorOfferSelection}
        showDepositInfo={deposit.isDepositPaymentPossible}
        depositPrice={deposit.payDepositOnly ? calculation.depositPrice : undefined}
        remainingPrice={deposit.payDepositOnly ? calculation.remainingPrice : undefined}
      />
    </NamedField>
  )
}

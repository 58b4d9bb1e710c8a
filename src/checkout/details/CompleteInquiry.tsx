import { type BookingInput } from '#/booking_operations/bookingInput'
import { useKeptPrices } from '#/rooms/selection/presentPrices'
import { type RoomsSelections, type SetRoomsSelections } from '#/rooms/selection/roomsSelections'
import { type Stay } from '#/search/stay'
import {
  CheckoutCompleteSection,
  type CheckoutCompleteSectionProps,
} from '../completion/CheckoutCompleteSection'
import { useSendInquiry } from './useSendInquiry'

interface Props extends Omit<CheckoutCompleteSectionProps, 'onCompleteBookingPress'> {
  propertyId: string
  stay: Stay
  selections: RoomsSelections
  setSelections: SetRoomsSelections
  arePricesOutdated?: boolean
  /** Gives nothing while the form has mistakes. */
  readInquiry: () => BookingInput | undefined
}

/**
 * The end of an inquiry. Only here does one that is on its way count: the same stay can be booked. And only
 * here are the prices renewed, as the form shows and sends them. Those of a booking go on to the payment as
 * they were shown, so that it can tell of a rise.
 */
export function CompleteInquiry({
  propertyId,
  stay,
  selections,
  setSelections,
  arePricesOutdated,
  readInquiry,
  ...props
}: Props) {
  const renewPrices = useKeptPrices(
    { id: propertyId, ...stay },
    selections,
    setSelections,
    arePricesOutdated,
  )
  const { send, isSending, isSent } = useSendInquiry(propertyId, stay.dates, renewPrices)
  const complete = () => {
    const inquiry = readInquiry()
    if (inquiry) void send(inquiry)
  }
  return (
    <CheckoutCompleteSection
      {...props}
      isInquiry
      completeBookingDisabled={isSent}
      isSending={isSending}
      onCompleteBookingPress={complete}
    />
  )
}

import { type BookingInput } from '#/booking_operations/bookingInput'
import { type SearchDates } from '#/display/searchDates'
import {
  CheckoutCompleteSection,
  type CheckoutCompleteSectionProps,
} from '../completion/CheckoutCompleteSection'
import { useSendInquiry } from './useSendInquiry'

interface Props extends Omit<CheckoutCompleteSectionProps, 'onCompleteBookingPress'> {
  propertyId: string
  dates: SearchDates
  /** Gives nothing while the form has mistakes. */
  readInquiry: () => BookingInput | undefined
}

/** The end of an inquiry. Only here does one that is on its way count: the same stay can be booked. */
export function CompleteInquiry({ propertyId, dates, readInquiry, ...props }: Props) {
  const { send, isSending, isSent } = useSendInquiry(propertyId, dates)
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

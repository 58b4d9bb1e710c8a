/*
 * Builds the notes with a supplier's terms for a hotel and for a room. Only houses from ZANTOR
 * have notes of their own; transport and other sources get an empty list, so callers need no
 * special case.
 */
import { houseFactsOf } from '../hotels/houseFacts'
import { type House } from '../inventory/inventory'
import { type Booking, type Fee } from './booking'

/** What the supplier's terms say about one matter. */
export interface SupplierNote {
  type:
    | 'CHECK_IN'
    | 'CHECK_OUT'
    | 'FEES'
    | 'MANDATORY_TAX'
    | 'POLICIES'
    | 'RESORT_FEE'
    | 'SALES_TAX'
    | 'TAX_AND_SERVICE_FEE'
    | 'UNKNOWN'
  paragraphs: string[]
}

export function notesOnStay({ subject, fees }: Booking): SupplierNote[] {
  return subject.kind === 'transport' ? [] : notesOnHotel(subject.property, fees)
}

/**
 * Takes house and fees apart from a booking, so the notes can also be made where there is no
 * booking yet. The order is fixed: arrival, departure, fees, house rules. Fees without a text
 * leave no note, and neither does the city tax, even though it has a text.
 */
export function notesOnHotel(house: House, fees: readonly Fee[]): SupplierNote[] {
  if (house.source !== 'ZANTOR') return []
  const { checkinTime, checkoutTime } = houseFactsOf(house)
  return [
    {
      type: 'CHECK_IN',
      paragraphs: [
        `Rooms are ready from ${checkinTime}.`,
        'Bring a valid identity document and the card that you booked with.',
      ],
    },
    { type: 'CHECK_OUT', paragraphs: [`Please leave the room by ${checkoutTime}.`] },
    ...fees.flatMap(({ type, text }): SupplierNote[] =>
      text && type !== 'CITY_TAX' ? [{ type, paragraphs: [text] }] : [],
    ),
    { type: 'POLICIES', paragraphs: ['Quiet hours are from 22:00 to 7:00.'] },
  ]
}

/**
 * Looks for the exact capitals NON SMOKING in the supplier's name of the room. A room without such
 * a name gets no note.
 */
export function notesOnRoom(supplierName: string | undefined): SupplierNote[] {
  return supplierName?.includes('NON SMOKING')
    ? [{ type: 'FEES', paragraphs: ['Smoking in this room costs a cleaning fee.'] }]
    : []
}

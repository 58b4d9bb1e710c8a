import { houseFactsOf } from '../hotels/houseFacts'
import { type Booking } from './booking'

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
  if (subject.kind !== 'hotel' || subject.property.source !== 'ZANTOR') return []
  const { checkinTime, checkoutTime } = houseFactsOf(subject.property)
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

export function notesOnRoom(supplierName: string | undefined): SupplierNote[] {
  return supplierName?.includes('NON SMOKING')
    ? [{ type: 'FEES', paragraphs: ['Smoking in this room costs a cleaning fee.'] }]
    : []
}

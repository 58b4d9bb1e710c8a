import { type SupplierNote } from '../world/bookings/supplierNotes'
import { isoDate } from '../world/days'
import { type Stay } from '../world/inventory/priceStay'

export function noteAnswer({ type, paragraphs }: SupplierNote, { arrival, departure }: Stay) {
  return {
    validFrom: isoDate(arrival),
    validTo: isoDate(departure),
    noteType: type,
    text: paragraphs.map((text) => ({ text })),
  }
}

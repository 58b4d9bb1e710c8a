import type { CashbackInfo } from '../price/CashbackValue'
import type { Price } from '../priceFields'

/**
 * What the display of a booking reads of it. The results of every operation that asks for bookings
 * fit as they are; a component that needs less asks for less with `Pick`.
 */

export interface BookedProperty {
  genericPropertyId: string
  propertyType: 'VOYARO' | 'ZANTOR'
  images: string[]
  name: string
  stars: number | null
  address: { city: string | null; country: string | null }
  checkinTime: string | null
  checkoutTime: string | null
  /** A property of the club. */
  aurelis: boolean
  cashbackInfo: CashbackInfo | null
}

export interface BookingPriceCalculation {
  /** May hold "&nbsp;". */
  clearingInEURHint: string | null
  bookingTotalPrice: Price
  bookingFinalPrice: Price
  cashbackPrice: Price
  cashbackPointsDisplay: string
  bookingDiscount: BookingDiscount | null
}

/** What made a booking cheaper. Points are Nivolets (Pj), vouchers are Tessarin (Vj) or a code (Qz). */
export interface BookingDiscount {
  /** The number of points spent, and the part of the price that they paid. */
  nivolets: number
  nivoletsPrice: Price
  tessarinPrice: Price
  cashbackPrice: Price
  evoucherPrice: Price
  evoucherOnBehalfOfMarketerPrice: Price
  qzVoucherPrice: Price | null
  qzVoucherCode: string | null
  bookingTotalMinusPjPrice: Price
  bookingTotalMinusQzVoucherPrice: Price
  bookingTotalMinusPjAndQzVoucherPrice: Price
  bookingTotalMinusVjAndQzVoucherPrice: Price
  dealClient: 'AURELIS' | 'VOYARO'
}

export interface BookingFee {
  feeType: BookingFeeType
  amount: Price
}

export type BookingFeeType =
  'CITY_TAX' | 'MANDATORY_TAX' | 'RESORT_FEE' | 'SALES_TAX' | 'TAX_AND_SERVICE_FEE'

export interface BookedRoom {
  roomText: string | null
  rateText: string | null
  /** The supplier's own name of the room. */
  nativeRoomName: string | null
  price: Price | null
  adultsCount: number | null
  childrenAges: number[] | null
  zantorGuests: { adults: GuestName[]; children: GuestName[] }
}

interface GuestName {
  firstName: string
  lastName: string
}

export interface BookedTransport {
  images: string[]
  headerTexts: string[]
  legs: TransportLeg[]
}

export interface TransportLeg {
  departureAirport: string
  arrivalAirport: string
  segments: { transportType: 'BOAT' | 'BUS' | 'PLANE' | 'TRAIN' | 'UNKNOWN' }[]
}

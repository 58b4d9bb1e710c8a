import { type Price } from '../priceFields'

/** A server that subtracts may leave less than half a cent, or less than nothing: nobody can pay that. */
export const isLeftToPay = ({ value }: Price) => value >= 0.005

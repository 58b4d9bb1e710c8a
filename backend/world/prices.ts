/** What a Nivolet is worth when a stay is paid with it. */
export const euroCentsPerNivolet = 40

/** What one euro buys. The rates are fixed, so that a price is the same on every start. */
const exchangeRates = {
  EUR: 1,
  AED: 3.97,
  AUD: 1.66,
  BAM: 1.95583,
  BGN: 1.95583,
  BRL: 6.05,
  BYN: 3.54,
  CAD: 1.49,
  CHF: 0.95,
  CNY: 7.82,
  CZK: 25.1,
  DKK: 7.46,
  GBP: 0.84,
  HKD: 8.42,
  HUF: 398,
  IDR: 17_450,
  ILS: 3.92,
  INR: 91.5,
  JPY: 163,
  KRW: 1_510,
  KWD: 0.333,
  MAD: 10.7,
  MKD: 61.5,
  MXN: 21.4,
  MYR: 4.83,
  NOK: 11.7,
  NZD: 1.85,
  PLN: 4.27,
  RON: 4.98,
  RSD: 117,
  RUB: 98,
  SEK: 11.3,
  SGD: 1.44,
  THB: 36.6,
  TRY: 38.2,
  UAH: 44.1,
  USD: 1.08,
  ZAR: 19.8,
}

export type Currency = keyof typeof exchangeRates

export const currencies = Object.keys(exchangeRates) as Currency[]

export const defaultCurrency: Currency = 'EUR'

export function isCurrency(code: string): code is Currency {
  return Object.hasOwn(exchangeRates, code)
}

/** What members of the cashback programme earn with a booking. */
export interface Earnings {
  /** Part of the price. */
  cashback: number
  nivoletsPerEuro: number
}

export const nothingEarned: Earnings = { cashback: 0, nivoletsPerEuro: 0 }

export interface Price {
  value: number
  currency: Currency
  priceDisplay: string
  priceBeforeDiscountDisplay: string
  campaignDiscountPercent: number
  cashbackPriceDisplay: string
  nivolets: number
  exchangedValue: number
}

/**
 * Money as one customer sees it. Amounts are whole numbers of the currency's smallest unit: they are
 * exchanged one by one and added up afterwards, so that what a screen shows adds up to the cent.
 */
export interface Pricing {
  currency: Currency
  exchange(euroCents: number): number
  price(amount: number, terms?: PriceTerms): Price
  /** As in 1 EUR = 1.08 USD; nothing is exchanged for customers who pay in euros. */
  exchangeRateHint?: string
  /** Euros are what is paid in the end. */
  displayEuros(euroCents: number): string
}

export interface PriceTerms {
  earnings?: Earnings
  /** Already taken off the amount. */
  campaignDiscountPercent?: number
  /** Where it is known. Worked back from the percentage it may be a cent off. */
  beforeDiscount?: number
}

export function createPricing(language: string, currency: Currency): Pricing {
  const money = new Intl.NumberFormat(language, { style: 'currency', currency })
  const euros = new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR' })
  const unitsPerCoin = 10 ** (money.resolvedOptions().maximumFractionDigits ?? 2)
  const rate = exchangeRates[currency]
  const display = (amount: number) => money.format(amount / unitsPerCoin)

  return {
    currency,
    exchange: (euroCents) => Math.round((euroCents / 100) * rate * unitsPerCoin),
    price(amount, { earnings = nothingEarned, campaignDiscountPercent = 0, beforeDiscount } = {}) {
      const value = amount / unitsPerCoin
      const priceDisplay = display(amount)
      return {
        value,
        currency,
        priceDisplay,
        priceBeforeDiscountDisplay: campaignDiscountPercent
          ? display(beforeDiscount ?? Math.round(amount / (1 - campaignDiscountPercent / 100)))
          : priceDisplay,
        campaignDiscountPercent,
        cashbackPriceDisplay: display(Math.round(amount * earnings.cashback)),
        nivolets: Math.round((value / rate) * earnings.nivoletsPerEuro * 10) / 10,
        exchangedValue: value,
      }
    },
    exchangeRateHint: currency === 'EUR' ? undefined : `1 EUR = ${money.format(rate)}`,
    displayEuros: (euroCents) => euros.format(euroCents / 100),
  }
}

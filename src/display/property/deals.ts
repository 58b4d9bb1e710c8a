export interface DealType {
  type_: DiscountDealsType
  /** Shown on the badge; without it there is none. */
  dealPercent?: number | null
  /** The Nivolets that a price deal takes for each room and night. */
  dealValue?: number | null
  client: 'AURELIS' | 'VOYARO'
}

/** Paid in part with Nivolets, in part with Direvodiz, or nights given free for Nivolets. */
export type DiscountDealsType = 'PRICE_DEAL' | 'BENEFIT_DEAL' | 'FIXED_PRICE_DEAL'

/** The deal that a search is limited to, as it travels from route to route. */
export interface DealParameters {
  dealId?: number
  dealType?: DiscountDealsType
}

type Deals = readonly DealType[] | null | undefined

export const getPriceDeal = (deals: Deals) => findDeal(deals, 'PRICE_DEAL')
export const getBenefitDeal = (deals: Deals) => findDeal(deals, 'BENEFIT_DEAL')
export const getFixedPriceDeal = (deals: Deals) => findDeal(deals, 'FIXED_PRICE_DEAL')

function findDeal(deals: Deals, type: DiscountDealsType) {
  return deals?.find(({ type_ }) => type_ === type)
}

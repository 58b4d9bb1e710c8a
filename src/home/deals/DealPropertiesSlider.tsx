import { PropertiesSlider } from '#/display/property/PropertiesSlider'
import type { RecommendedProperty } from '#/display/property/recommendedProperty'

interface Props {
  priceDeal?: { properties: readonly RecommendedProperty[] }
  benefitDeal?: { properties: readonly RecommendedProperty[] }
  navigateToHotelDetails: (property: RecommendedProperty['property']) => void
}

/** The properties of both deals in one row. One that takes part in both has two cards. */
export function DealPropertiesSlider({ priceDeal, benefitDeal, navigateToHotelDetails }: Props) {
  return (
    <PropertiesSlider
      properties={[benefitDeal, priceDeal].flatMap((deal) => deal?.properties ?? [])}
      navigateToHotelDetails={navigateToHotelDetails}
      hidePrices
    />
  )
}

/*
 * Draws a text link that prepares the shared search filters and then opens the page of a deal. The
 * type of the deal selects one of two sets of texts, for the link and for the banner that travels
 * in the route parameters.
 */
import { getOneNightStay } from '#/display/searchDates'
import { createLocation } from '#/display/searchLocation'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useSearchFilters } from '#/search/searchFilters'
import { TextButton } from '#/ui/TextButton'
import { proposedDaysAhead } from '../useStartSearch'
import type { DealsRecommendedProperty } from './DealsPropertiesQuery'
import { messages } from './messages'

interface Props {
  deal: Pick<DealsRecommendedProperty, 'id' | 'type_' | 'landingPageHeaderPicture'>
}

/** Opens the page of a deal. The former destination is dropped: the deal may have nothing there. */
export function DealsLink({ deal: { id, type_, landingPageHeaderPicture } }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { setDates, setLocation } = useSearchFilters()
  // Any type other than PRICE_DEAL gets the voucher texts, so a further type would need a case
  // here.
  const texts = type_ === 'PRICE_DEAL' ? pointsTexts : voucherTexts

  // The filters are set before navigating, so the page that opens finds the new dates and the
  // empty location already in place.
  const openDeal = () => {
    setDates(getOneNightStay(proposedDaysAhead))
    setLocation(createLocation())
    navigate('DealsSearch', {
      dealId: id,
      dealType: type_,
      banner: {
        imageUrl: landingPageHeaderPicture,
        title: localize(texts.title),
        subtitle: localize(texts.subtitle),
      },
    })
  }

  return <TextButton text={localize(texts.link)} onPress={openDeal} />
}

const pointsTexts = {
  link: messages.showPjDeals,
  title: messages.pjBannerTitle,
  subtitle: messages.pjBannerDescription,
}

const voucherTexts = {
  link: messages.showVjDeals,
  title: messages.vjBannerTitle,
  subtitle: messages.vjBannerDescription,
}

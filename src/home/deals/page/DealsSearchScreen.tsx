/*
 * The screen of a deal, in two layers. The outer component watches the user and the kind of deal
 * and leaves the screen when they no longer go together; the inner one draws the header, the
 * search with its banner, and the places of the deal. Both read the same route parameters. The
 * scroll position links the list to the header, which changes its look as the page moves.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useUser } from '#/session/userSession'
import { PictureHeader } from '#/ui/frames/PictureHeader'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { SectionTitle } from '#/ui/SectionTitle'
import { useStatusBar } from '#/ui/statusBar'
import { Sizes } from '#/ui/theme'
import type { BannerContent } from '../../banner/bannerContent'
import { SearchWithBanner } from '../../banner/SearchWithBanner'
import { messages } from '../messages'
import { CountryDeals } from './CountryDeals'

/** The page of one deal: its own search, and the countries and cities in which it holds. */
export default function DealsSearchScreen() {
  const [{ kind, language, currency }] = useUser()
  const { dealType } = useRouteParams<'DealsSearch'>()
  const navigation = useNavigation()
  useStatusBar('LightContentTransparent')

  // Benefit deals are not for anonymous users. This is computed on each render, so it also turns
  // true when somebody logs out while the screen is open.
  const mustLeave = kind === 'Anonymous' && dealType === 'BENEFIT_DEAL'
  // Navigation is a side effect and so has to wait until after the render. `popToTop` closes
  // everything above the first screen of the stack.
  useEffect(() => {
    // Going back would close only the deal's search form, if that lies above at a log-out.
    if (mustLeave) navigation.dispatch(StackActions.popToTop())
  }, [mustLeave, navigation])

  // A new language or currency changes the key, which mounts the page afresh. The sliders below
  // depend on that: they keep their first list in state and would otherwise go on showing the old
  // names.
  return <Page key={`deals_search_${language}_${currency}`} />
}

function Page() {
  const localize = useLocalize()
  // The banner is optional in the route; without one, the search gets empty texts instead of
  // undefined.
  const { dealId, dealType, banner = emptyBanner } = useRouteParams<'DealsSearch'>()
  // `scrollProps` must be spread on the scroll view, since they feed `scrollPosY`, which the
  // header reads.
  const { scrollPosY, scrollProps } = useScrollPosY(shadedFrom)
  // `CountryDeals` is mounted only with a deal id, so no query is sent without one. The comparison
  // with undefined, rather than a test for truthiness, lets an id of 0 through.
  return (
    <View style={styles.screen}>
      <PictureHeader scrollPosY={scrollPosY} barRange={[10, shadedFrom]} />
      <Animated.ScrollView
        testID="DealsSearch.container"
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        removeClippedSubviews
        contentContainerStyle={styles.content}
        {...scrollProps}
      >
        <SearchWithBanner banner={banner} showLogo={false} dealId={dealId} dealType={dealType} />
        <SectionTitle text={localize(messages.countriesTitle)} />
        {dealId !== undefined && <CountryDeals dealId={dealId} dealType={dealType} />}
      </Animated.ScrollView>
    </View>
  )
}

/**
 * Kept outside the component so that the default is the same object on each render.
 */
const emptyBanner: BannerContent = { title: '', subtitle: '' }
const shadedFrom = 40

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: Sizes.gutter * 1.5 },
})

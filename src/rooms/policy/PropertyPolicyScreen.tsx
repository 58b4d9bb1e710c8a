/*
 * Shows the policy of the offer in the route params as a scrolling screen under a header. One flag
 * from the params both picks the title and hides the cancellation block, so the two can't
 * disagree. `useScrollPosY` supplies the position for the header and the props for the scroll
 * view; both must come from the same call for the header to follow the scrolling.
 */
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { PropertyPolicy } from './PropertyPolicy'

export default function PropertyPolicyScreen() {
  // Without an offer the header is still drawn, only the content is left out.
  const { offer, hideCancellationPolicies } = useRouteParams<'PropertyPolicy'>()
  const localize = useLocalize()
  // Added to the bottom padding, so that the last note can be scrolled clear of the area the
  // system reserves there.
  const { bottom } = useSafeAreaInsets()
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentTransparent')

  return (
    <HeaderScreenContainer
      title={localize(hideCancellationPolicies ? messages.importantRemarks : messages.title)}
      scrollPosY={scrollPosY}
    >
      {offer && (
        <Animated.ScrollView
          {...scrollProps}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + Sizes.gutter }]}
        >
          <PropertyPolicy offer={offer} hideCancellationPolicies={hideCancellationPolicies} />
        </Animated.ScrollView>
      )}
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: {
    ...Elements.column,
    paddingHorizontal: Sizes.gutter,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter,
  },
})

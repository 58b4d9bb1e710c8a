/*
 * Loads the club's properties and lists them as cards, either in a sideways slider or one below
 * the other. The answer is grouped by inOrder, the property on view is left out, and each
 * remaining item becomes an AccommodationCard. A press goes through open, which leads to the
 * property's page or raises the one notice shared by all cards.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { ComingSoonModal } from '#/ui/notices/ComingSoonModal'
import { Colors, Sizes } from '#/ui/theme'
import { sortByText } from '#/ui/sortByText'
import { AccommodationCard } from './AccommodationCard'
import {
  type HomePageAurelisProperty,
  useAurelisAccommodationsQuery,
} from './AurelisAccommodationsQuery'
import { messages } from './messages'

interface Props {
  /** The property on view, which is not offered again. */
  activePropertyId?: string
  /** Otherwise the cards stand below each other, and the page around them scrolls. */
  useHorizontalSlider?: boolean
}

/** The villas, jets and yachts of the club. */
export function AurelisAccommodations({
  activePropertyId,
  useHorizontalSlider: isSlider = false,
}: Props) {
  const localize = useLocalize()
  const { push } = useNavigate()
  const [isNoticeVisible, setIsNoticeVisible] = useState(false)

  // An item without an id does nothing. One that is not enabled raises the notice instead of
  // opening. Using push stacks another details page, so going back returns to the property seen
  // before.
  const open = ({ propertyId, enabled }: HomePageAurelisProperty) => {
    if (!propertyId) return
    if (enabled) push('HotelDetails', { propertyId, propertyType: 'VOYARO', isAurelis: true })
    else setIsNoticeVisible(true)
  }

  return (
    <QueryView result={useAurelisAccommodationsQuery()}>
      {({ homePageAurelisProperties: { items } }) => {
        // The index serves as key because propertyId can be missing. That suffices as long as the
        // cards keep no state of their own.
        const cards = inOrder(items)
          .filter(({ propertyId }) => propertyId !== activePropertyId)
          .map((item, index) => (
            <AccommodationCard
              key={index}
              property={item}
              isInSlider={isSlider}
              onPress={() => open(item)}
            />
          ))
        // The slider receives finished elements as its data, so renderItem merely hands each one
        // back and both layouts share the same cards.
        return (
          <View>
            <View style={styles.title}>
              <CustomText
                role="heading"
                aria-level={2}
                text={localize(messages.title)}
                color={Colors.black}
                fontType="lora"
                size={isSlider ? 'headerBigger' : 'titleSmaller'}
              />
            </View>
            {isSlider ? (
              <HorizontalList data={cards} initialNumToRender={4} renderItem={({ item }) => item} />
            ) : (
              <View style={styles.column}>{cards}</View>
            )}
            <ComingSoonModal
              isVisible={isNoticeVisible}
              hide={() => setIsNoticeVisible(false)}
              customTitle={localize(messages.villaNotAvailableTitle)}
              customText={localize(messages.villaNotAvailableText)}
            />
          </View>
        )
      }}
    </QueryView>
  )
}

/**
 * Sorts by name once and then collects villas, jets and yachts in turn; filtering keeps the order
 * by name within each group. Yacht A, villa C and villa B come out as B, C, A. An item of any
 * other type is dropped, and one without a name is sorted as empty text.
 */
function inOrder(items: readonly HomePageAurelisProperty[]) {
  const byName = sortByText(items, ({ name }) => name ?? '')
  return ['AURELIS_VILLA', 'AURELIS_JET', 'AURELIS_YACHT'].flatMap((type) =>
    byName.filter(({ propertyType }) => propertyType === type),
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  title: { marginHorizontal: gutter, marginBottom: gutter },
  column: { gap: gutter * 2, marginHorizontal: gutter },
})

/*
 * Lays out three cards of equal width in a row. The first two simply navigate and are there at
 * once, while the third depends on a query and starts a search with the hotels that it returned.
 * The width is worked out once from the window and passed to all three, and to the notice that may
 * stand in for the last one.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { Sizes } from '#/ui/theme'
import { BlockQueryView } from '../BlockQueryView'
import { cardGap, getCardWidth } from '../cardWidth'
import { Row } from '../Row'
import { useStartSearch } from '../useStartSearch'
import { HomeAurelisCard } from './HomeAurelisCard'
import { useHomeAurelisLuxuryHotelsQuery } from './HomeAurelisLuxuryHotelsQuery'
import { messages } from './messages'

const defaultItemWidth = 340

/** Three ways into the club: its page, its villas, and a search among luxury hotels. */
export function HomeAurelisSlider() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // Three cards of 340 make 1020. In a window up to that width each keeps its 340 and the row
  // scrolls. In a wider one the cards, the two gaps between them and the gutters at both ends add
  // up to the window's width. The count has to match the number of cards in the row.
  const width = getCardWidth(useWindowDimensions().width, {
    count: 3,
    defaultWidth: defaultItemWidth,
  })
  return (
    <View style={styles.block}>
      <Row style={styles.row}>
        <HomeAurelisCard
          category="AURELIS"
          image={require('../../../assets/images/qzm_img_home_aurelis1.webp')}
          name={localize(messages.aurelis1)}
          text={localize(messages.aurelis1Text)}
          button={localize(messages.aurelis1Button)}
          width={width}
          onPress={() => navigate('Aurelis')}
        />
        <HomeAurelisCard
          category="VILLAS_YACHTS_JETS"
          image={require('../../../assets/images/qzm_img_home_aurelis2.webp')}
          name={localize(messages.aurelis2)}
          text={localize(messages.aurelis2Text)}
          button={localize(messages.aurelis2Button)}
          width={width}
          onPress={() => navigate('AurelisAccommodations')}
        />
        <LuxuryHotelsCard width={width} />
      </Row>
    </View>
  )
}

/**
 * The query lives in this component so that waiting for it does not hold back the other two cards.
 * Until the answer comes nothing is drawn in the third place.
 */
function LuxuryHotelsCard({ width }: { width: number }) {
  const localize = useLocalize()
  const startSearch = useStartSearch()
  const result = useHomeAurelisLuxuryHotelsQuery()
  // Used twice: as the heading of the card and as the text of the location that the search starts
  // with, so both read the same.
  const name = localize(messages.aurelis3)
  return (
    <BlockQueryView result={result} loading={null} noticeStyle={[styles.notice, { width }]}>
      {({ homePageTopRecommendedLuxuryHotels: hotels }) => (
        <HomeAurelisCard
          category="LUXURY"
          image={require('../../../assets/images/qzm_img_home_aurelis3.webp')}
          name={name}
          text={localize(messages.aurelis3Text)}
          button={localize(messages.aurelis3Button)}
          width={width}
          onPress={() =>
            startSearch({
              itemType: 'properties',
              text: name,
              properties: hotels.map(({ propertyId }) => propertyId),
            })
          }
        />
      )}
    </BlockQueryView>
  )
}

const { gutter } = Sizes

/**
 * The row brings its own padding and gap, so the notice gives up its margins to line up with the
 * cards beside it.
 */
const styles = StyleSheet.create({
  // The row clips the shadows of its cards, so it reaches further than they need room.
  block: { marginVertical: -gutter / 2 },
  row: { padding: gutter, gap: cardGap },
  notice: { marginHorizontal: 0, marginVertical: 0 },
})

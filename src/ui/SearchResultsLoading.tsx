/*
 * Draws grey shapes in the outline of a result list, with an animated notice on top. The width of
 * the device decides between two layouts: a few large blocks on a tablet, or two detailed cards on
 * a phone. Both share the notice and differ only in where they put it. Nothing here fetches or
 * waits; the caller takes it away once there is something to show.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import logoAnimation from '../../assets/animations/logo.json'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from './CustomText'
import { messages } from './messages'
import { AnimationView } from './pictures/AnimationView'
import { Bone } from './pictures/Bone'
import { Colors, Elements, Sizes } from './theme'
import { useIsTablet } from './useIsTablet'

/** Stands in the place of offers that are being fetched, on a phone and on a tablet. */
export function SearchResultsLoading() {
  // The notice comes last in both layouts, so it is painted over the bones. The index will do as a
  // key, since the six blocks never change their order.
  return useIsTablet() ? (
    <View style={styles.page}>
      <Bone style={styles.tabletTitle} />
      {Array.from({ length: 6 }, (_, index) => (
        <Bone key={index} style={styles.tabletCard} />
      ))}
      <BestPrices style={styles.tabletOverlay} />
    </View>
  ) : (
    <View style={styles.page}>
      <Bone style={styles.title} />
      <Card />
      <Card />
      <BestPrices style={styles.overlay} />
    </View>
  )
}

/**
 * Imitates one offer: a picture of 200, then three lines of text, then a price beside a button.
 * The price row takes the height that is left and sets its content at the bottom.
 */
function Card() {
  return (
    <View style={styles.card}>
      <Bone style={styles.picture} />
      <View style={styles.lines}>
        <Bone style={[styles.line, { width: 50 }]} />
        <Bone style={[styles.line, { width: '80%' }]} />
        <Bone style={styles.line} />
        <View style={styles.priceRow}>
          <Bone style={[styles.line, styles.half]} />
          <Bone style={[styles.pill, styles.half]} />
        </View>
      </View>
    </View>
  )
}

/**
 * The outer view only places the notice, by the style of the layout. The inner one is the block
 * itself, and being `accessible` it is read as one element, named by the same text that it shows.
 */
function BestPrices({ style }: { style: ViewStyle }) {
  const text = useLocalize()(messages.bestPrice)
  return (
    <View style={style}>
      <View accessible role="progressbar" aria-label={text} style={styles.notice}>
        <AnimationView
          source={logoAnimation}
          colorFilters={[{ keypath: '*', color: Colors.greenyBlue }]}
          style={styles.animation}
        />
        <CustomText text={text} color={Colors.greenyBlue} fontType="semiBold" align="center" />
      </View>
    </View>
  )
}

const { gutter, blockBorderRadius } = Sizes

/**
 * `overflow: 'hidden'` cuts off the cards that reach below the page. The two halves of a price row
 * take 45% each, which leaves a tenth of the width between them.
 */
const styles = StyleSheet.create({
  // As wide as the list that takes its place.
  page: { ...Elements.wideColumn, flex: 1, overflow: 'hidden' },
  title: { width: 200, height: 28, borderRadius: 14, margin: gutter, marginTop: gutter * 1.5 },
  card: {
    height: 370,
    margin: gutter,
    marginTop: gutter / 2,
    borderWidth: 1,
    borderRadius: blockBorderRadius,
    borderColor: Colors.lightestGrey,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  picture: { height: 200 },
  lines: { flex: 1, gap: gutter / 2, padding: gutter },
  line: { height: 16, borderRadius: 8 },
  priceRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  half: { width: '45%' },
  pill: { height: 40, borderRadius: 20 },
  overlay: { position: 'absolute', top: 198, left: gutter, right: gutter, alignItems: 'center' },
  tabletTitle: { width: 150, height: 28, borderRadius: 14, margin: gutter, marginBottom: 8 },
  tabletCard: { height: 260, margin: gutter, borderRadius: blockBorderRadius },
  tabletOverlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  notice: {
    alignItems: 'center',
    padding: gutter * 1.5,
    paddingTop: gutter / 2,
    ...Elements.blockWithShadow,
  },
  animation: { width: 150, height: 150 },
})

import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { messages } from '#/ui/messages'
import { Bone } from '#/ui/pictures/Bone'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useSwiperHeight } from './useSwiperHeight'

/** The shape of the page's beginning, while the property is on its way. */
export function HotelDetailsScreenLoading({ isAurelis }: { isAurelis: boolean }) {
  const localize = useLocalize()
  const swiperHeight = useSwiperHeight()
  if (isAurelis) return <LoadingIndicator color={Colors.black} />

  return (
    <View accessible role="progressbar" aria-label={localize(messages.loading)} style={styles.page}>
      <Bone style={[styles.picture, { height: swiperHeight - 2 * gutter }]} />
      <View style={styles.lines}>
        <Bone style={[styles.line, { width: 50 }]} />
        <Bone style={[styles.line, { width: '80%' }]} />
        <Bone style={styles.line} />
      </View>
      {[1, 2, 3].map((paragraph) => (
        <View key={paragraph} style={styles.lines}>
          <Bone style={[styles.line, { width: 200 }]} />
          <Bone style={styles.line} />
          <Bone style={styles.line} />
          <Bone style={styles.line} />
        </View>
      ))}
    </View>
  )
}

/** In the place of the search's summary in the header. */
export function HeaderFiltersButtonLoading() {
  return <Bone style={styles.summary} />
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  page: { ...Elements.wideColumn, flex: 1, padding: gutter, overflow: 'hidden' },
  picture: { marginBottom: gutter * 1.5, borderRadius: Sizes.blockBorderRadius },
  lines: { gap: gutter / 2, marginBottom: gutter * 2 },
  line: { height: 16, borderRadius: 8 },
  summary: { height: 32, marginRight: gutter, borderRadius: 20 },
})

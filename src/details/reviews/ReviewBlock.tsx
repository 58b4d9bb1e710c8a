/*
 * Shows one review as a card: its score as a badge with a word beside it, then author and date,
 * then the text.
 */
import { StyleSheet, View } from 'react-native'
import { RatingBadge } from '#/display/property/RatingBadge'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Elements, Sizes } from '#/ui/theme'
import { type Review } from './filterReviews'
import { messages } from './messages'

export function ReviewBlock({ review: { score, author, created, text } }: { review: Review }) {
  const localize = useLocalize()
  // A score of 3.5 rounds to 4 and takes index 3, "Good"; 5.5 rounds to 6 and is held at 5. One
  // below 0.5 gives index -1, finds nothing and falls back to the lowest word.
  const word = words[Math.min(Math.round(score), 5) - 1] ?? messages.score1
  return (
    <View style={styles.card}>
      <View style={styles.score}>
        <RatingBadge rating={score} />
        <CustomText text={localize(word)} fontType="semiBold" size="small" />
      </View>
      <CustomText
        text={localize(messages.ratedByAt, {
          author,
          date: dayjs(created).format('DD. MMM. YYYY'),
        })}
        size="badge"
      />
      <CustomText text={text} size="small" />
    </View>
  )
}

/**
 * Ordered from worst to best, since the rounded score less one is the index.
 */
const words = [messages.score1, messages.score2, messages.score3, messages.score4, messages.score5]

const { gutter } = Sizes

const styles = StyleSheet.create({
  card: {
    ...Elements.blockWithShadow,
    gap: gutter / 2,
    marginTop: gutter,
    marginHorizontal: gutter,
    padding: gutter,
  },
  score: { flexDirection: 'row', alignItems: 'center', gap: gutter / 2 },
})

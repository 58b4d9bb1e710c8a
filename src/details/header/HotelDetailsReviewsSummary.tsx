import { Pressable, StyleSheet, View } from 'react-native'
import { RatingBadge } from '#/display/property/RatingBadge'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type GenericProperty } from '../GenericPropertyQuery'

interface Props extends Pick<GenericProperty, 'reviewScore' | 'reviewScoreDescription'> {
  onPress?: () => void
}

export function HotelDetailsReviewsSummary({
  reviewScore,
  reviewScoreDescription,
  onPress,
}: Props) {
  if (reviewScore == null) return null
  const summary = (
    <>
      <RatingBadge rating={reviewScore} />
      <CustomText text={reviewScoreDescription ?? ''} color={Colors.textGreyLight} size="small" />
    </>
  )
  if (!onPress) return <View style={styles.row}>{summary}</View>
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {summary}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2 },
  pressed: { opacity: 0.5 },
})

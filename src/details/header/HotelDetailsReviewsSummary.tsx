import { StyleSheet, View } from 'react-native'
import { RatingBadge } from '#/display/property/RatingBadge'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type GenericProperty } from '../GenericPropertyQuery'

type Props = Pick<GenericProperty, 'reviewScore' | 'reviewScoreDescription'>

export function HotelDetailsReviewsSummary({ reviewScore, reviewScoreDescription }: Props) {
  if (reviewScore == null) return null
  return (
    <View style={styles.row}>
      <RatingBadge rating={reviewScore} />
      <CustomText text={reviewScoreDescription ?? ''} color={Colors.textGreyLight} size="small" />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2 },
})

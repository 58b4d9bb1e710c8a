import { StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { formatReviewScore } from './reviewScore'

interface Props {
  /** The review score as the server gives it, from 0 to 5. */
  rating: number
  size?: keyof typeof textSizes
}

export function RatingBadge({ rating, size = 'regular' }: Props) {
  return (
    <View style={[styles.badge, styles[size]]}>
      <CustomText
        text={formatReviewScore(rating)}
        color={Colors.white}
        fontType="semiBold"
        size={textSizes[size]}
      />
    </View>
  )
}

const textSizes = { big: 'regular', regular: 'small', small: 'badgeSmall' } as const

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.badgeBorderRadius,
    backgroundColor: Colors.greenyBlue,
  },
  big: { minWidth: 60, minHeight: 38 },
  regular: { minWidth: 40, minHeight: 24 },
  small: { minWidth: 28, minHeight: 19 },
})

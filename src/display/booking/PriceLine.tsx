import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'
import { Price } from '../price/Price'

interface Props {
  label: string | ReactElement
  /** A formatted price, or what shows one. */
  amount: string | ReactElement
  textSize?: TextSize
  fontType?: FontType
  textColor?: string
  isCrossedOut?: boolean
}

/** A line of a price breakdown: what it is for at the left, the amount at the right. */
export function PriceLine({
  label,
  amount,
  textSize = 'small',
  fontType = 'regular',
  textColor = Colors.textGreyDark,
  isCrossedOut = false,
}: Props) {
  return (
    // A screen reader takes the line as a whole.
    <View accessible style={styles.line}>
      <View style={styles.label}>
        {typeof label === 'string' ? (
          <CustomText
            text={label}
            size={textSize}
            fontType={fontType}
            color={textColor}
            textDecorationLine={isCrossedOut ? 'lineThrough' : 'none'}
          />
        ) : (
          label
        )}
      </View>
      <View style={styles.amount}>
        {typeof amount === 'string' ? (
          <Price
            priceDisplay={amount}
            textSize={textSize}
            fontType={fontType}
            textColor={textColor}
            isCancelled={isCrossedOut}
          />
        ) : (
          amount
        )}
      </View>
    </View>
  )
}

export function PriceDivider() {
  return <View style={styles.divider} />
}

const styles = StyleSheet.create({
  // An amount that leaves too little for its label goes to a row of its own.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Sizes.gutter },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
  amount: { flexShrink: 1, marginLeft: 'auto' },
  divider: { height: 1, backgroundColor: Colors.lightGrey },
})

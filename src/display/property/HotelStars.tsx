import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  /** The star category. Half a star more is the "superior" of its class. */
  stars?: number | null
  wrapperStyle?: StyleProp<ViewStyle>
  /** As a number and one star, all in text: a phone's map draws no picture in a marker. */
  compactView?: boolean
  /** Fills up to five stars with grey ones. */
  showInactiveStars?: boolean
}

export function HotelStars({ stars, ...look }: Props) {
  return stars && stars > 0 ? <StarsRow stars={stars} {...look} /> : null
}

function StarsRow({
  stars,
  wrapperStyle,
  compactView = false,
  showInactiveStars = false,
}: Props & { stars: number }) {
  const localize = useLocalize()
  const category = Math.floor(stars)
  return (
    <View
      // Android finds them without, and a key should not have to pass them.
      accessible={Platform.OS === 'ios'}
      role="img"
      aria-label={localize(messages.stars, { stars })}
      style={[styles.row, compactView && styles.compact, wrapperStyle]}
    >
      {compactView ? (
        <GoldText text={`${category}\u2009★`} />
      ) : (
        <>
          {category > 0 && <Stars count={category} />}
          {stars > category && <GoldText text="S" />}
          {showInactiveStars && category < 5 && (
            <Stars count={5 - category} tint={Colors.lightGrey} />
          )}
        </>
      )}
    </View>
  )
}

/** Up to five: the picture holds a row of them, since long lists draw one picture faster than five. */
function Stars({ count, tint }: { count: number; tint?: string }) {
  return (
    <Image
      source={require('../../../assets/images/star.webp')}
      contentFit="cover"
      contentPosition="left"
      tintColor={tint}
      style={{ width: Math.min(count, 5) * (starWidth + gap) - gap, height: 10 }}
      accessibilityLabel=""
    />
  )
}

const starWidth = 11
const gap = 2

function GoldText({ text }: { text: string }) {
  return (
    <CustomText
      text={text}
      color={Colors.gold}
      fontType="semiBold"
      size="smaller"
      lineHeight={14}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 10, gap },
  compact: { height: undefined },
})

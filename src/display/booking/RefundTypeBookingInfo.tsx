/*
 * Chooses between a given policy text, the terms of the club and nothing at all. The policy is
 * tried first and ends the matter; only without it does `isAurelis` count, and then
 * `showAurelisFullText` decides how much is said. Size and colour are passed on to each text,
 * except that the note on local time has a colour of its own.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  /** The server's own text; it wins over the terms of the club. */
  cheapestCancelPolicy?: string | null
  isAurelis?: boolean
  textSize?: TextSize
  textColor?: string
  localTimeInfoTextColor?: string
  /**
   * Has an effect only beside a policy text; the terms of the club come without the note.
   */
  showLocalTimeInfo?: boolean
  /** The whole terms of the club, not only their heading. */
  showAurelisFullText?: boolean
}

/** The terms on which a booking can be cancelled. */
export function RefundTypeBookingInfo({
  cheapestCancelPolicy,
  isAurelis = false,
  textSize = 'small',
  textColor = Colors.textGreyDark,
  localTimeInfoTextColor = Colors.textGreyLight,
  showLocalTimeInfo = true,
  showAurelisFullText = false,
}: Props) {
  const localize = useLocalize()
  const look = { size: textSize, color: textColor }

  // Null, undefined and an empty string all count as no policy and fall through to the club.
  if (cheapestCancelPolicy) {
    return (
      <View>
        <CustomText {...look} text={cheapestCancelPolicy} />
        {showLocalTimeInfo && (
          <CustomText
            size={textSize}
            color={localTimeInfoTextColor}
            text={localize(messages.localTime)}
          />
        )}
      </View>
    )
  }
  if (!isAurelis) return null
  const title = localize(messages.aurelisTermsTitle)
  // Standing alone, the heading gets no font type; semi-bold sets it apart only when the full
  // terms follow.
  if (!showAurelisFullText) return <CustomText {...look} text={title} />
  return (
    <View style={styles.terms}>
      <CustomText {...look} fontType="semiBold" text={title} />
      <CustomText {...look} text={localize(messages.aurelisTerms)} />
    </View>
  )
}

const styles = StyleSheet.create({
  terms: { gap: Sizes.gutter / 4 },
})

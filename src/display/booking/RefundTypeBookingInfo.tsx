import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText, type TextSize } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  /** The server's own text; it wins over the terms of the club. */
  cheapestCancelPolicy?: string | null
  /** Of a club booking, in percent. */
  depositPercent?: number | null
  isAurelis?: boolean
  textSize?: TextSize
  textColor?: string
  localTimeInfoTextColor?: string
  showLocalTimeInfo?: boolean
  /** The whole terms of the club in place of their summary. */
  showAurelisFullText?: boolean
}

/** The terms on which a booking can be cancelled. */
export function RefundTypeBookingInfo({
  cheapestCancelPolicy,
  depositPercent,
  isAurelis = false,
  textSize = 'small',
  textColor = Colors.textGreyDark,
  localTimeInfoTextColor = Colors.textGreyLight,
  showLocalTimeInfo = true,
  showAurelisFullText = false,
}: Props) {
  const localize = useLocalize()
  const look = { size: textSize, color: textColor }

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
  if (showAurelisFullText) {
    return (
      <View style={styles.terms}>
        <CustomText {...look} fontType="semiBold" text={localize(messages.aurelisTermsTitle)} />
        <CustomText {...look} text={localize(messages.aurelisTerms)} />
      </View>
    )
  }
  const freeCancellationText = (
    <CustomText {...look} fontType="semiBold" text={localize(messages.freeCancellation)} />
  )
  return (
    <CustomText {...look}>
      {depositPercent == null
        ? localize(messages.aurelisSummaryWithoutDeposit, { freeCancellationText })
        : localize(messages.aurelisSummary, { freeCancellationText, deposit: depositPercent })}
    </CustomText>
  )
}

const styles = StyleSheet.create({
  terms: { gap: Sizes.gutter / 4 },
})

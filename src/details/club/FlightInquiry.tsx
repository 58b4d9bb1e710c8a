import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'

/** A jet has no rooms to book: its price is asked for flight by flight. */
export function FlightInquiry() {
  const localize = useLocalize()
  return (
    <View style={styles.block}>
      <CustomText
        role="heading"
        aria-level={2}
        text={localize(messages.flightInquiryTitle)}
        fontType="semiBold"
      />
      <CustomText text={localize(messages.flightInquiryText)} size="small" />
      <FlightInquiryButton size="regular" />
    </View>
  )
}

export function FlightInquiryButton({ size }: { size: 'regular' | 'medium' }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <CustomButton
      text={localize(messages.flightInquiryButton)}
      size={size}
      isAurelis
      fullWidth
      onPress={() => navigate('AurelisFlightInquiry')}
    />
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter },
})

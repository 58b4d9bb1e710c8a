import { StyleSheet, View } from 'react-native'
import type { RefundType } from '#/display/property/rates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

export function RefundTypeBadge({ offer }: { offer: { refundType: RefundType } }) {
  const localize = useLocalize()
  const { icon, color, message } = looks[offer.refundType]
  return (
    <View style={styles.badge}>
      <CustomImage source={icon} style={styles.icon} />
      <CustomText text={localize(message)} color={color} size="smaller" />
    </View>
  )
}

const green = {
  icon: require('../../../assets/images/information-green.webp'),
  color: Colors.alertSuccessText,
}
const gold = {
  icon: require('../../../assets/images/information-gold.webp'),
  color: Colors.textGold,
}

const looks = {
  FULLY_REFUNDABLE: { ...green, message: messages.freeCancellation },
  PARTIALLY_REFUNDABLE: { ...green, message: messages.partiallyRefundable },
  NONE: { ...gold, message: messages.nonRefundable },
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
})

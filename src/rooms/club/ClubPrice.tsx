import { StyleSheet, View } from 'react-native'
import type { Price } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { type FontType } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'
import type { RoomData } from './getRoomData'
import { messages } from './messages'

interface Props {
  roomData: RoomData
  rateName: string
  /** The stay continues the booking of another guest. */
  isLinked: boolean
}

export function ClubPrice({ roomData: { price, netPrice, fee }, rateName, isLinked }: Props) {
  const localize = useLocalize()
  return (
    <View style={styles.lines}>
      {netPrice && <Line name={localize(messages.aurelisRate, { rateName })} price={netPrice} />}
      {fee?.map(({ feeName, amount }, index) => (
        <Line key={index} name={feeName} price={amount} />
      ))}
      <View style={styles.divider} />
      <Line name={localize(messages.total)} price={price} fontType="semiBold" />
      {isLinked && <CustomText text={localize(messages.linkingTerms)} size="smaller" />}
    </View>
  )
}

function Line({ name, price, fontType }: { name: string; price: Price; fontType?: FontType }) {
  return (
    <View style={styles.line}>
      <View style={styles.name}>
        <CustomText text={name} size="small" fontType={fontType} />
      </View>
      <CustomText text={price.priceDisplay} size="small" fontType={fontType} />
    </View>
  )
}

const styles = StyleSheet.create({
  lines: { gap: Sizes.gutter / 2 },
  line: { flexDirection: 'row', gap: Sizes.gutter },
  name: { flex: 1 },
  divider: { height: 1, backgroundColor: Colors.lightGrey },
})

import { StyleSheet, View } from 'react-native'
import { BonusCard } from '#/display/bonuses/BonusCard'
import { type Bonus } from '#/display/bonuses/mapBonuses'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { Colors, Sizes } from '#/ui/theme'
import { BlockLink } from '../BlockLink'
import { BlockTitle } from '../BlockTitle'
import { messages } from './messages'

interface Props {
  name: string
  bonuses: Bonus[]
  isAurelis: boolean
}

export function HotelDetailsBonuses({ name, bonuses, isAurelis }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <View style={styles.block}>
      <View>
        <BlockTitle
          text={localize(messages.offersBoni, { hotelName: name })}
          isAurelis={isAurelis}
        />
        <View style={styles.hint}>
          <CustomText text={localize(messages.chooseFromBonus)} size="small" />
        </View>
      </View>
      <HorizontalList
        data={bonuses}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <BonusCard bonus={item} isAurelis={isAurelis} showTeaser={false} />
        )}
      />
      <BlockLink
        text={localize(messages.showBonusDetails)}
        onPress={() => navigate('BonusesDetails', { bonuses, isAurelis })}
        isAurelis={isAurelis}
        color={isAurelis ? Colors.black : Colors.darkGreen}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter },
  hint: { marginTop: Sizes.gutter / 2, marginHorizontal: Sizes.gutter },
})

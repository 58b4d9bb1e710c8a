import { StyleSheet, View } from 'react-native'
import { type ChildAgeGroup, mapChildAgeGroup } from '#/display/property/childAgeGroups'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type VoyaroProperty } from '../GenericPropertyQuery'
import { messages } from './messages'
import { Rule } from './Rule'

export function HotelDetailsKidsRules({ childAgeGroup }: Pick<VoyaroProperty, 'childAgeGroup'>) {
  const localize = useLocalize()
  const priceOf = ({ type_, value }: ChildAgeGroup) => {
    if (value === 0) return localize(messages.free)
    if (type_ === 'PERCENT') return localize(messages.freePercent, { value: String(value) })
    return `€ ${value}${localize(messages.perChild)}`
  }

  return (
    <Rule title={messages.kidsAndBeds} iconName="aufsichtspersonal_fuer_kinder">
      {mapChildAgeGroup(childAgeGroup).map((group, index) => (
        <View key={index} style={styles.row}>
          <CustomText
            text={localize(messages.childAge, {
              ageFrom: String(group.ageFrom),
              ageTo: String(group.ageTo),
            })}
            size="small"
          />
          <View style={styles.price}>
            <CustomText text={priceOf(group)} fontType="semiBold" size="small" align="right" />
          </View>
        </View>
      ))}
      <CustomText text={localize(messages.maxExtraBeds)} size="small" />
    </Rule>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Sizes.gutter / 2,
    paddingBottom: Sizes.gutter / 2,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  price: { flex: 1 },
})

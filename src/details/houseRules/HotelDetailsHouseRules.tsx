import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { type PricedRoom } from '#/rooms/pricedRoomsFields'
import { CustomText } from '#/ui/CustomText'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { BlockTitle } from '../BlockTitle'
import { type GenericProperty } from '../GenericPropertyQuery'
import { getTaxesTexts } from './getTaxesTexts'
import { HotelDetailsKidsRules } from './HotelDetailsKidsRules'
import { HotelDetailsPaymentRules } from './HotelDetailsPaymentRules'
import { messages } from './messages'
import { Rule } from './Rule'

interface Props {
  property: GenericProperty
  /** They tell the taxes. */
  pricedRooms?: readonly PricedRoom[]
}

export function HotelDetailsHouseRules({ property, pricedRooms }: Props) {
  const localize = useLocalize()
  const { aurelis, voyaroPropertyType: type, voyaroProperty } = property
  const {
    checkinTime,
    checkoutTime,
    childAgeGroup = [],
    amenitiesTypes = [],
  } = voyaroProperty ?? {}
  const isHouse = type !== 'AURELIS_JET' && type !== 'AURELIS_YACHT'
  const taxes = getTaxesTexts(pricedRooms)

  return (
    <View style={styles.block}>
      <BlockTitle text={localize(messages.title)} isAurelis={aurelis} />
      {isHouse && checkinTime && checkoutTime && (
        <View style={styles.times}>
          <HotelDetailsTimeColumn
            flex={5}
            title={localize(messages.arrival)}
            desc={localize(messages.arrivalTime, { time: checkinTime })}
          />
          <HotelDetailsTimeColumn
            flex={3}
            title={localize(messages.departure)}
            desc={localize(messages.departureTime, { time: checkoutTime })}
          />
        </View>
      )}
      <Rule title={messages.cancelInfo} iconName="info">
        <CustomText
          text={localize(aurelis ? messages.cancelDetailsAurelis : messages.cancelDetails)}
          size="small"
        />
      </Rule>
      {taxes.length > 0 && (
        <Rule title={messages.taxes} iconName="info">
          {taxes.map((html, index) => (
            <HtmlContent key={index} html={html} applyHorizontalPadding={false} isFlush />
          ))}
        </Rule>
      )}
      {!aurelis && (
        <>
          <HotelDetailsKidsRules childAgeGroup={childAgeGroup} />
          <HotelDetailsPaymentRules amenitiesTypes={amenitiesTypes} />
        </>
      )}
    </View>
  )
}

function HotelDetailsTimeColumn({
  title,
  desc,
  flex,
}: {
  title: string
  desc: string
  flex: number
}) {
  return (
    <View style={[styles.column, { flex }]}>
      <View style={styles.timeTitle}>
        <CustomImage
          source={require('../../../assets/images/arrivaltime.webp')}
          tintColor={Colors.textGreyLight}
          style={styles.icon}
        />
        <CustomText text={title} fontType="semiBold" size="small" />
      </View>
      <CustomText text={desc} size="small" />
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  block: { gap: gutter * 1.5 },
  times: { flexDirection: 'row', gap: gutter / 2, marginHorizontal: gutter },
  // On the narrowest phones "Wymeldowanie" would leave the screen.
  column: { gap: gutter / 2, minWidth: 140 },
  timeTitle: { flexDirection: 'row', alignItems: 'center', gap: (gutter * 2) / 3 },
  icon: { width: 16, height: 16, marginLeft: 2 },
})

import { StyleSheet, View } from 'react-native'
import { aurelisChaletId } from '#/display/property/aurelisChalet'
import { useLocalize } from '#/i18n/localization'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { Sizes } from '#/ui/theme'
import { BlockTitle } from '../BlockTitle'
import { type GenericProperty } from '../GenericPropertyQuery'
import { messages } from './messages'

export function HotelDetailsDescription({ property }: { property: GenericProperty }) {
  const localize = useLocalize()
  return (
    <View style={styles.block}>
      <BlockTitle text={localize(getTitle(property))} isAurelis={property.aurelis} />
      <HtmlContent html={property.description ?? ''} isFlush />
    </View>
  )
}

function getTitle({ id, voyaroPropertyType }: GenericProperty) {
  switch (voyaroPropertyType) {
    case 'AURELIS_JET':
      return messages.aboutJet
    case 'AURELIS_YACHT':
      return messages.aboutYacht
    case 'AURELIS_VILLA':
      return id === aurelisChaletId ? messages.aboutTheChalet : messages.aboutVilla
    default:
      return messages.uberDasHotel
  }
}

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter },
})

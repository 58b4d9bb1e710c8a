import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { Colors, Sizes } from '#/ui/theme'
import { BlockTitle } from '../BlockTitle'
import { messages } from './messages'

/** What the hotel writes about itself. */
export function HotelDetailsAboutHotel({
  customizedHotelDescription,
}: {
  customizedHotelDescription: string
}) {
  const localize = useLocalize()
  return (
    <View>
      <BlockTitle text={localize(messages.hotelDescription)} />
      <View style={styles.panel}>
        <HtmlContent html={customizedHotelDescription} isFlush />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    marginTop: Sizes.gutter,
    marginHorizontal: Sizes.gutter,
    paddingVertical: Sizes.gutter,
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})

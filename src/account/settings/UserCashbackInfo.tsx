/*
 * Draws the money and points balances side by side in two equal columns. The values arrive as
 * finished text, so formatting and missing figures are the caller's concern; an empty value leaves
 * its title standing alone.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

export function UserCashbackInfo({
  shoppingCredits,
  nivolets,
}: Record<'shoppingCredits' | 'nivolets', string>) {
  const localize = useLocalize()
  return (
    <View style={styles.row}>
      <InfoComponent title={localize(messages.cashbackAmount)} value={shoppingCredits} />
      <InfoComponent
        icon={require('../../../assets/images/qz-icon-nivolets.webp')}
        title={localize(messages.cashbackPoints)}
        value={nivolets}
      />
    </View>
  )
}

interface InfoProps {
  /**
   * Left out for the money balance, whose texts then take the full column.
   */
  icon?: ImageRequireSource
  title: string
  value: string
}

/**
 * The icon is compared with `undefined` because an image source is a number, and a number of 0
 * before `&&` would itself be rendered.
 */
function InfoComponent({ icon, title, value }: InfoProps) {
  return (
    <View style={styles.column}>
      {icon !== undefined && (
        <CustomImage source={icon} tintColor={Colors.textGreyDarkCb} style={styles.icon} />
      )}
      <View style={styles.texts}>
        <CustomText text={title} size="small" color={Colors.textGreyDarkCb} />
        <CustomText text={value} size="small" fontType="semiBold" />
      </View>
    </View>
  )
}

/**
 * `flex: 1` on the columns splits the row evenly whatever the length of the texts, and on the
 * texts it makes them wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.gutter, paddingVertical: Sizes.gutter },
  column: { flex: 1, flexDirection: 'row', gap: Sizes.gutter / 3 },
  icon: { width: 15, height: 15, marginTop: 3 },
  texts: { flex: 1 },
})

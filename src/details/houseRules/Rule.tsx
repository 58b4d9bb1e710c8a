import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { Colors, Sizes } from '#/ui/theme'
import { Amenity } from '../amenities/Amenity'

interface Props {
  title: MessageDescriptor
  iconName: string
  children: ReactNode
}

/** One of the house rules, under its heading. */
export function Rule({ title, iconName, children }: Props) {
  const localize = useLocalize()
  return (
    <View style={styles.rule}>
      <Amenity
        name={localize(title)}
        iconName={iconName}
        iconColor={Colors.textGreyLight}
        fontType="semiBold"
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  rule: { gap: Sizes.gutter / 2, marginHorizontal: Sizes.gutter },
})

import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Badge } from '#/ui/Badge'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

type Partnership = 'FREEMIUM' | 'PREMIUM' | 'TRUSTED'

interface Props extends Pick<ComponentProps<typeof Badge>, 'size'> {
  /** A supplier's property has none. */
  partnership?: Partnership | null
}

/** How close a partner the property is. It keeps its distance from what follows it in a row. */
export function PartnershipBadge({ partnership, size }: Props) {
  const localize = useLocalize()
  if (!partnership || partnership === 'FREEMIUM') return null
  const { message, color } = looks[partnership]
  return (
    <View style={styles.spacing}>
      <Badge
        text={localize(message)}
        textColor={Colors.white}
        backgroundColor={color}
        borderColor={color}
        size={size}
      />
    </View>
  )
}

const looks = {
  PREMIUM: { message: messages.premium, color: Colors.gold },
  TRUSTED: { message: messages.trusted, color: Colors.darkGrey },
}

const styles = StyleSheet.create({
  spacing: { marginBottom: 2, marginRight: Sizes.gutter / 2 },
})

import { Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { FieldText } from '#/search/form/FieldText'
import { messages } from './messages'

interface Props {
  adultsCount: number
  childrenCount: number
  onPress?: () => void
}

/** As in "2 Adults, 1 Child". */
export function SearchFieldTravellers({ adultsCount, childrenCount, onPress }: Props) {
  const localize = useLocalize()
  const adults = localize(messages.adultsCount, { adultsCount })
  const children = localize(messages.childrenCount, { childrenCount })
  const field = (
    <FieldText text={childrenCount > 0 ? `${adults}, ${children}` : adults} size="small" />
  )
  if (!onPress) return field
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      {field}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
})

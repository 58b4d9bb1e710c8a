import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { messages } from './messages'

const mostIcons = 4

/** So many persons: one icon for each, or one icon and the number. */
export function GuestsCountIcon({ number }: { number: number }) {
  const localize = useLocalize()
  const isCounted = number > mostIcons
  return (
    <View
      accessible
      role="img"
      aria-label={localize(messages.persons, { count: number })}
      style={styles.row}
    >
      {Array.from({ length: isCounted ? 1 : number }, (_, index) => (
        <CustomImage
          key={index}
          source={require('../../../assets/images/person_full.webp')}
          style={styles.icon}
        />
      ))}
      {isCounted && (
        <CustomText size="small">
          {' × '}
          <CustomText text={String(number)} fontType="semiBold" size="small" />
        </CustomText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  icon: { width: 16, height: 16 },
})

import { ActivityIndicator, Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  refreshing: boolean
  onRefresh: () => void
}

/** For a browser, where a list cannot be pulled down. */
export function RefreshButton({ refreshing, onRefresh }: Props) {
  const localize = useLocalize()
  return (
    <Pressable
      role="button"
      aria-label={localize(messages.refresh)}
      aria-busy={refreshing}
      onPress={() => refreshing || onRefresh()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {refreshing ? (
        <ActivityIndicator color={Colors.greenyBlue} aria-hidden />
      ) : (
        <CustomImage
          source={require('../../../assets/images/qz-icon-refresh.webp')}
          style={styles.icon}
        />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    marginRight: Sizes.gutter / 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  icon: { width: 20, height: 20 },
})

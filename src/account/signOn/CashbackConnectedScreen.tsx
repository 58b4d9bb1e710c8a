import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { useBackPress } from '#/navigation/useBackPress'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { useReturnAfterAuthentication } from '../useReturnAfterAuthentication'
import { messages } from './messages'
import { RebaticaButton } from './RebaticaButton'

export default function CashbackConnectedScreen() {
  const localize = useLocalize()
  const { top } = useSafeAreaInsets()
  const navigateAfterSuccessfulConnection = useReturnAfterAuthentication('connection')
  useStatusBar('DarkContentWhite')
  useBackPress()

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <CustomImage
        source={require('../../../assets/images/logo_faded.webp')}
        style={styles.faded}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <CustomImage
          source={require('../../../assets/images/kelmora_logo.webp')}
          style={styles.logo}
        />
        <CustomText
          text={localize(messages.connectedTitle)}
          role="heading"
          aria-level={1}
          fontType="semiBold"
          size="header"
        />
        <CustomText text={localize(messages.connectedSubtitle)} size="small" />
        <RebaticaButton
          text={localize(messages.startBooking)}
          onPress={navigateAfterSuccessfulConnection}
        />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { ...Elements.column, gap: Sizes.gutter, padding: Sizes.gutter },
  logo: { width: 140, height: 32, alignSelf: 'center', marginVertical: Sizes.gutter * 4 },
  faded: {
    position: 'absolute',
    bottom: -30,
    alignSelf: 'center',
    width: 220,
    height: 220,
    opacity: 0.12,
  },
})

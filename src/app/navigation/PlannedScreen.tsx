import { useNavigationState, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useLocalize, type MessageDescriptor } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { messages as frameMessages } from '#/ui/frames/messages'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'

/** Stands on every route whose screen is still to be built, and says which one it is. */
export function PlannedScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const route = useRoute()
  const isFirstScreen = useNavigationState(({ routes }) => routes[0]?.key === route.key)
  useStatusBar('DarkContentTransparent')

  return (
    <View style={styles.screen}>
      <View style={styles.card}>
        <CustomText role="heading" size="header" fontType="semiBold" align="center">
          {localize(messages.title)}
        </CustomText>
        <CustomText size="small" align="center" text={localize(messages.text)} />
        <CustomText size="smaller" color={Colors.darkGrey} align="center" text={route.name} />
        {!isFirstScreen && (
          <CustomButton size="medium" text={localize(frameMessages.back)} onPress={goBack} />
        )}
      </View>
    </View>
  )
}

const messages = {
  title: { id: 'ComingSoonModal.comingSoon', defaultMessage: 'Coming soon' },
  text: {
    id: 'ComingSoonModal.underConstruction',
    defaultMessage: 'This feature is currently under construction',
  },
} satisfies Record<string, MessageDescriptor>

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Sizes.gutter,
  },
  card: {
    ...Elements.blockWithShadow,
    width: '100%',
    maxWidth: 400,
    alignItems: 'center',
    gap: Sizes.gutter,
    padding: Sizes.gutter * 2,
  },
})

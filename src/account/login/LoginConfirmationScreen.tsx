import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import logoAnimation from '../../../assets/animations/logo.json'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { useBackPress } from '#/navigation/useBackPress'
import { CustomText } from '#/ui/CustomText'
import { AnimationView } from '#/ui/pictures/AnimationView'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Sizes } from '#/ui/theme'
import { useReturnAfterAuthentication } from '../useReturnAfterAuthentication'
import { messages } from './messages'

export default function LoginConfirmationScreen() {
  const localize = useLocalize()
  const navigateAfterSuccessfulLogin = useEffectEvent(useReturnAfterAuthentication('login'))
  const isFocused = useIsFocused()
  const [hasPlayed, setHasPlayed] = useState(false)
  // A link can open its page above this one, and an animation that is covered may never end.
  if (!isFocused && !hasPlayed) setHasPlayed(true)
  useEffect(() => {
    if (hasPlayed && isFocused) navigateAfterSuccessfulLogin()
  }, [hasPlayed, isFocused])
  useStatusBar('LightContentTransparent')
  useBackPress()

  return (
    <View testID="LoginConfirmationScreen.container" style={styles.page}>
      {config.ENV !== 'test' && (
        <AnimationView
          source={logoAnimation}
          colorFilters={allWhite}
          loop={false}
          onAnimationFinish={() => setHasPlayed(true)}
          style={styles.logo}
        />
      )}
      <CustomText
        text={localize(messages.confirmationTitle)}
        role="heading"
        aria-level={1}
        fontType="semiBold"
        size="title"
        color={Colors.white}
        align="center"
      />
      <CustomText text={localize(messages.confirmationText)} color={Colors.white} align="center" />
    </View>
  )
}

const allWhite = [{ keypath: '*', color: Colors.white }]

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.gutter,
    padding: Sizes.gutter * 2,
    backgroundColor: Colors.greenyBlue,
  },
  logo: { width: 120, height: 120 },
})

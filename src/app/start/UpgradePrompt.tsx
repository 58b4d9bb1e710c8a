import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { openStorePage } from '#/platform/otherApps/storePage'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import {
  buttonSkip,
  buttonUpgrade,
  subtitleUpgradeOptional,
  subtitleUpgradeRequired,
  title,
} from './messages'

/** Asks to install the newer version; without `onSkip` there is no way around it. */
export function UpgradePrompt({ onSkip }: { onSkip?: () => void }) {
  const localize = useLocalize()
  return (
    <View style={styles.container}>
      <CustomText
        text={localize(title)}
        color={Colors.white}
        fontType="semiBold"
        align="center"
        role="heading"
      />
      <CustomText
        text={localize(onSkip ? subtitleUpgradeOptional : subtitleUpgradeRequired)}
        color={Colors.white}
        size="small"
        align="center"
      />
      <CustomButton
        text={localize(buttonUpgrade)}
        backgroundColor={Colors.white}
        textColor={Colors.greenyBlue}
        fullWidth
        onPress={openStorePage}
      />
      {onSkip && (
        <CustomButton
          text={localize(buttonSkip)}
          textColor={Colors.white}
          fullWidth
          onPress={onSkip}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    margin: 2 * Sizes.gutter,
  },
})

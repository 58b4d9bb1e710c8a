import { useEffect } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { hideSplash } from '#/platform/start/splash'
import { messages } from '#/ui/messages'
import { Colors, Fonts, Sizes } from '#/ui/theme'
import { StartFrame } from './StartFrame'

/** Stands in for the whole app. The catalogs have gone with it, so it shows the default texts. */
export function AppFailure({ tryAgain }: { tryAgain: () => void }) {
  useEffect(() => void hideSplash(), [])
  return (
    <StartFrame>
      <View style={styles.notice}>
        <Text role="alert" style={styles.text}>
          {messages.defaultErrorTitle.defaultMessage}
        </Text>
        <Pressable role="button" onPress={tryAgain} style={styles.button}>
          <Text style={[styles.text, styles.buttonText]}>{messages.tryAgain.defaultMessage}</Text>
        </Pressable>
      </View>
    </StartFrame>
  )
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: Sizes.gutter },
  text: { fontFamily: Fonts.semiBold, fontSize: 16, color: Colors.white },
  button: {
    padding: Sizes.gutter,
    borderRadius: Sizes.buttonBorderRadius,
    backgroundColor: Colors.white,
  },
  buttonText: { color: Colors.textGreyDark },
})

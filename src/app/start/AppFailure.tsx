import { useEffect } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { hideSplash } from '#/platform/start/splash'
import { messages } from '#/ui/messages'
import { useFonts } from '#/ui/fonts'
import { Colors, Sizes } from '#/ui/theme'
import { StartFrame } from './StartFrame'

/** Stands in for the whole app. The catalogs have gone with it, so it shows the default texts. */
export function AppFailure({ tryAgain }: { tryAgain: () => void }) {
  const { semiBold } = useFonts()
  useEffect(() => void hideSplash(), [])
  return (
    <StartFrame>
      <View style={styles.notice}>
        <Text role="alert" style={[semiBold, styles.text]}>
          {messages.defaultErrorTitle.defaultMessage}
        </Text>
        <Pressable role="button" onPress={tryAgain} style={styles.button}>
          <Text style={[semiBold, styles.text, styles.buttonText]}>
            {messages.tryAgain.defaultMessage}
          </Text>
        </Pressable>
      </View>
    </StartFrame>
  )
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: Sizes.gutter },
  text: { fontSize: 16, color: Colors.white },
  button: {
    padding: Sizes.gutter,
    borderRadius: Sizes.buttonBorderRadius,
    backgroundColor: Colors.white,
  },
  buttonText: { color: Colors.textGreyDark },
})

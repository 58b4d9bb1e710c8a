import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '../CustomButton'
import { CustomText } from '../CustomText'
import { messages } from '../messages'
import { Colors, Sizes } from '../theme'
import { useAnnouncement } from '../useAnnouncement'

interface Props {
  text?: string
  /** Adds a button for another try. */
  onTryAgain?: () => void
}

/** Stands in the place of content that failed to load. */
export function ErrorMessage({ text, onTryAgain }: Props) {
  const localize = useLocalize()
  const shownText = text ?? localize(messages.genericErrorMessage)
  const { box, measure, hiddenHeight } = useHeightUnderStatusBar()
  useAnnouncement(shownText)

  return (
    <View ref={box} onLayout={measure} style={[styles.box, { paddingTop: hiddenHeight }]}>
      <View role="alert" style={styles.text}>
        <CustomText text={shownText} color={Colors.red} size="small" align="center" />
      </View>
      {onTryAgain && (
        <View style={styles.button}>
          <CustomButton text={localize(messages.tryAgain)} size="small" onPress={onTryAgain} />
        </View>
      )}
    </View>
  )
}

/** Only a message at the top edge of the screen has to make room for the status bar. */
function useHeightUnderStatusBar() {
  const statusBarHeight = useSafeAreaInsets().top
  const box = useRef<View>(null)
  const [hiddenHeight, setHiddenHeight] = useState(0)
  const measure = () =>
    box.current?.measureInWindow((_x, y) => {
      setHiddenHeight(y >= 0 ? Math.max(0, statusBarHeight - y) : 0)
    })
  return { box, measure, hiddenHeight }
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: { margin: Sizes.gutter },
  button: { marginBottom: Sizes.gutter },
})

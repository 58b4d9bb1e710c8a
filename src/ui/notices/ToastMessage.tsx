import { useEffect, useState } from 'react'
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { CustomText } from '../CustomText'
import { messages } from '../messages'
import { Colors, Elements, Sizes } from '../theme'
import { useIsOnView } from '../useIsOnView'
import { Toast } from './Toast'

interface Props {
  title: string
  subtitle: string
  messageType: 'success' | 'error'
  /** The host keeps a toast that it has moved off the screen. */
  isVisible: boolean
  /** Milliseconds: less than a whole toast's for one that was on view before. */
  timeLeft: number
}

export function ToastMessage({ title, subtitle, messageType, isVisible, timeLeft }: Props) {
  const localize = useLocalize()
  const screenWidth = useWindowDimensions().width
  const look = looks[messageType]
  const isHeard = useIsOnView() && isVisible
  useEffect(() => {
    if (isHeard) Toast.readOut()
  }, [isHeard])

  return (
    <View
      role="alert"
      aria-hidden={!isVisible}
      style={[
        styles.card,
        { width: screenWidth - 2 * Sizes.gutter, backgroundColor: look.background },
      ]}
    >
      <View style={styles.row}>
        <Image source={look.picture} style={styles.picture} accessibilityLabel="" />
        <View style={styles.texts}>
          <CustomText text={title} color={look.text} fontType="semiBold" size="small" />
          <CustomText text={subtitle} color={look.text} size="smaller" />
        </View>
        <Pressable
          role="button"
          aria-label={localize(messages.close)}
          disabled={!isVisible}
          onPress={Toast.hide}
          hitSlop={8}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Image
            source={require('../../../assets/images/close.webp')}
            tintColor={look.closeTint}
            style={styles.closePicture}
            accessibilityLabel=""
          />
        </Pressable>
      </View>
      <View style={styles.bar}>
        {isVisible && <TimeLeft time={timeLeft} color={look.progress} />}
      </View>
    </View>
  )
}

/** A bar that empties from right to left until the host hides the toast. */
function TimeLeft({ time, color }: { time: number; color: string }) {
  const [width, setWidth] = useState(0)
  const [progress] = useState(() => new Animated.Value(1 - time / Toast.visibilityTime))

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: time,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    })
    animation.start()
    return () => animation.stop()
  }, [progress, time])

  return (
    <Animated.View
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      style={{
        flex: 1,
        backgroundColor: color,
        transform: [{ translateX: Animated.multiply(progress, -width) }],
      }}
    />
  )
}

const looks = {
  success: {
    picture: require('../../../assets/images/toast_success.webp'),
    background: Colors.greenyBlue,
    text: Colors.white,
    closeTint: undefined,
    progress: Colors.lightGreen,
  },
  error: {
    picture: require('../../../assets/images/toast_error.webp'),
    background: Colors.lightRed,
    text: Colors.red,
    closeTint: Colors.red,
    progress: Colors.lighterRed,
  },
}

const styles = StyleSheet.create({
  card: {
    ...Elements.blockWithShadow,
    maxWidth: 500,
    borderRadius: Sizes.infoBlockBorderRadius,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter, padding: Sizes.gutter },
  picture: { width: 24, height: 24 },
  texts: { flex: 1 },
  close: { padding: 6 },
  pressed: { opacity: 0.5 },
  closePicture: { width: 16, height: 16 },
  bar: { height: 10 },
})

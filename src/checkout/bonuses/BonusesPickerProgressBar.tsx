import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  selectedBonusesCount: number
  maxSelection: number
  isAurelis: boolean
}

/** What is seen of the fill while nothing is chosen. */
const stubWidth = 8

export function BonusesPickerProgressBar({ selectedBonusesCount, maxSelection, isAurelis }: Props) {
  const localize = useLocalize()
  const [width, setWidth] = useState(0)
  const share = selectedBonusesCount && selectedBonusesCount / maxSelection
  const [shownShare] = useState(() => new Animated.Value(share))
  useEffect(() => {
    Animated.timing(shownShare, { toValue: share, useNativeDriver: Platform.OS !== 'web' }).start()
  }, [shownShare, share])

  const translateX = shownShare.interpolate({
    inputRange: [0, 1],
    outputRange: [stubWidth - width, 0],
    extrapolate: 'clamp',
  })
  const backgroundColor = isAurelis ? Colors.black : Colors.darkGreen
  const hasRoom = selectedBonusesCount < maxSelection

  return (
    <View style={styles.block}>
      <View style={styles.track} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Animated.View
          style={[styles.fill, { backgroundColor, width, transform: [{ translateX }] }]}
        />
      </View>
      <CustomText
        aria-live="polite"
        text={localize(hasRoom ? messages.chooseAnother : messages.maximumReached)}
        size="small"
      />
    </View>
  )
}

const height = 18

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter / 2 },
  track: {
    height,
    borderRadius: height / 2,
    backgroundColor: Colors.lightGrey,
    overflow: 'hidden',
  },
  // Rounder, the stub would shrink to a speck between its own end and the track's.
  fill: { height, borderRadius: height / 6 },
})

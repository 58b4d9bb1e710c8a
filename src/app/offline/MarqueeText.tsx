import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, ScrollView, StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'

const delay = 1000
const timePerPass = 10_000

/** One line of text that scrolls sideways when it is wider than its place. */
export function MarqueeText({ text }: { text: string }) {
  const [widths, setWidths] = useState({ place: 0, text: 0 })
  const [progress] = useState(() => new Animated.Value(0))
  const isTooWide = widths.place > 0 && widths.text > widths.place

  useEffect(() => {
    if (!isTooWide) return
    const pass = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration: timePerPass,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    })
    const passes = Animated.loop(pass)
    passes.start()
    return () => {
      passes.stop()
      progress.setValue(0)
    }
  }, [isTooWide, progress])

  return (
    <View
      onLayout={({ nativeEvent }) =>
        setWidths((known) => ({ ...known, place: nativeEvent.layout.width }))
      }
    >
      {/* A list that cannot be scrolled by hand lets the text be as wide as it is. */}
      <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        <Animated.View
          style={[
            styles.text,
            isTooWide && {
              transform: [
                {
                  translateX: progress.interpolate({
                    inputRange: [0, 1],
                    outputRange: [0, -widths.text],
                  }),
                },
              ],
            },
          ]}
          onLayout={({ nativeEvent }) =>
            setWidths((known) => ({ ...known, text: nativeEvent.layout.width }))
          }
        >
          <CustomText text={text} color={Colors.white} size="small" numberOfLines={1} />
        </Animated.View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: Sizes.gutter },
})

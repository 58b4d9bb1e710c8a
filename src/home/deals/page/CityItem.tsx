/*
 * Draws one city as a pressable row, with its picture, name and number of properties, and lets it
 * fade and slide in after a delay. A single animated value, running from 0 to 1, drives both the
 * opacity and the vertical shift. The parent staggers the rows by giving each its own delay; the
 * press is passed on to it unchanged.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from '../messages'
import type { CityDeal } from './DealsSearchCountryDealsQuery'

interface Props {
  city: CityDeal
  onPress: () => void
  /** How many milliseconds it waits before it comes into view. */
  animationDelay: number
}

export function CityItem({ city, onPress, animationDelay }: Props) {
  const localize = useLocalize()
  // The initializer function makes the value once, so it survives re-renders; a new value on each
  // render would put the row back to invisible.
  const [shown] = useState(() => new Animated.Value(0))
  // The row starts 10 points above its place and sinks into it: at 0.5 it is half opaque and 5
  // points too high.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-10, 0] })

  // Runs on mount, and again if the delay changes. The value isn't set back to 0, so a row that is
  // already in view stays there; only a new mount plays the entrance again.
  useEffect(() => {
    // Opacity and transform are styles that the native driver can animate; on the web there is no
    // such driver, so it is switched off there.
    const entrance = Animated.timing(shown, {
      toValue: 1,
      delay: animationDelay,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    })
    entrance.start()
    // Ends a delayed or running entrance when the row goes away, as happens when another country
    // is selected.
    return () => entrance.stop()
  }, [shown, animationDelay])

  return (
    <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.city, pressed && styles.pressed]}
      >
        <CustomImage source={city.imageLink} resizeMode="cover" style={styles.picture} />
        <View style={styles.texts}>
          <CustomText text={city.name} fontType="semiBold" numberOfLines={1} />
          <CustomText
            text={localize(messages.propertiesCount, { count: city.propertiesCount })}
            size="small"
            color={Colors.greenyBlue}
          />
        </View>
      </Pressable>
    </Animated.View>
  )
}

const { gutter, blockBorderRadius: borderRadius } = Sizes

const styles = StyleSheet.create({
  city: { flexDirection: 'row', alignItems: 'center', gap: gutter * 0.75, borderRadius },
  pressed: { opacity: 0.7 },
  picture: { width: 60, height: 60, borderRadius },
  texts: { minWidth: 136, maxWidth: 200 },
})

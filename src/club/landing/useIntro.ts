import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, useWindowDimensions } from 'react-native'

const slideDistance = 120
const useNativeDriver = Platform.OS !== 'web'

/** Once for each opening: the welcome slides in on black, then the curtain falls and shows the page. */
export function useIntro() {
  const { height } = useWindowDimensions()
  const [slide] = useState(() => new Animated.Value(-slideDistance))
  const [fall] = useState(() => new Animated.Value(0))
  const [stage, setStage] = useState<'welcome' | 'curtain' | 'finished'>('welcome')

  useEffect(() => {
    if (stage === 'finished') return
    const isWelcome = stage === 'welcome'
    const motion = isWelcome
      ? Animated.timing(slide, { toValue: 0, delay: 500, duration: 1500, useNativeDriver })
      : Animated.timing(fall, {
          toValue: 1,
          duration: 2000,
          easing: Easing.linear,
          useNativeDriver,
        })
    motion.start()
    // The clock decides, so that the page becomes usable also where no frame is drawn meanwhile.
    const timer = setTimeout(() => setStage(isWelcome ? 'curtain' : 'finished'), 2000)
    return () => clearTimeout(timer)
  }, [stage, slide, fall])

  const fadeInFrom = (start: number) =>
    slide.interpolate({ inputRange: [start, 0], outputRange: [0, 1], extrapolate: 'clamp' })
  return {
    listShown: stage !== 'welcome',
    introFinished: stage === 'finished',
    welcomeStyle: { opacity: fadeInFrom(-slideDistance), transform: [{ translateY: slide }] },
    sceneryStyle: { opacity: fadeInFrom(-10) },
    curtainStyle: {
      transform: [
        { translateY: fall.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
      ],
    },
  }
}

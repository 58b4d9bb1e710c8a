import LottieView, { type AnimationObject } from 'lottie-react-native'
import { StyleSheet } from 'react-native'

export interface VectorAnimationProps {
  /** The content of a vector-animation file (Lottie JSON) of the app. */
  source: AnimationObject
  /** Colours for the layers that the key path names; "*" names every layer. */
  colorFilters?: { keypath: string; color: string }[]
  /** Without end by default. */
  loop?: boolean
  /** Called at the end of an animation that does not repeat. */
  onAnimationFinish?: () => void
}

/** Fills its parent and plays as soon as it shows. */
export function VectorAnimation({ onAnimationFinish, ...animation }: VectorAnimationProps) {
  return (
    <LottieView
      {...animation}
      autoPlay
      style={StyleSheet.absoluteFill}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.()
      }}
      // Who waits for the end must not wait for ever.
      onAnimationFailure={onAnimationFinish}
    />
  )
}

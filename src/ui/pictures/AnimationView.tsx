import { type StyleProp, View, type ViewStyle } from 'react-native'
import { VectorAnimation, type VectorAnimationProps } from '#/platform/VectorAnimation'

interface Props extends VectorAnimationProps {
  style?: StyleProp<ViewStyle>
}

/** Decoration that moves: screen readers skip it. */
export function AnimationView({ style, ...animation }: Props) {
  return (
    <View style={style} aria-hidden>
      <VectorAnimation {...animation} />
    </View>
  )
}

import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import { gradient } from '#/ui/gradient'
import { CustomImage } from '#/ui/pictures/CustomImage'

interface Props {
  source: ImageRequireSource
  /** The colours that lie over the picture, from the top down, as in a style sheet's gradient. */
  shades: string[]
}

/** Fills its parent with a picture that is dark enough for white text. */
export function ShadedPicture({ source, shades }: Props) {
  return (
    <View style={StyleSheet.absoluteFill}>
      <CustomImage source={source} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, gradient(...shades)]} />
    </View>
  )
}

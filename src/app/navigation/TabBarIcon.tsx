import { type ImageRequireSource, StyleSheet } from 'react-native'
import { Image } from '#/platform/Image'

interface Props {
  tintColor: string
  iconSrcRequired: ImageRequireSource
}

export function TabBarIcon({ tintColor, iconSrcRequired }: Props) {
  return (
    <Image
      source={iconSrcRequired}
      tintColor={tintColor}
      contentFit="contain"
      style={styles.icon}
      accessibilityLabel=""
    />
  )
}

const styles = StyleSheet.create({
  icon: { width: 22, height: 22 },
})

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsConnected } from '#/api/connectivity'
import { CustomText } from '#/ui/CustomText'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { ImagePlaceholder } from '#/ui/pictures/ImagePlaceholder'
import { Colors, Sizes } from '#/ui/theme'
import type { BannerContent } from './bannerContent'

interface Props {
  banner: BannerContent
  showLogo: boolean
  minBannerHeight?: number
  /** For a picture that was not made for the texts: they must be readable on its brightest spot. */
  isDarkened: boolean
}

export function Banner({ banner, showLogo, minBannerHeight, isDarkened }: Props) {
  const { imageUrl, title, title2, subtitle, subtitle2, asteriskText } = banner
  const titles = [title, title2].filter(Boolean).join('\n')
  const subtitles = subtitle && [subtitle, subtitle2].filter(Boolean).join('\n')
  // Seen until the picture is there. One without texts is a campaign's, on a black page.
  const backgroundColor = titles ? Colors.darkGreen : Colors.black
  const paddingTop = useSafeAreaInsets().top

  return (
    <View style={[styles.banner, { paddingTop, minHeight: minBannerHeight, backgroundColor }]}>
      {imageUrl !== undefined && <Picture key={imageUrl} address={imageUrl} />}
      <View style={[styles.shade, isDarkened && styles.darkShade]} />
      {showLogo ? (
        <CustomImage
          source={require('../../../assets/images/home/logo.webp')}
          alt="Voyaro"
          style={styles.logo}
        />
      ) : (
        <View style={styles.withoutLogo} />
      )}
      <View style={styles.texts}>
        {!!titles && (
          <CustomText
            {...line}
            role="heading"
            aria-level={1}
            text={titles}
            fontType="bold"
            size="header"
          />
        )}
        {!!subtitles && <CustomText {...line} text={subtitles} size="small" />}
        {!!asteriskText && <CustomText {...line} text={asteriskText} size="smaller" />}
      </View>
    </View>
  )
}

const line = { color: Colors.white, align: 'center' } as const

/** The texts on it are white, so its place stays dark: a placeholder only shimmers through. */
function Picture({ address }: { address: string }) {
  const isConnected = useIsConnected()
  const [failure, setFailure] = useState<'online' | 'offline'>()
  // What has failed is tried again when the connection has been lost and is back.
  if (failure === 'online' && !isConnected) setFailure('offline')
  if (failure === 'offline' && isConnected) setFailure(undefined)

  if (failure) {
    return (
      <View style={styles.placeholder}>
        <ImagePlaceholder width="100%" height="100%" />
      </View>
    )
  }
  return (
    <CustomImage
      source={address}
      resizeMode="cover"
      showPlaceholder={false}
      showLoadingIndicator={false}
      onLoadError={() => setFailure('online')}
      style={StyleSheet.absoluteFill}
    />
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  banner: { paddingBottom: gutter * 6 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black, opacity: 0.1 },
  darkShade: { opacity: 0.45 },
  placeholder: { ...StyleSheet.absoluteFill, opacity: 0.2 },
  logo: { width: 150, height: 100 },
  withoutLogo: { height: defaultTitleOutputPosY + gutter },
  texts: { alignSelf: 'center', maxWidth: 640, paddingHorizontal: gutter * 2, gap: gutter / 2 },
})

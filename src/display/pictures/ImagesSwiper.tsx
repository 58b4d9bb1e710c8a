import { Fragment, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { animateLayout } from '#/ui/animateLayout'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { PageIndicator } from '#/ui/pictures/PageIndicator'
import { PagePager } from '#/ui/pictures/PagePager'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  images: readonly string[]
  /** Without it, the swiper is as wide as its place. */
  width?: number
  height?: number
  /** Without it, a press opens the pictures full screen. */
  onSlidePress?: (event: GestureResponderEvent) => void
  /** Takes the swiper's place when the first picture cannot be loaded. */
  placeholder?: ReactNode
  onFirstImageUnavailable?: () => void
  /** Whether a picture fills its page, or lies inside it with rounded corners. */
  fullWidth?: boolean
  /** Says what the pictures show, such as the hotel's name. */
  alt?: string
}

/** Pictures side by side. Only the one in front and its neighbours are there, however many there are. */
export function ImagesSwiper({
  images,
  width,
  height = 200,
  onSlidePress,
  placeholder,
  onFirstImageUnavailable,
  fullWidth = true,
  alt,
}: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [page, setPage] = useState(0)
  const [firstImage, setFirstImage] = useState<'Loading' | 'Loaded' | 'Unavailable'>('Loading')

  // A list reuses its rows: other pictures start with their first. Only a pager that was turned is
  // built anew for them, which is the larger part of what such a row costs.
  const [shown, setShown] = useState({ first: images[0], pagerKey: 0 })
  if (shown.first !== images[0]) {
    setShown({ first: images[0], pagerKey: shown.pagerKey + page })
    setPage(0)
    setFirstImage('Loading')
  }

  const reportUnavailable = useEffectEvent(() => onFirstImageUnavailable?.())
  useEffect(() => {
    if (firstImage === 'Unavailable') reportUnavailable()
  }, [firstImage])

  // The first word counts: the end of loading is reported after a failure as well. The pages know
  // nothing of `firstImage`, so that they are not drawn a second time when it has come.
  const settle = (end: typeof firstImage) =>
    setFirstImage((state) => (state === 'Loading' ? end : state))
  const giveWay = () => {
    animateLayout()
    settle('Unavailable')
  }
  const hasCounter = images.length > mostDots
  const showPicture = (image: string, index: number) => (
    <Pressable
      role="button"
      aria-label={`${alt ?? localize(messages.picture)} ${index + 1} / ${images.length}`}
      onPress={onSlidePress ?? (() => navigate('ImagesSwiper', { images: [...images] }))}
      style={({ pressed }) => [styles.slide, !fullWidth && styles.inset, pressed && styles.pressed]}
    >
      <CustomImage
        source={image}
        resizeMode="cover"
        style={styles.picture}
        {...(index === 0 && { onLoadEnd: () => settle('Loaded'), onLoadError: giveWay })}
      />
    </Pressable>
  )

  if (firstImage === 'Unavailable') return placeholder
  return (
    <View style={{ width: width ?? '100%', height }}>
      <PagePager
        key={shown.pagerKey}
        page={page}
        onPageChange={setPage}
        width={width}
        testID="ImagesSwiper.pager"
      >
        {images.map((image, index) => (
          <Fragment key={index}>
            {Math.abs(index - page) <= 1 && showPicture(image, index)}
          </Fragment>
        ))}
      </PagePager>
      {firstImage === 'Loaded' && images.length > 1 && (
        <PageIndicator
          page={page}
          pageCount={images.length}
          onPageChange={setPage}
          style={
            hasCounter
              ? [styles.counter, !fullWidth && styles.insetCounter]
              : [styles.dots, !fullWidth && styles.insetDots]
          }
        >
          {hasCounter ? (
            <CustomText
              text={`${page + 1}/${images.length}`}
              color={Colors.white}
              fontType="semiBold"
              size="badgeSmall"
            />
          ) : (
            images.map((_image, index) => (
              <View key={index} style={[styles.dot, index === page && styles.currentDot]} />
            ))
          )}
        </PageIndicator>
      )}
    </View>
  )
}

const mostDots = 10

const styles = StyleSheet.create({
  // A browser draws the frame of the focus inside the slide, and the picture has to lie behind it.
  slide: { flex: 1, outlineOffset: -4 },
  picture: { flex: 1, zIndex: -1 },
  inset: { margin: Sizes.gutter, borderRadius: Sizes.blockBorderRadius, overflow: 'hidden' },
  pressed: { opacity: 0.8 },
  counter: {
    position: 'absolute',
    left: Sizes.gutter,
    bottom: Sizes.gutter,
    minWidth: 47,
    minHeight: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.buttonBorderRadius,
    backgroundColor: Colors.blackSemiTransparent,
    pointerEvents: 'none',
  },
  insetCounter: { margin: Sizes.gutter / 2 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Sizes.gutter / 2,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  insetDots: { bottom: Sizes.gutter * 1.5 },
  dot: {
    width: 6,
    height: 6,
    margin: Sizes.gutter / 4,
    borderRadius: 3,
    borderWidth: 1,
    borderColor: Colors.white,
    boxShadow: '0 0 2px #00000066',
  },
  currentDot: { backgroundColor: Colors.white },
})

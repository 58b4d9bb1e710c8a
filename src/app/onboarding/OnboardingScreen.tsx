import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { setSkipOnboarding } from '#/session/storageItems'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { PageIndicator } from '#/ui/pictures/PageIndicator'
import { PagePager } from '#/ui/pictures/PagePager'
import { updateStatusBarWithConfig } from '#/ui/statusBar'
import { Colors, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { messages } from './messages'
import { OnboardingCarouselSlide } from './OnboardingCarouselSlide'

const contentBottomOffset = 180

/** Introduces the app, until the person has once gone through it or skipped it. */
export function OnboardingScreen({ onFinished }: { onFinished: () => void }) {
  const localize = useLocalize()
  const insets = useSafeAreaInsets()
  const [page, setPage] = useState(0)
  const isLastPage = page === slides.length - 1
  const slide = slides[page]
  useAnnouncement(slide && localize(slide.title))

  useEffect(() => updateStatusBarWithConfig('LightContentTransparent'), [])

  const finish = () => {
    setSkipOnboarding(true)
    onFinished()
  }

  return (
    <View style={styles.container} testID="Onboarding.container">
      <View style={styles.pages} role="status">
        <PagePager page={page} onPageChange={setPage} testID="Onboarding.pager">
          {slides.map(({ title, subtitle, picture }) => (
            <OnboardingCarouselSlide
              key={title.id}
              title={localize(title)}
              subtitle={localize(subtitle)}
              picture={picture}
              contentBottomOffset={contentBottomOffset}
            />
          ))}
        </PagePager>
      </View>
      <View style={[styles.controls, { paddingBottom: insets.bottom }]}>
        <PageIndicator
          page={page}
          pageCount={slides.length}
          onPageChange={setPage}
          style={styles.dots}
        >
          {slides.map(({ title }, index) => (
            <View key={title.id} style={[styles.dot, index === page && styles.currentDot]} />
          ))}
        </PageIndicator>
        <CustomButton
          text={localize(messages.continueButton)}
          onPress={isLastPage ? finish : () => setPage(page + 1)}
          fullWidth
          testID="Onboarding.continueButton"
        />
        {isLastPage ? (
          <View style={styles.skip} />
        ) : (
          <Pressable
            role="button"
            onPress={finish}
            testID="Onboarding.skipButton"
            style={({ pressed }) => [styles.skip, pressed && styles.pressed]}
          >
            <CustomText
              text={localize(messages.skipButton)}
              color={Colors.white}
              fontType="semiBold"
              size="small"
            />
          </Pressable>
        )}
      </View>
    </View>
  )
}

const slides = [
  {
    title: messages.slide1Title,
    subtitle: messages.slide1Subtitle,
    picture: require('../../../assets/images/background/onboarding/slide_1.webp'),
  },
  {
    title: messages.slide2Title,
    subtitle: messages.slide2Subtitle,
    picture: require('../../../assets/images/background/onboarding/slide_2.webp'),
  },
  {
    title: messages.slide3Title,
    subtitle: messages.slide3Subtitle,
    picture: require('../../../assets/images/background/onboarding/slide_3.webp'),
  },
  {
    title: messages.slide4Title,
    subtitle: messages.slide4Subtitle,
    picture: require('../../../assets/images/background/onboarding/slide_4.webp'),
  },
]

const styles = StyleSheet.create({
  // The colour of the pictures at their lower edge.
  container: { flex: 1, backgroundColor: '#041F28' },
  pages: { flex: 1 },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingHorizontal: Sizes.gutter,
  },
  dots: { flexDirection: 'row', gap: 8, padding: Sizes.gutter },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#95989A' },
  currentDot: { backgroundColor: Colors.white },
  skip: { height: 60, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  pressed: { opacity: 0.8 },
})

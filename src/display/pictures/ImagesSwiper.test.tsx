/*
 * Drives the swiper through a real stack navigator, since a press on a picture leads to another
 * screen. Nothing is loaded or scrolled by itself here: the tests send the load, error and scroll
 * events that a device would, and then look at which pictures, dots, counters or placeholders are
 * there. Two tests at the end do the same for `PropertyImagesSlider`.
 */
import { createStaticNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { type ReactElement } from 'react'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import { ImagesSwiper } from './ImagesSwiper'
import ImagesSwiperScreen from './ImagesSwiperScreen'
import { PropertyImagesSlider } from './PropertyImagesSlider'

const pictures = (count: number) =>
  Array.from({ length: count }, (_, index) => `https://pictures.example/${index + 1}.jpg`)

/**
 * The swiper sits on the first screen, where the navigator starts; the full-screen one is
 * registered beside it so that a press has somewhere to go.
 */
async function show(swiper: ReactElement) {
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({
      screenOptions: { headerShown: false },
      screens: { Hotel: () => swiper, ImagesSwiper: ImagesSwiperScreen },
    }),
  )
  await render(
    <IntlProvider locale="en">
      <Navigation />
    </IntlProvider>,
  )
}

/**
 * Looks for the native image views by file name. A remote picture has a `uri`, a bundled one is
 * known by its `testUri`. The slash before the name keeps "1.jpg" from matching "11.jpg".
 */
const find = (file: string) =>
  screen.container.queryAll(
    ({ type, props }) =>
      type === 'ViewManagerAdapter_ExpoImage' &&
      (props.source[0].uri ?? props.source[0].testUri).endsWith(`/${file}`),
  )
/**
 * The picture must be there at that moment: with page 1 in front, "5.jpg" has no view to receive
 * the event.
 */
const load = (file: string) =>
  fireEvent(find(file)[0]!, 'load', { nativeEvent: { source: { width: 3, height: 2 } } })
const fail = (file: string) =>
  fireEvent(find(file)[0]!, 'error', { nativeEvent: { error: 'not found' } })

const pageWidth = 750
/**
 * Pages count from 1, offsets from 0: page 6 lies at 5 * 750 = 3750.
 */
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.getByTestId('ImagesSwiper.pager'), {
    nativeEvent: {
      contentOffset: { x: (page - 1) * pageWidth, y: 0 },
      contentSize: { width: 0, height: 0 },
      layoutMeasurement: { width: pageWidth, height: 200 },
    },
  })

test('only the picture in front and its neighbours are there', async () => {
  await show(<ImagesSwiper images={pictures(20)} />)
  // Evaluated anew at each call, as the set of pictures changes with the page.
  const loaded = () => pictures(20).flatMap((_, i) => (find(`${i + 1}.jpg`).length ? [i + 1] : []))
  expect(loaded()).toEqual([1, 2])
  await swipeTo(6)
  expect(loaded()).toEqual([5, 6, 7])
})

test('the pages are counted from the moment when the first picture has loaded', async () => {
  await show(<ImagesSwiper images={pictures(11)} />)
  // The second picture may well load sooner; that alone must not bring up the page indicator.
  await load('2.jpg')
  expect(screen.queryByRole('adjustable')).toBeNull()
  await load('1.jpg')
  expect(screen.getByText('1/11')).toBeOnTheScreen()
  await swipeTo(11)
  expect(screen.getByText('11/11')).toBeOnTheScreen()
})

// A single picture has no indicator, so the optional chaining yields undefined. Ten still have
// dots, while the eleven of the test above are counted in figures.
test.each([
  { count: 1, dots: undefined },
  { count: 2, dots: 2 },
  { count: 10, dots: 10 },
])('$count pictures have $dots dots', async ({ count, dots }) => {
  await show(<ImagesSwiper images={pictures(count)} />)
  await load('1.jpg')
  expect(screen.queryByRole('adjustable')?.children.length).toBe(dots)
})

test('without its first picture, the swiper gives way to the placeholder', async () => {
  const onFirstImageUnavailable = jest.fn()
  await show(
    <ImagesSwiper
      images={pictures(3)}
      placeholder={<Text>No pictures</Text>}
      onFirstImageUnavailable={onFirstImageUnavailable}
    />,
  )
  // A later picture that fails leaves the pager in place; only the first one decides.
  await fail('2.jpg')
  expect(screen.queryByText('No pictures')).toBeNull()
  await fail('1.jpg')
  expect(screen.getByText('No pictures')).toBeOnTheScreen()
  expect(screen.queryByTestId('ImagesSwiper.pager')).toBeNull()
  expect(onFirstImageUnavailable).toHaveBeenCalledTimes(1)
})

test('once it has loaded, the first picture is not missed when it comes back in vain', async () => {
  await show(<ImagesSwiper images={pictures(5)} />)
  await load('1.jpg')
  // On page 4 only pictures 3 to 5 are there, so the first is dropped and has to load again on the
  // way back.
  await swipeTo(4)
  await swipeTo(1)
  await fail('1.jpg')
  expect(screen.getByTestId('ImagesSwiper.pager')).toBeOnTheScreen()
})

test('a press opens all pictures full screen, from the first one', async () => {
  await show(<ImagesSwiper images={pictures(3)} />)
  await swipeTo(2)
  // The second picture is pressed, yet the list on the next screen begins with the first.
  await userEvent.press(screen.getByRole('button', { name: 'Picture 2 / 3' }))
  const shown = await screen.findAllByRole('img')
  expect(shown.map((picture) => picture.props['aria-label'])).toEqual([
    'Picture 1 / 3',
    'Picture 2 / 3',
    'Picture 3 / 3',
  ])
  await userEvent.press(screen.getByRole('button', { name: 'Back' }))
  expect(await screen.findByTestId('ImagesSwiper.pager')).toBeOnTheScreen()
})

// With no photos the button is named by `alt` alone, without a position, and the press still
// reaches the caller.
test.each([
  { photos: pictures(2), name: 'Hotel Sonne 1 / 2' },
  { photos: [], name: 'Hotel Sonne' },
])('a slider of $photos.length photos calls its own press', async ({ photos, name }) => {
  const onSlidePress = jest.fn()
  await show(<PropertyImagesSlider photos={photos} alt="Hotel Sonne" onSlidePress={onSlidePress} />)
  await userEvent.press(screen.getByRole('button', { name }))
  expect(onSlidePress).toHaveBeenCalledTimes(1)
})

// No `onSlidePress` is given here, unlike above, so there is nothing to press.
test('without photos, the slider shows the placeholder of its kind, which is no button', async () => {
  await show(<PropertyImagesSlider photos={[]} placeholderImageType="Room" />)
  expect(find('qz_img_placeholder_room.webp')).toHaveLength(1)
  expect(screen.queryByRole('button')).toBeNull()
})

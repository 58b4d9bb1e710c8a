import { fireEvent, render, screen } from '@testing-library/react-native'
import { CustomImage } from './CustomImage'

const lake = 'https://pictures.example/lake.jpg'
const tower = 'https://pictures.example/tower.jpg'

const pictures = () =>
  screen.container.queryAll((element) => element.type === 'ViewManagerAdapter_ExpoImage')
const files = () =>
  pictures().map(({ props }) => {
    const { uri, testUri } = props.source[0]
    return (uri ?? testUri).split('/').pop()
  })
const isLoading = () => screen.queryByTestId('CustomImageLoading') !== null
const fail = (picture = pictures().at(-1)!) =>
  fireEvent(picture, 'error', { nativeEvent: { error: 'not found' } })
const load = (size = { width: 1000, height: 500 }) =>
  fireEvent(pictures().at(-1)!, 'load', { nativeEvent: { source: size } })

test('a picture that fails leaves the placeholder of its kind', async () => {
  const onLoadError = jest.fn()
  await render(<CustomImage source={lake} placeholderImageType="Hotel" onLoadError={onLoadError} />)
  expect(files()).toEqual(['lake.jpg'])
  expect(isLoading()).toBe(true)

  await fail()

  expect(files()).toEqual(['qz_img_placeholder_hotel.webp'])
  expect(isLoading()).toBe(false)
  expect(onLoadError).toHaveBeenCalledTimes(1)
})

test.each([
  ['contain', ['qz_icon_placeholder.webp', 'lake.jpg']],
  ['cover', ['lake.jpg']],
] as const)('under a loaded picture with the fit "%s" lies %j', async (resizeMode, expected) => {
  await render(<CustomImage source={lake} resizeMode={resizeMode} />)
  await load()
  expect(files()).toEqual(expected)
})

test.each([
  ['failed', fail],
  ['loaded', load],
])('a new address starts afresh after the one before has %s', async (_state, end) => {
  await render(<CustomImage source={lake} showPlaceholder={false} />)
  await end()
  expect(isLoading()).toBe(false)

  await screen.rerender(<CustomImage source={tower} showPlaceholder={false} />)

  expect(files()).toEqual(['tower.jpg'])
  expect(isLoading()).toBe(true)
})

test('what is no web address is not fetched and shows the placeholder, not endless loading', async () => {
  await render(<CustomImage source="" />)
  expect(files()).toEqual(['qz_icon_placeholder.webp'])
  expect(isLoading()).toBe(false)
})

test('a picture as wide as the screen takes on its own shape once it has loaded', async () => {
  await render(<CustomImage source={lake} useScreenWidth alt="A lake" />)
  const box = screen.getByRole('img', { name: 'A lake' })
  expect(box).toHaveStyle({ width: 750, height: 750 * 0.5625 })

  await load({ width: 1000, height: 500 })
  expect(box).toHaveStyle({ width: 750, height: 375 })
})

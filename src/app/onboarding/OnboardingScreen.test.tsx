import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { LanguageProvider } from '#/i18n/localization'
import { getSkipOnboarding, setSkipOnboarding } from '#/session/storageItems'
import { OnboardingScreen } from './OnboardingScreen'

const titles = [
  'A great choice of hotels',
  'Get cashback',
  'Loyalty program:\nCollect Nivolets',
  'Cash out your cashback',
]
const pageWidth = 750

const onFinished = jest.fn()
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime })

beforeEach(async () => {
  jest.useFakeTimers()
  onFinished.mockClear()
  setSkipOnboarding(false)
  const metrics = {
    frame: { x: 0, y: 0, width: pageWidth, height: 1334 },
    insets: { top: 20, right: 0, bottom: 34, left: 0 },
  }
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <LanguageProvider language="EN_US">
        <OnboardingScreen onFinished={onFinished} />
      </LanguageProvider>
    </SafeAreaProvider>,
  )
  await screen.findByText(titles[0]!)
})
afterEach(() => jest.useRealTimers())

/** Presses the button, and lets its guard against double taps go by. */
async function pressContinue() {
  await user.press(screen.getByRole('button', { name: 'Continue' }))
  await act(() => jest.advanceTimersByTime(1000))
}

async function swipeTo(page: number) {
  await fireEvent.scroll(screen.getByTestId('Onboarding.pager'), {
    nativeEvent: {
      contentOffset: { x: page * pageWidth, y: 0 },
      contentSize: { width: titles.length * pageWidth, height: 1334 },
      layoutMeasurement: { width: pageWidth, height: 1334 },
    },
  })
}

function expectSlide(page: number) {
  expect(screen.getAllByRole('heading').map((title) => title.props.children)).toEqual([
    titles[page],
  ])
  expect(screen.getByRole('adjustable', { name: 'Page' })).toHaveAccessibilityValue({
    now: page + 1,
  })
}

test('Continue leads through the slides and out, for good', async () => {
  for (const page of [0, 1, 2]) {
    expectSlide(page)
    expect(screen.getByRole('button', { name: 'Skip' })).toBeOnTheScreen()
    await pressContinue()
  }
  expectSlide(3)
  expect(screen.queryByRole('button', { name: 'Skip' })).not.toBeOnTheScreen()
  expect(await getSkipOnboarding()).toBe(false)
  expect(onFinished).not.toHaveBeenCalled()

  await pressContinue()
  expect(onFinished).toHaveBeenCalledTimes(1)
  expect(await getSkipOnboarding()).toBe(true)
})

test('Skip leaves at once, for good', async () => {
  await user.press(screen.getByRole('button', { name: 'Skip' }))
  expect(onFinished).toHaveBeenCalledTimes(1)
  expect(await getSkipOnboarding()).toBe(true)
})

test('a swipe counts like Continue', async () => {
  await swipeTo(3)
  expectSlide(3)
  await swipeTo(2)
  expectSlide(2)
  await swipeTo(3)

  await pressContinue()
  expect(onFinished).toHaveBeenCalledTimes(1)
})

test('a screen reader turns the pages, but not beyond the ends', async () => {
  const turn = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName },
    })
  await turn('decrement')
  expectSlide(0)
  for (const page of [1, 2, 3, 3]) {
    await turn('increment')
    expectSlide(page)
  }
})

import { act, screen, userEvent } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { renderScreen } from '../../../testing/renderScreen'
import AurelisBookingConfirmationScreen from './AurelisBookingConfirmationScreen'
import AurelisInquiryConfirmationScreen from './AurelisInquiryConfirmationScreen'

afterEach(() => jest.restoreAllMocks())

const params = { email: 'emil@voyaro.example', bookingNumber: '41052099' }

test.each([
  ['AurelisBookingConfirmation', AurelisBookingConfirmationScreen, /on its way to emil@/],
  ['AurelisInquiryConfirmation', AurelisInquiryConfirmationScreen, /emil@.*Number: 41052099/s],
] as const)(
  '%s says where the mail goes, and only its button leads out',
  async (route, Screen, text) => {
    const listen = jest.spyOn(BackHandler, 'addEventListener')
    const { getRoute, cover, goBack } = await renderScreen(route, Screen, { params })
    expect(screen.getByText(text)).toBeOnTheScreen()

    // As in the app, the screen gets the focus after the navigation has begun to listen.
    await cover('ContactOptions')
    await goBack()
    // Android asks the newest listener first, and stops at the one that takes the press.
    const listeners = listen.mock.calls.map(([, listener]) => listener).reverse()
    await act(() =>
      listeners.some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 })),
    )
    expect(getRoute()?.name).toBe(route)
    await userEvent.press(screen.getByText('Go back'))
    expect(getRoute()?.name).toBe('AurelisAccommodations')
  },
)

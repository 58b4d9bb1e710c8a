import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { holdEachAnswer } from '../../../testing/network'
import { askPricedRooms, stayOf } from '../../../testing/pricedRooms'
import { renderScreen } from '../../../testing/renderScreen'
import { searchFilters } from '#/search/searchFilters'
import type { Checkout } from '../form/checkout'
import type { PricedRoom } from '../pricedRoomsFields'
import { getRoomData } from './getRoomData'
import { HotelDetailsSearchAurelis } from './HotelDetailsSearchAurelis'
import { useClubDates } from './useClubDates'

const dates = stayOf(2)
const rightNumber = `AU${dates.checkOut.replaceAll('-', '')}`
let villa: PricedRoom
beforeAll(async () => {
  villa = (await askPricedRooms('QZ:462701')).rooms[0]!
})

async function show(props: Partial<ComponentProps<typeof HotelDetailsSearchAurelis>> = {}) {
  const onReviewPress = jest.fn()
  const Page = () => (
    <HotelDetailsSearchAurelis
      {...useClubDates()}
      rooms={[villa]}
      userAurelisRole="QO2_VIP"
      aurelisDates={dates}
      propertyType="AURELIS_VILLA"
      onReviewPress={onReviewPress}
      {...props}
    />
  )
  const shown = await renderScreen('HotelDetails', Page, { token: 'session-of-emil' })
  await screen.findByText(/^(Inquiry|Check availability)$/)
  /** The form that the last press has begun. */
  const form = () => (onReviewPress.mock.lastCall[1] as Checkout).form()
  return { ...shown, form, onReviewPress }
}

const button = (name: string) => screen.getByRole('button', { name })

test('without dates there is no price, only the way to the calendar of the room', async () => {
  const { getRoute } = await show({ aurelisDates: { checkIn: '', checkOut: '' } })
  expect(screen.queryByText('Total incl. VAT')).toBeNull()
  await fireEvent.press(button('Check availability'))
  expect(getRoute()).toMatchObject({
    name: 'DateRangePicker',
    params: { roomId: villa.roomId, theme: 'aurelis' },
  })

  const { setDates } = getRoute()!.params as { setDates: (chosen: typeof dates) => void }
  await act(() => setDates(dates))
  expect(searchFilters().dates).toEqual(dates)
})

test("the member's rate is booked, with the profile in the form", async () => {
  const { form, onReviewPress } = await show()
  for (const text of ['VIP Rate', '€2,352.00', 'Final cleaning', '€240.00', '€2,592.00'])
    screen.getByText(text)

  await fireEvent.press(button('Book now'))
  await fireEvent.press(button('Inquiry'))
  expect(onReviewPress.mock.calls.map(([isInquiry]) => isInquiry)).toEqual([false, true])
  expect(onReviewPress.mock.lastCall[2]).toMatchObject([
    {
      key: { roomId: villa.roomId, rateName: 'VIP', persons: 2 },
      price: { price: { value: 2592 } },
    },
  ])
  expect(form().email).toBe('emil@voyaro.example')
})

test('dates without a rate leave nothing to book', async () => {
  await show({ rooms: [] })
  screen.getByText('Property is not available for selected dates.')
  expect(button('Book now')).toBeDisabled()
  expect(button('Inquiry')).toBeDisabled()
})

test('the last rate of the role counts, with its first price; one without a price cannot be booked', () => {
  const [star, vip] = villa.rates
  const roomWith = (later: Partial<typeof vip>) => [
    { ...villa, rates: [vip!, { ...star!, aurelisRole: 'QO2_VIP' as const, ...later }] },
  ]
  expect(
    getRoomData(
      roomWith({ price1Data: null, price2Data: { ...star!.price2Data!, value: 7 } }),
      'QO2_VIP',
    ),
  ).toMatchObject({ rateId: star!.rate.id, price: { value: 7 } })
  const noPrices = Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map((persons) => [`price${persons}Data`, null]),
  )
  expect(getRoomData(roomWith(noPrices), 'QO2_VIP')).toBeUndefined()
})

describe('a stay that touches another booking', () => {
  const enter = (number: string) =>
    fireEvent.changeText(screen.getByLabelText('Booking number'), number)

  test('needs the right number, also for a yacht, which is only asked for', async () => {
    const { form, onReviewPress } = await show({
      linkableDate: dates.checkOut,
      propertyType: 'AURELIS_YACHT',
    })
    expect(screen.queryByText('Book now')).toBeNull()
    expect(button('Inquiry')).toBeDisabled()
    await enter('AU1')
    await fireEvent.press(button('Inquiry'))
    await screen.findByText(/^Linking failed/)
    await fireEvent.press(button('OK'))
    expect(onReviewPress).not.toHaveBeenCalled()

    await enter(` ${rightNumber} `)
    // The button ignores presses for a second after the first.
    await act(() => new Promise((done) => setTimeout(done, 1050)))
    await fireEvent.press(button('Inquiry'))
    await waitFor(() => expect(onReviewPress.mock.lastCall?.[0]).toBe(true))
    expect(form().linkableBookingReference).toBe(rightNumber)
  })

  test.each(['fails', 'is answered after the member has left'])(
    'goes no further when the check %s',
    async (fate) => {
      const { onReviewPress, network, cover, goBack } = await show({ linkableDate: dates.checkOut })
      await enter(rightNumber)
      network.isUp = fate !== 'fails'
      const held = holdEachAnswer()
      await fireEvent.press(button('Book now'))
      if (network.isUp) {
        await waitFor(() => expect(held).toHaveLength(1))
        await cover('DateRangePicker')
        await goBack()
        expect(button('Book now')).toBeDisabled()
        held[0]!()
      }
      await act(() => new Promise((done) => setTimeout(done, 50)))
      await waitFor(() => expect(button('Book now')).toBeEnabled())
      expect(onReviewPress).not.toHaveBeenCalled()
      expect(screen.queryByText(/^Linking failed/)).toBeNull()
    },
  )
})

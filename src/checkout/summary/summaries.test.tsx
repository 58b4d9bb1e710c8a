import { screen, userEvent } from '@testing-library/react-native'
import { type ComponentProps, type ReactElement, useState } from 'react'
import { View } from 'react-native'
import { couple, dates, roomsForTwo } from '../../../testing/chosenRooms'
import { renderScreen } from '../../../testing/renderScreen'
import { dayjs } from '#/i18n/dates'
import type { BookingFee } from '#/rooms/pricedRoomsFields'
import { getPrice, type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { BookingDetailsBlock } from './BookingDetailsBlock'
import { CheckoutBookingDetails } from './CheckoutBookingDetails'

const stay = { fromDate: dayjs(dates.checkIn), toDate: dayjs(dates.checkOut) }

const show = (block: ReactElement) =>
  renderScreen('CheckoutDetailsPayment', () => <View testID="block">{block}</View>, {
    token: 'session-of-anna',
  })

const nights = 'Length of Stay: 3 nights'

test.each<[Partial<ComponentProps<typeof BookingDetailsBlock>>, string]>([
  [{}, `${nights}Number of Guests: 1 adult · 2 childrenNumber of Rooms: 1`],
  [{ guestsCount: 3 }, `${nights}Number of Guests: 1 adult · 2 childrenNumber of Rooms: 1`],
  [{ guestsCount: 4 }, `${nights}Number of Guests: 4 GuestsNumber of Rooms: 1`],
  [{ isAurelis: true }, `${nights}Number of Guests: 1`],
  [{ isAurelis: true, isInquiry: true }, nights],
  [{ isFlight: true }, 'Number of passengers: 1 adult · 2 children'],
  [
    { showBookingNumberOnly: true, bookingNumber: 'A1', supplierNumber: 'Z2' },
    'Booking Number: A1Supplier Reference Number: Z2',
  ],
])('the lines of a booking with %j', async (kind, lines) => {
  const guests = [{ adults: 1, children: 2, childrenAge: [3, 9] }]
  await show(<BookingDetailsBlock {...stay} guests={guests} {...kind} />)
  expect(screen.getByTestId('block')).toHaveTextContent(lines)
})

describe('the price lines', () => {
  const propertyId = 'QZ:227575'

  function Prices({ start }: { start: RoomsSelections }) {
    const [roomsSelections, setRoomsSelections] = useState(start)
    return (
      <CheckoutBookingDetails
        {...stay}
        propertyId={propertyId}
        guests={couple}
        isAurelis={false}
        isAurelisDeal={false}
        roomsSelections={roomsSelections}
        setRoomsSelections={setRoomsSelections}
      />
    )
  }

  const guestLines = () => screen.queryAllByText(/in the room/).map(({ props }) => props.children)
  const remove = (line: number) => userEvent.press(screen.getAllByText('Remove selection')[line]!)

  test('stand for one room each, and take that one out', async () => {
    const entry = (await roomsForTwo(propertyId))[0]!
    const roomsWithChildren = [{ childrenAges: [4], price: { state: 'unavailable' } }] as const
    await show(<Prices start={[{ ...entry, roomsCount: 3, roomsWithChildren }]} />)
    expect(await screen.findAllByText(entry.key.rateName)).toHaveLength(3)
    expect(screen.getAllByText(getPrice(entry.price).priceDisplay)).toHaveLength(2)
    expect(screen.getByText('Price unavailable')).toBeVisible()

    await remove(2)
    expect(guestLines()).toEqual(['3 guests in the room', '2 guests in the room'])
    await remove(0)
    expect(guestLines()).toEqual(['2 guests in the room'])
    await remove(0)
    expect(guestLines()).toEqual([])
  })

  test('add up to the total when a net price leaves out the fees', async () => {
    const price = (value: number) => ({
      ...getPrice(entry.price),
      value,
      priceDisplay: `€${value}`,
    })
    const entry = (await roomsForTwo(propertyId))[0]!
    const service: BookingFee = {
      feeName: 'Service',
      feeType: 'TAX_AND_SERVICE_FEE',
      feeText: null,
      amount: price(9),
      includedInPrice: true,
    }
    const start: RoomsSelections = [
      {
        ...entry,
        roomsCount: 2,
        price: { state: 'known', price: price(109) },
        roomsWithChildren: [{ childrenAges: [4], price: { state: 'known', price: price(140) } }],
        netPrice: price(100),
        fee: [service],
      },
    ]
    await show(<Prices start={start} />)
    await screen.findAllByText('Remove selection')
    const amounts = screen.getAllByText(/^€\d/).map(({ props }) => props.children)
    expect(amounts).toEqual(['€140', '€100', '€9', '€249.00'])
  })

  test('stand for the rooms and guests that the stay names, whatever was searched for', async () => {
    const [one, other] = await roomsForTwo(propertyId)
    await show(<Prices start={[{ ...one!, roomsCount: 2 }, other!]} />)
    expect(await screen.findAllByText('Remove selection')).toHaveLength(3)
    expect(screen.getByTestId('block')).toHaveTextContent(/Guests 6 Guests.*Number of Rooms 3/)
  })

  test('warn once of a rate that is no longer offered', async () => {
    const entry = (await roomsForTwo(propertyId))[0]!
    await show(<Prices start={[{ ...entry, key: { ...entry.key, rateId: 1 }, roomsCount: 2 }]} />)
    const price = getPrice(entry.price).priceDisplay
    expect(await screen.findByText(`Room with price ${price} is not available.`)).toBeVisible()
    expect(guestLines()).toEqual([])
  })
})

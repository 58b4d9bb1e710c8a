import { fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { askPricedRooms, party } from '../../../testing/pricedRooms'
import { renderScreen } from '../../../testing/renderScreen'
import type { PricedRoom } from '../pricedRoomsFields'
import { emptySelections } from '../selection/roomsSelections'
import { HotelDetailsRoomsSelection } from './HotelDetailsRoomsSelection'
import RoomDetailsScreen from './RoomDetailsScreen'

let single: PricedRoom, double: PricedRoom, family: PricedRoom
beforeAll(async () => {
  const { rooms } = await askPricedRooms('QZ:227575')
  const named = (name: string) => rooms.find(({ room }) => room.name === name)!
  ;[single, double, family] = [named('Single room'), named('Double room'), named('Family room')]
})

/** The rows for two persons at the first rate. */
const [doubleRow, familyRow] = ['0.0.1', '1.0.1']

async function show(childrenAges: number[], pricedRooms = [double, family]) {
  const written = jest.fn()
  function Page() {
    const [selections, setSelections] = useState(emptySelections)
    written(selections)
    return (
      <HotelDetailsRoomsSelection
        guests={[party(2, ...childrenAges)]}
        {...{ pricedRooms, selections, setSelections }}
      />
    )
  }
  const shown = await renderScreen('HotelDetails', Page)
  return { ...shown, selections: () => written.mock.lastCall[0] as typeof emptySelections }
}

async function open(picker: string) {
  await fireEvent.press(screen.getByTestId(`FormSelect.${picker}`))
  // The list before it fades first.
  await screen.findByText('Cancel')
}
const offered = () =>
  screen.getAllByTestId(/^FormSelect\.option\./).map(({ props }) => props.testID.split('.').at(-1))

async function choose(picker: string, option: string | number) {
  await open(picker)
  await fireEvent.press(screen.getByTestId(`FormSelect.option.${option}`))
}

test('rates stand in the order of their positions, with a row for each price', async () => {
  const [saver, flexible] = family.rates
  const rates = [flexible!, { ...saver!, price1Data: null, price3Data: null }]
  const { selections, getRoute } = await show([], [{ ...family, quantity: 2, rates }])
  expect(screen.getAllByTestId(/^FormSelect\.0\.0\./).map(({ props }) => props.testID)).toEqual([
    'FormSelect.0.0.1',
    'FormSelect.0.0.3',
  ])

  await open('0.0.3')
  expect(offered()).toEqual(['0', '1', '2'])
  await fireEvent.press(screen.getByTestId('FormSelect.option.2'))
  expect(selections()).toMatchObject([
    {
      key: { roomId: family.roomId, rateId: saver!.rate.id, persons: 4 },
      price: { price: saver!.price4Data },
      fee: saver!.fee4!.items,
      roomsCount: 2,
    },
  ])
  expect(screen.queryByText('Add Child')).toBeNull()

  await fireEvent.press(screen.getByText('Show Details'))
  expect(getRoute()).toMatchObject({ name: 'RoomDetails', params: { room: family.room } })
})

test('the rows of one room together take no more rooms than are free', async () => {
  await show(
    [],
    [
      { ...double, quantity: 3 },
      { ...family, quantity: 2 },
    ],
  )
  await choose(familyRow, 2)
  await choose(doubleRow, 2)

  await open('0.1.0')
  expect(offered()).toEqual(['0', '1'])
  await fireEvent.press(screen.getByTestId('FormSelect.option.1'))
  await open(doubleRow)
  expect(offered()).toEqual(['0', '1', '2'])
})

test('children are offered last first, each once, as far as the room holds them', async () => {
  const { selections } = await show([0, 5, 5])
  const placed = () =>
    selections().map((entry) => entry.roomsWithChildren.map((room) => room.childrenAges))
  await choose(doubleRow, 1)
  await choose(familyRow, 1)

  await open(`addChild.${doubleRow}.0`)
  expect(offered()).toEqual(['none', '5', '5-1', '0'])
  await fireEvent.press(screen.getByTestId('FormSelect.option.none'))
  expect(placed()).toEqual([[], []])

  await choose(`addChild.${familyRow}.0`, '5-1')
  await choose(`addChild.${familyRow}.0`, 5)
  await choose(`child.${familyRow}.0.1`, 0)
  expect(placed()).toEqual([[], [[5, 0]]])

  await fireEvent.press(screen.getByLabelText('Remove child aged 0'))
  await choose(`addChild.${doubleRow}.0`, 0)
  expect(placed()).toEqual([[[0]], [[5]]])
  expect(selections()[0]!.roomsWithChildren[0]!.price.state).toBe('notCalculated')
  // A child is left, but the double room is full.
  expect(screen.queryByTestId(`FormSelect.addChild.${doubleRow}.0`)).toBeNull()
  screen.getByTestId(`FormSelect.addChild.${familyRow}.0`)

  await fireEvent.press(screen.getByLabelText('Remove child aged 0'))
  expect(selections()[0]).toMatchObject({ roomsCount: 1, roomsWithChildren: [] })
})

test('fewer rooms set the children of the last ones free, and none removes the entry', async () => {
  const { selections } = await show([4, 9])
  await choose(doubleRow, 3)
  await choose(`addChild.${doubleRow}.0`, 4)
  await choose(`addChild.${doubleRow}.1`, 9)
  screen.getByText('Room 2')

  await choose(doubleRow, 1)
  expect(selections()).toMatchObject([
    { roomsCount: 1, roomsWithChildren: [{ childrenAges: [4] }] },
  ])
  expect(screen.queryByText('Room 1')).toBeNull()
  await choose(doubleRow, 0)
  expect(selections()).toEqual([])
})

test.each([
  { occupancyMax: 1, pickers: 0 },
  { occupancyMax: null, pickers: 1 },
])(
  'a room for one with the limit $occupancyMax has $pickers ways to add a child',
  async ({ occupancyMax, pickers }) => {
    await show([4], [{ ...single, room: { ...single.room, occupancyMax } }])
    await choose('0.0.0', 1)
    expect(screen.queryAllByText('Add Child')).toHaveLength(pickers)
  },
)

test("a room's own page leaves out what is not known of it", async () => {
  await renderScreen('RoomDetails', RoomDetailsScreen, { params: { room: double.room } })
  screen.getByText('Maximum occupancy: 3')
  screen.getByText('Free Wi-Fi')
  await screen.unmount()

  const room = { ...double.room, occupancyMax: 0, description: '', photos: [null] }
  await renderScreen('RoomDetails', RoomDetailsScreen, { params: { room } })
  screen.getByText('Double room')
  expect(screen.queryByText(/Maximum occupancy|Room Description/)).toBeNull()
})

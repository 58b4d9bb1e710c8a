import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { askPricedRooms, party, stayOf } from '../../../testing/pricedRooms'
import { renderScreen } from '../../../testing/renderScreen'
import type { GroupedRoomMealTypeOffers as Group } from '../HotelDetailPricedRoomsQuery'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import type { RoomRef } from './GroupedOffersDetailsZantor'
import { HotelDetailsRoomsSelectionZantor } from './HotelDetailsRoomsSelectionZantor'
import RoomDetailsZantorScreen from './RoomDetailsZantorScreen'

/** Six groups, each with a room only (no refund), breakfast (free cancellation) and half board. */
let groups: Group[]
beforeAll(async () => {
  groups = (await askPricedRooms('ZT:221692')).groups
})
beforeEach(() => AsyncStorage.clear())

type Props = Partial<ComponentProps<typeof HotelDetailsRoomsSelectionZantor>>

async function show(props: Props = {}) {
  const roomRefs: RoomRef[] = []
  const onOfferPress = jest.fn()
  const Page = () => (
    <HotelDetailsRoomsSelectionZantor
      groupedOffers={groups}
      guests={[party(2)]}
      dates={stayOf(2)}
      isAurelisDeal={false}
      addRoomRef={(roomRef) => (roomRefs[roomRef.id] = roomRef)}
      onOfferPress={onOfferPress}
      {...props}
    />
  )
  return { ...(await renderScreen('HotelDetails', Page)), roomRefs, onOfferPress }
}

const toggle = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }))
const shownGroups = () => screen.queryAllByTestId(/^GroupedOffersDetailsZantor/)
const offersOfFirstGroup = () => within(shownGroups()[0]!).getAllByText('Book now')
const offerOf = (card: number) => groups[0]!.roomMealTypeOffers[card]!.offers[0]!
const only = (offer: PricedZantorOffer): Group[] => [
  { rooms: offer.rooms, roomMealTypeOffers: [{ mealType: offer.mealType, offers: [offer] }] },
]

test('five groups are shown at first; all of them from then on', async () => {
  await show()
  expect(shownGroups()).toHaveLength(5)
  await fireEvent.press(screen.getByText('Show All'))
  await toggle('half board')
  expect(shownGroups()).toHaveLength(6)
  await screen.unmount()

  await show({
    groupedOffers: [
      ...groups.slice(0, 5),
      { rooms: [], roomMealTypeOffers: [{ mealType: 'AI', offers: [] }] },
    ],
  })
  screen.getByRole('checkbox', { name: 'all inclusive' })
  expect(screen.queryByText('Show All')).toBeNull()
})

test('meal plans widen the choice, free cancellation narrows it', async () => {
  await show()
  await toggle('half board')
  await toggle('bed & breakfast')
  expect(offersOfFirstGroup()).toHaveLength(2)
  await toggle('Free cancellation')
  expect(offersOfFirstGroup()).toHaveLength(1)
  await toggle('bed & breakfast')
  screen.getByText('Your search returned no results.')
  await toggle('Free cancellation')
  expect(shownGroups()).toHaveLength(5)
})

test('without any offer there are no chips', async () => {
  await show({ groupedOffers: [] })
  screen.getByText('Your search returned no results.')
  expect(screen.queryByRole('checkbox')).toBeNull()
})

test('an offer is booked once however quickly it is pressed, and its policy can be read', async () => {
  const { onOfferPress, getRoute } = await show({ priceDealValueTotal: 120 })
  await fireEvent.press(offersOfFirstGroup()[1]!)
  await fireEvent.press(offersOfFirstGroup()[1]!)
  expect(onOfferPress.mock.calls).toEqual([[{ offer: offerOf(1), priceDealValueTotal: 120 }]])

  await fireEvent.press(screen.getAllByText('Partially refundable')[0]!)
  expect(getRoute()).toMatchObject({ name: 'PropertyPolicy', params: { offer: offerOf(2) } })
})

test('the pinned bar acts on the offers that are shown now', async () => {
  const { roomRefs, getRoute, goBack, onOfferPress } = await show()
  const [pinned] = roomRefs
  expect(pinned).toMatchObject({
    title: 'Double room',
    subtitle: 'Price for 2 guests and 2 nights',
  })
  const openDetails = async () => {
    await act(() => pinned!.navigateToRoomDetails!())
    return (getRoute()!.params as { bookRoom?: () => void }).bookRoom
  }

  expect(await openDetails()).toBeUndefined()
  await goBack()
  await toggle('half board')
  ;(await openDetails())!()
  expect(onOfferPress.mock.calls).toEqual([[{ offer: offerOf(2) }]])
})

test('several rooms are counted by their names', async () => {
  const [double, twin] = [groups[0]!.rooms[0]!, groups[1]!.rooms[0]!]
  const { roomRefs } = await show({
    groupedOffers: only({ ...offerOf(0), rooms: [{ ...double, description: '' }, twin, double] }),
  })
  screen.getByText(`2 x ${double.nativeName}`)
  screen.getByText(`1 x ${twin.nativeName}`)
  expect(screen.queryByText('Show details')).toBeNull()
  expect(roomRefs[0]!.navigateToRoomDetails).toBeUndefined()

  await fireEvent.press(screen.getByText('Multiple Rooms'))
  screen.getByText('2 x Double room')
  screen.getByText('1 x Twin room')
})

test.each<{ when: string; props: Props; campaign?: number; shown: RegExp[]; hidden: RegExp }>([
  { when: 'no deal', props: {}, shown: [/^normal$/, /Cashback/], hidden: /deal|before/ },
  {
    when: 'a campaign',
    props: {},
    campaign: 5,
    shown: [/^normal$/, /^before$/],
    hidden: /Cashback/,
  },
  {
    when: 'both deals',
    props: { priceDealPercent: 30, benefitDealPercent: 10, priceDealValueTotal: 77 },
    shown: [/^deal$/, /77/, /30%/],
    hidden: /vouchers/,
  },
  {
    when: 'a benefit deal',
    props: { benefitDealPercent: 10 },
    shown: [/^deal$/, /vouchers/, /10%/],
    hidden: /before/,
  },
  {
    when: 'a price deal without a value',
    props: { priceDealPercent: 30 },
    shown: [/^normal$/],
    hidden: /^deal$/,
  },
])('the price of an offer with $when', async ({ props, campaign = 0, shown, hidden }) => {
  const { price } = offerOf(0)
  const offer = {
    ...offerOf(0),
    price: {
      ...price,
      priceDisplay: 'normal',
      priceBeforeDiscountDisplay: 'before',
      campaignDiscountPercent: campaign,
    },
    dealPrice: { ...price, priceDisplay: 'deal' },
    dealPriceDifference: { ...price, priceDisplay: 'vouchers' },
  }
  await show({ groupedOffers: only(offer), ...props })
  const group = within(shownGroups()[0]!)
  for (const text of shown) expect(group.getAllByText(text)).not.toEqual([])
  expect(group.queryByText(hidden)).toBeNull()
})

test('the explanation of deals, once sent away, shows at no other hotel', async () => {
  await show({ groupedOffers: only(offerOf(0)), priceDealPercent: 30 })
  await fireEvent.press(await screen.findByText("I understand, don't show again"))
  expect(screen.queryByText(/enough PJ/)).toBeNull()
  await screen.unmount()

  await show({ groupedOffers: only(offerOf(0)), benefitDealPercent: 10 })
  await act(() => AsyncStorage.getAllKeys())
  expect(screen.queryByText(/enough VJ/)).toBeNull()
})

test.each([
  { bookRoom: jest.fn(), then: 'RoomDetailsZantor' },
  { bookRoom: undefined, then: 'TabNavigator' },
])(
  "the button of the rooms' details books the only offer, or leads back: $then",
  async ({ bookRoom, then }) => {
    const groupedRooms = [
      { room: groups[0]!.rooms[0]!, count: 2 },
      { room: groups[1]!.rooms[0]!, count: 1 },
    ]
    const { getRoute } = await renderScreen('RoomDetailsZantor', RoomDetailsZantorScreen, {
      params: { groupedRooms, bookRoom },
    })
    screen.getByText('2 x Double room')
    screen.getByText('Twin room')
    await fireEvent.press(screen.getByText('Book now'))
    expect(getRoute()?.name).toBe(then)
    if (bookRoom) expect(bookRoom).toHaveBeenCalledTimes(1)
  },
)

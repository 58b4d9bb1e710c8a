/*
 * Renders the hotel page with its navigation and a test backend, and plays a person who opens it,
 * chooses dates and rooms, and goes on to the checkout. `open` comes first in a test, since it
 * sets the `app` that the other helpers and the assertions read. Presses then go through the
 * visible texts or test ids, and the results are read from the screen, from the params of the
 * route in front and from the variables of the last price query. The search filters are global and
 * are reset before each test. Where timing matters, answers are held back and released by hand.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { Share } from 'react-native'
import { beginNewEra } from '#/api/client/cacheEra'
import { getOneNightStay } from '#/display/searchDates'
import { type Routes } from '#/navigation/routes'
import * as analytics from '#/reporting/analytics'
import { type Checkout } from '#/rooms/form/checkout'
import { outdatePricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { guestsToEncodedString } from '#/search/encodedGuests'
import { initialSearchFilters, searchFilters } from '#/search/searchFilters'
import { Toast } from '#/ui/notices/Toast'
import { comeBack, leaveApp } from '../../testing/appState'
import { changeAnswers, holdAnswers, holdEachAnswer, letAnswersArrive } from '../../testing/network'
import { renderScreen } from '../../testing/renderScreen'
import HotelDetailsScreen from './HotelDetailsScreen'

/**
 * The ids stand for cases of the test backend: `own` and `supplier` have something to book,
 * `soldOut` has nothing for either of the stays that the tests ask it for.
 */
const own = { propertyId: 'QZ:227575', propertyType: 'VOYARO' } as const
const supplier = { propertyId: 'ZT:233384', propertyType: 'ZANTOR' } as const
const soldOut = { propertyId: 'QZ:210259', propertyType: 'VOYARO' } as const
const club = (propertyId: string) =>
  ({ propertyId, propertyType: 'VOYARO', isAurelis: true }) as const

/**
 * The two stays differ, so an assertion on the dates shows which source the page has followed. The
 * argument counts days: 41 would give the night after that of 40.
 */
const searched = getOneNightStay(10)
const linked = getOneNightStay(40)
const four = [{ adults: 4, children: 0, childrenAge: [] }]
/**
 * The same stay as `linked` with `four`, but in the form in which a link carries it, with the
 * guests encoded.
 */
const linkForFour = { in: linked.checkIn, out: linked.checkOut, rg: guestsToEncodedString(four) }

let app: Awaited<ReturnType<typeof renderScreen>>

/**
 * Only `undefined` brings in the default user, so a visitor who is not logged in has to be passed
 * as `null`, which leaves the token out.
 */
async function open(params: Routes['HotelDetails'], user: string | null = 'anna') {
  const token = user ? `session-of-${user}` : undefined
  app = await renderScreen('HotelDetails', HotelDetailsScreen, { params, token })
}

/**
 * Up to 20 seconds, for texts that appear after one or several answers of the backend.
 */
const patiently = { timeout: 20_000 }
const find = (text: string | RegExp) => screen.findByText(text, undefined, patiently)
const press = async (text: string | RegExp) => userEvent.press(await find(text))
/**
 * Price queries are told from the others by their `arrival` variable. The search runs from the
 * end, so the result is the latest one, or undefined before the first.
 */
const lastQuestion = () =>
  app.network.operations.findLast(({ variables }) => variables?.arrival)?.variables
/**
 * These belong to the route in front: after a step to another screen they are what the hotel page
 * has handed over.
 */
const routeParams = () => app.getRoute()?.params as Record<string, unknown>

/** `row` counts the room, its rate and the persons. */
async function chooseRooms(row: string, count = 1) {
  // The numbers of a row start at zero: "0.0.3" is the first room at its first rate for four
  // persons. The options open with the first press, so the second has to wait for them.
  await userEvent.press(await screen.findByTestId(`FormSelect.${row}`, undefined, patiently))
  await userEvent.press(await screen.findByTestId(`FormSelect.option.${count}`))
}

/** Plays the date picker, which is open. */
async function saveDates(dates: typeof searched) {
  // The picker gets its callback through the route params. Calling it there and going back has the
  // effect of a choice, without a press on any day of the calendar.
  const { setDates } = routeParams() as Routes['DateRangePicker']
  await act(() => setDates?.(dates))
  await app.goBack()
}

/**
 * Leaves the new dates waiting in the search block; prices are not asked for until "Check
 * Availability" is pressed.
 */
async function chooseDates(dates: typeof searched) {
  await press('Check-In & Check-Out')
  await saveDates(dates)
}

async function changeDates(dates: typeof searched) {
  await chooseDates(dates)
  // The text can be on the page more than once, as the bottom button offers the same step while
  // dates wait. The first match will do.
  await userEvent.press(screen.getAllByText('Check Availability')[0]!)
}

// A search started on the page writes its dates into these global filters, so one test would
// otherwise decide the dates of the next. `void` drops the return value, because Jest accepts
// nothing but a promise or undefined from a hook.
beforeEach(() => void searchFilters({ ...initialSearchFilters, dates: searched }))

describe('the stay that is priced', () => {
  const two = [{ adultsCount: 2, childrenAges: [] }]
  // Each row gives the source, the params, and the dates and rooms that the price query must
  // carry. In the last row the outdated days of the link outweigh even valid custom dates and
  // guests: the page falls back to the search, not to them.
  test.each([
    ['the search', {}, searched, two],
    ['a card', { customDates: linked }, linked, two],
    ['a link', linkForFour, linked, [{ adultsCount: 4, childrenAges: [] }]],
    [
      'a link with times',
      { in: `${linked.checkIn}T15:00`, out: `${linked.checkOut}T10:00` },
      linked,
      two,
    ],
    [
      'the search, when a link is out of date and damaged',
      { in: '2020-01-01', out: '2020-01-02', rg: 'x', customDates: linked, customGuests: four },
      searched,
      two,
    ],
  ])('is that of %s', async (_, params, { checkIn, checkOut }, rooms) => {
    await open({ ...own, ...params }, null)
    await find('Select rooms')
    expect(lastQuestion()).toMatchObject({ arrival: checkIn, departure: checkOut, rooms })
  })

  test('is asked for again after the checkout has found it outdated, and the selection follows', async () => {
    await open({ ...own, customDates: linked })
    await chooseRooms('1.0.1')
    await find('Review')
    // The exact count matters: one more operation means that the prices alone were asked for
    // again, and once.
    const asked = app.network.operations.length
    await act(outdatePricedRooms)
    await waitFor(() => expect(app.network.operations).toHaveLength(asked + 1), patiently)
    expect(lastQuestion()?.arrival).toBe(linked.checkIn)
    await find('Review')
  })

  test('changes with a press on "Check Availability", and until then there is nothing to book', async () => {
    await open({ ...own, customDates: linked })
    await chooseRooms('1.0.1')
    await find('Free Quendal.')
    // The first choice of a room brings up this modal, which has to be closed before the test goes
    // on with the page.
    await userEvent.press(screen.getByTestId('QuendalModal.closeButton'))
    const later = getOneNightStay(50)
    await chooseDates(later)
    expect(screen.queryByText(/^(Select Room|Review)$/)).toBeNull()
    // Both stay as they were: the search keeps its own dates, and the last price query is still
    // the one for `linked`.
    expect([searchFilters().dates, lastQuestion()?.arrival]).toEqual([searched, linked.checkIn])

    // Going back to the dates already priced leaves nothing to check, so the button is disabled
    // and the former selection can be reviewed again without a new query.
    await chooseDates(linked)
    expect(screen.getByRole('button', { name: 'Change Search Entry' })).toBeDisabled()
    expect(screen.getByText('Review')).toBeOnTheScreen()

    await chooseDates(later)
    // While dates wait, the bottom button starts the search too. The selection survives it: one
    // room is still chosen when the review opens with the new dates.
    await userEvent.press(screen.getByTestId('HotelDetailsScreen.bottomButton'))
    await press('Review')
    expect([searchFilters().dates, lastQuestion()?.arrival]).toEqual([later, later.checkIn])
    expect(routeParams()).toMatchObject({ dates: later, roomsSelections: [{ roomsCount: 1 }] })
  })
})

// `answerLink` compares a link with the stay on view. Days that have passed do not count as a
// stay, so such a link asks for the hotel alone. In the fourth row `rg: undefined` removes the
// encoded guests of the spread, which leaves one adult against the four on view.
test.each([
  ['the hotel alone', { id: own.propertyId }, 'shown'],
  [
    'the hotel, with days that have passed',
    { id: own.propertyId, in: '2020-01-01', out: '2020-01-02' },
    'shown',
  ],
  ['the very same stay', { id: own.propertyId, ...linkForFour }, 'shown'],
  [
    'the same days for others',
    {
      id: own.propertyId,
      ...linkForFour,
      rg: undefined,
      customGuests: [{ adults: 1, children: 0, childrenAge: [] }],
    },
    'notShown',
  ],
  [
    'another stay',
    { id: own.propertyId, in: searched.checkIn, out: searched.checkOut },
    'notShown',
  ],
  ['another hotel', { id: supplier.propertyId }, 'notShown'],
])('a page knows whether it shows what a link asks for: %s', async (_, link, answer) => {
  await open({ propertyId: own.propertyId, customDates: linked, customGuests: four })
  const ask = () => (routeParams() as Routes['HotelDetails']).answerLink?.(link)
  // Asked twice on purpose: the answer must already hold before the rooms have loaded, and must
  // not change when they have.
  expect(ask()).toBe(answer)
  await find('Select Room')
  expect(ask()).toBe(answer)
})

test('the end of the page clears a price bar that wrapped texts have made higher', async () => {
  await open(own, null)
  const button = await screen.findByTestId('HotelDetailsScreen.bottomButton', undefined, patiently)
  // No layout is measured in a test, so the event reports the height by hand. The padding at the
  // end of the list must exceed these 300 for the last content to scroll clear of the bar.
  await fireEvent(button, 'layout', { nativeEvent: { layout: { height: 300 } } })
  const page = screen.getByTestId('HotelDetailsScreen.flatList')
  expect(page.queryAll(({ props }) => props.style?.paddingBottom > 300)).toHaveLength(1)
})

test('a page does not show the stay of a link while other dates wait in its search block', async () => {
  await open({ propertyId: own.propertyId, customDates: linked, customGuests: four })
  await find('Select Room')
  // The function is taken out before the dates change, so it must answer from the present state of
  // the page and not from that of the render which made it. A link without dates still finds its
  // hotel shown.
  const { answerLink } = routeParams() as Routes['HotelDetails']
  await chooseDates(getOneNightStay(50))
  expect(answerLink?.({ id: own.propertyId, ...linkForFour })).toBe('notShown')
  expect(answerLink?.({ id: own.propertyId })).toBe('shown')
})

test('a page that has failed to load makes way for a link to it', async () => {
  await open({ propertyId: 'QZ:1' })
  await find(/^Something went wrong/)
  // A third answer besides "shown" and "notShown": the id matches, but there is no page to keep
  // for it.
  expect((routeParams() as Routes['HotelDetails']).answerLink?.({ id: 'QZ:1' })).toBe('failed')
})

describe('the way to the checkout', () => {
  test('a link to an own hotel is priced on that path, and hands over its dates and guests', async () => {
    // Both ids are given, and the `id` of the link wins over `propertyId`. No property type is
    // passed, so the page has to manage without one.
    await open({ id: own.propertyId, propertyId: supplier.propertyId, ...linkForFour })
    await chooseRooms('0.0.3')
    await find('Free Quendal.')
    await userEvent.press(screen.getByTestId('QuendalModal.closeButton'))
    await press('Review')

    expect(app.getRoute()).toMatchObject({
      name: 'CheckoutOverview',
      params: {
        property: { id: own.propertyId },
        checkInTime: '15:00',
        roomsSelections: [{ key: { persons: 4 }, roomsCount: 1 }],
        dates: linked,
        guests: four,
      },
    })
    // The stay of a link goes to the checkout but does not replace the dates of the person's own
    // search.
    expect(searchFilters()).toMatchObject({ dates: searched })
  })

  test("a child's price that was lost on the way is left for the review to ask again", async () => {
    await open({ ...own, customGuests: [{ adults: 2, children: 1, childrenAge: [4] }] })
    await chooseRooms('1.0.1')
    await find('Free Quendal.')
    await userEvent.press(screen.getByTestId('QuendalModal.closeButton'))
    // The spy shows when the request for the child's price has been tried. Without that wait,
    // "Review" could be pressed before the failure that the test is about.
    const request = jest.spyOn(global, 'fetch')
    app.network.isUp = false
    await userEvent.press(screen.getByTestId('FormSelect.addChild.1.0.1.0'))
    await userEvent.press(await screen.findByTestId('FormSelect.option.4'))
    await waitFor(() => expect(request).toHaveBeenCalled())
    await press('Review')

    // The price of the room itself stays known; just the part with the child is marked as not
    // calculated, and the way to the review remains open.
    expect(routeParams().roomsSelections).toMatchObject([
      { price: { state: 'known' }, roomsWithChildren: [{ price: { state: 'notCalculated' } }] },
    ])
  })

  test('too few beds are warned of, and only Continue goes on, once the dialog has gone', async () => {
    await open(own)
    // A room for one person, while the search is for two guests, so one bed is lacking.
    await chooseRooms('0.0.0')
    await find('Free Quendal.')
    await userEvent.press(screen.getByTestId('QuendalModal.closeButton'))
    const answerWarning = async (button: string) => {
      const warning = await find('You need space for another 1 guest.')
      let dialog = warning.parent
      // Climbs from the text to the element that has `onDismiss`. Nothing dismisses a native
      // dialog in the test, so the callback has to be called by hand.
      while (!dialog?.props.onDismiss) dialog = dialog!.parent
      const { onDismiss } = dialog.props
      await press(button)
      // The press alone must not navigate. The page waits until the dialog has reported that it is
      // gone, and only then does "Continue" lead on.
      expect(app.getRoute()?.name).toBe('HotelDetails')
      await act(onDismiss)
      return app.getRoute()?.name
    }

    await press('Review')
    expect(await answerWarning('Cancel')).toBe('HotelDetails')
    // The button takes no second press within a second.
    await waitFor(async () => {
      await fireEvent.press(screen.getByTestId('HotelDetailsScreen.bottomButton'))
      screen.getByText('Continue')
    }, patiently)
    expect(await answerWarning('Continue')).toBe('CheckoutOverview')
  })

  test("a supplier's offer goes to its verification with the stay and the deal's Nivolets", async () => {
    await open({ ...supplier, customDates: linked })
    await find('Go to Price Deals')
    await userEvent.press((await screen.findAllByTestId('OfferPriceZantor.bookNowButton0'))[0]!)

    expect(app.getRoute()).toMatchObject({
      name: 'VerifyAvailability',
      params: {
        propertyId: supplier.propertyId,
        dates: linked,
      },
    })
    // The offer is reached through a function in the params, so it is called here, and its request
    // id must not be empty.
    expect((routeParams().checkout as Checkout).offer()).toMatchObject({
      requestId: expect.stringMatching(/./),
      priceDealValueTotal: expect.any(Number),
    })
  })

  test('of two offers that are touched at once the first is opened, and the way back leads here', async () => {
    await open(supplier)
    const [first, second] = await screen.findAllByTestId(
      'OfferPriceZantor.bookNowButton0',
      undefined,
      patiently,
    )
    // Neither press waits for the other's screen. If both had opened one, a single step back would
    // end on the verification instead of the hotel.
    await fireEvent.press(first!)
    await fireEvent.press(second!)
    await app.goBack()
    expect(app.getRoute()?.name).toBe('HotelDetails')
  })

  test('a hotel that cannot be booked in the app says so', async () => {
    await open({ ...own, propertyId: 'QZ:210185' })
    await userEvent.press(
      await screen.findByTestId('HotelDetailsScreen.bottomButton', undefined, patiently),
    )
    expect(screen.getByText(/coming soon/i)).toBeOnTheScreen()
  })

  test('who is not logged in gets the teaser in place of rooms, and cannot share', async () => {
    await open(own, null)
    await find('Select rooms')
    // The anchors matter: "Select rooms" belongs to the teaser and is expected, while "Select
    // Room" is the button of a person who is logged in.
    expect(screen.queryByText(/^(You searched for|Select Room|Share hotel)$/)).toBeNull()
    await press('Login/Register')
    expect(app.getRoute()).toMatchObject({
      name: 'LoginOrRegister',
      params: { referer: 'hotelDetailsScreen' },
    })
  })
})

describe('after a night', () => {
  // Nine hours in milliseconds, 32,400,000, the time that passes before the app comes back to the
  // front.
  const night = 9 * 3_600_000
  afterEach(() => jest.restoreAllMocks())

  /** The campaign, which makes all rooms cheaper, begins meanwhile. */
  async function sleep() {
    // The campaign starts before the app returns, so the query made on return meets the lower
    // prices. Its answer is held, and the function returned here releases it, which lets a test
    // look at the page in between.
    app.network.backend.switchCampaign(true)
    const held = holdEachAnswer()
    await leaveApp()
    await comeBack(night)
    await waitFor(() => expect(held).toHaveLength(1), patiently)
    return () => act(async () => held[0]!())
  }
  // Texts that start with a euro sign and three digits, in the order of the screen. Two such lists
  // are compared to see whether the prices have changed.
  const prices = () => screen.getAllByText(/^€\d{3}/).map(({ props }) => props.children)

  test('chosen rooms are chosen at what they cost now, and until that is known the page stays', async () => {
    await open({ ...own, customDates: linked })
    await chooseRooms('1.0.1')
    await find('Free Quendal.')
    await userEvent.press(screen.getByTestId('QuendalModal.closeButton'))
    const former = prices()
    const answer = await sleep()
    // With the answer still held, the old prices must remain in place of a loading state.
    expect(prices()).toEqual(former)
    await answer()
    expect(prices()).not.toEqual(former)

    await press('Review')
    expect(routeParams()).toMatchObject({
      arePricesOutdated: false,
      roomsSelections: [{ roomsCount: 1, price: { price: { campaignDiscountPercent: 15 } } }],
    })
  })

  describe('a choice that others have made smaller', () => {
    const findNews = () => find('Sorry, offer is no longer available.')
    const isTold = () => screen.queryByText(/no longer available/) !== null
    afterEach(() => act(Toast.hide))

    /** Two double rooms and a twin room are chosen, of which others leave so many. */
    async function chooseRoomsOf(left: Record<string, number>) {
      await open({ ...own, customDates: linked })
      await chooseRooms('0.0.1', 2)
      await find('Free Quendal.')
      await userEvent.press(screen.getByTestId('QuendalModal.closeButton'))
      await chooseRooms('1.0.1')
      // `left` gives the rooms that remain by name. With a "Double room" at 1 the quantity is
      // lowered to 1; at 0 the room is dropped from the answer; a room that is not named keeps its
      // quantity.
      const leave = (room: { room: { name: string }; quantity: number }) => {
        const quantity = left[room.room.name] ?? room.quantity
        return quantity > 0 ? [{ ...room, quantity }] : []
      }
      // The answers change only after the rooms have been chosen, since the choice needs the full
      // quantities.
      changeAnswers<{ rooms: Parameters<typeof leave>[0][] }>(
        app.network.backend,
        ['pricedRoomsVoyaro'],
        (priced) => ({ ...priced, rooms: priced.rooms.flatMap(leave) }),
      )
    }

    // The message counts what is lost, not what is left: of two double rooms one remains, so "1 ×
    // Double room" is told.
    test.each([
      [{ 'Twin room': 0 }, '1 × Twin room'],
      [{ 'Double room': 1 }, '1 × Double room'],
      [{ 'Double room': 0, 'Twin room': 0 }, '2 × Double room, 1 × Twin room'],
    ])('is told of: %j', async (left, loss) => {
      await chooseRoomsOf(left)
      await leaveApp()
      await comeBack(night)
      await findNews()
      screen.getByText(loss)
    })

    /** As the payment does once it has told that something has gone. */
    const leadBack = () =>
      act(async () => {
        // The prices are outdated first, so the page already has to ask again when it comes to the
        // front with the note that the loss has been told.
        outdatePricedRooms()
        await app.returnTo('HotelDetails', { isLossTold: true })
      })

    test('is not told of where the payment has found it first', async () => {
      await chooseRoomsOf({ 'Twin room': 0 })
      await press('Review')
      await leadBack()
      await letAnswersArrive()
      expect(isTold()).toBe(false)
      await press('Review')
      // The twin room has left the selection without a word, and the two double rooms remain.
      expect(routeParams().roomsSelections).toMatchObject([{ roomsCount: 2 }])
    })

    test.each([
      ['is told of once its page is in front', () => app.goBack(), true],
      ['is not told of again after the payment has led back for it', leadBack, false],
    ])('%s', async (_, returnToPage, isNews) => {
      await chooseRoomsOf({ 'Twin room': 0 })
      // With the answers held, "Review" is pressed on old prices. The checkout then gets the
      // former selection together with `arePricesOutdated`, and the loss becomes known while the
      // hotel page is covered.
      const answer = holdAnswers(app.network)
      await leaveApp()
      await comeBack(night)
      await press('Review')
      expect(routeParams()).toMatchObject({
        arePricesOutdated: true,
        roomsSelections: [{ roomsCount: 2 }, { roomsCount: 1 }],
      })
      answer()
      await letAnswersArrive()
      // A covered page keeps the news to itself. The way of returning then decides whether it is
      // told.
      expect(isTold()).toBe(false)

      await returnToPage()
      await letAnswersArrive()
      expect(isTold()).toBe(isNews)
    })

    test('is told of when the page has its prices only at the second try', async () => {
      await chooseRoomsOf({ 'Twin room': 0 })
      // This answer makes the page show its error and no rooms. What had been chosen must outlast
      // it, so that the second try can still be compared with it.
      const failure = jest.spyOn(app.network.backend, 'execute').mockResolvedValue({
        data: { searchPropertyAvailabilities: { status: 'PROPERTY_NOT_FOUND', data: null } },
      })
      await leaveApp()
      await comeBack(night)
      await find(/^Something went wrong/)
      failure.mockRestore()
      await press('Try again')
      await findNews()
    })

    test('is not told of where the person has chosen other dates, and reads elsewhere meanwhile', async () => {
      await chooseRoomsOf({ 'Twin room': 0 })
      await chooseDates(getOneNightStay(50))
      const answer = holdAnswers(app.network)
      // New dates make a smaller choice a result of the person's own step, so it is no news, even
      // though the answer arrives while another screen is in front.
      await userEvent.press(screen.getAllByText('Check Availability')[0]!)
      await app.cover('ImagesSwiper')
      answer()
      await letAnswersArrive()
      await app.goBack()
      await find('Review')
      expect(isTold()).toBe(false)
    })

    test('is told of after the payment of another hotel, above this page, was refused', async () => {
      await chooseRoomsOf({ 'Twin room': 0 })
      // The page on top has the same route name, so the name alone cannot tell the lower page
      // whether it is in front.
      await app.cover('HotelDetails')
      await act(outdatePricedRooms)
      await letAnswersArrive()
      expect(isTold()).toBe(false)
      await app.goBack()
      await findNews()
    })
  })

  test("a supplier's offers are still narrowed down as they were", async () => {
    await open({ ...supplier, customDates: linked })
    const breakfast = () => screen.getByRole('checkbox', { name: 'bed & breakfast' })
    await find('Go to Price Deals')
    await userEvent.press(breakfast())
    // The list is taken after the filter is set, so the change found below comes from the campaign
    // and not from the filter.
    const former = prices()
    const answer = await sleep()
    await answer()
    expect(prices()).not.toEqual(former)
    expect(breakfast()).toBeChecked()
  })
})

describe('no rooms', () => {
  const notAvailable = 'Property is not available for selected dates.'

  test('the first empty result stays on the page, a later one leads to the hotels around', async () => {
    await open({ propertyId: soldOut.propertyId })
    await find(notAvailable)
    expect(app.getRoute()?.name).toBe('HotelDetails')

    // The second empty result replaces the page by the list, with this hotel as the place to
    // search around.
    await changeDates(linked)
    await waitFor(() => expect(app.getRoute()?.name).toBe('SearchListView'), patiently)
    expect(searchFilters().location).toMatchObject({
      itemType: 'hotel',
      id: soldOut.propertyId,
      text: 'Stadthotel Jornhausen',
    })
  })

  test('a page that is covered leads nowhere', async () => {
    await open(soldOut)
    await find(notAvailable)
    const held = holdEachAnswer()
    await changeDates(linked)
    await waitFor(() => expect(held).toHaveLength(1), patiently)
    // Covered after the query has left and before its answer arrives: the empty result must not
    // pull the person away from the screen opened meanwhile.
    await app.cover('HotelSearchGlobal')
    held[0]!()
    // Hidden elements are included because the hotel page lies beneath another screen.
    await screen.findByText(notAvailable, { includeHiddenElements: true }, patiently)
    expect(app.getRoute()?.name).toBe('HotelSearchGlobal')
  })

  test('an answer for dates that the person has changed again leads nowhere', async () => {
    await open(soldOut)
    await find(notAvailable)
    const held = holdEachAnswer()
    await changeDates(linked)
    await waitFor(() => expect(held).toHaveLength(1), patiently)
    // Other dates now wait in the search block, so the answer for `linked` is no longer what the
    // person wants. Choosing `linked` again shows that the answer did arrive, yet led nowhere.
    await chooseDates(getOneNightStay(50))
    held[0]!()
    await chooseDates(linked)
    await find(notAvailable)
    expect(app.getRoute()?.name).toBe('HotelDetails')
  })

  // Neither answer says that the hotel is full. Taken for an empty result, either could send the
  // person away to the list.
  test.each([
    ['a failure', { errors: [{ message: 'Out of order' }] }],
    ['an unreadable answer', { data: { searchPropertyAvailabilities: { data: {} } } }],
  ])('%s is an error, not a sell-out, and leaves nothing to review', async (_, answer) => {
    await open(own)
    await find('Select Room')
    jest.spyOn(app.network.backend, 'execute').mockResolvedValue(answer as never)
    await changeDates(linked)
    await find(/^Something went wrong/)
    expect(screen.queryByTestId('HotelDetailsScreen.bottomButton')).toBeNull()
    expect(app.getRoute()?.name).toBe('HotelDetails')
  })

  test('an unknown hotel is an error', async () => {
    await open({ id: 'QZ:1' })
    await find(/^Something went wrong/)
  })
})

describe('what the page tells', () => {
  test('an own hotel: address, amenities, house rules and bonuses', async () => {
    await open(own, null)
    await find('Ulmengasse 13, 5021 Salzburg, Austria')
    await find('From 15:00')
    expect(screen.getByText('€ 15 per child, per night')).toBeOnTheScreen()
    // Hidden until "Show All" is pressed, so the list must start out shortened.
    expect(screen.queryByText('Luggage storage')).toBeNull()
    await press('Show All')
    expect(screen.getByText('Luggage storage')).toBeOnTheScreen()

    await press('Show Details')
    expect(app.getRoute()?.name).toBe('BonusesDetails')
    expect(routeParams().bonuses).toContainEqual(
      expect.objectContaining({ title: 'Bottle of wine on arrival' }),
    )
  })

  test("a supplier's hotel: its texts in place of house rules, the description only once", async () => {
    await open(supplier, null)
    await find('Arrival and departure')
    expect(screen.queryByText(/^(House Rules|Good to know)$/)).toBeNull()
    await press('Show more')
    expect(screen.getByText('Good to know')).toBeOnTheScreen()
    // The description is also among the supplier's texts, and must not be repeated when they are
    // unfolded.
    expect(screen.getAllByText(/^Hotel Jorntann lies/)).toHaveLength(1)
  })

  test('a hotel without a location offers no map', async () => {
    await open({ ...own, propertyId: 'QZ:210222' }, null)
    await find('House Rules')
    expect(screen.queryByText('View on Map')).toBeNull()
  })
})

test('the shared link stands for the stay on view, not for that of the search', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' })
  await open({ ...own, ...linkForFour })
  await press('Share hotel')
  await waitFor(() => expect(share).toHaveBeenCalled(), patiently)

  // The id follows "/dl/" in the shared message. The backend is then asked what the id stands for,
  // with the headers of an earlier operation of the page, and must name the four adults of the
  // link.
  const id = share.mock.calls[0]![0].message?.split('/dl/')[1]
  const { data } = await app.network.backend.execute({
    query: `{ link: deepLinkHotelDetail(id: "${id}") { hotelId checkInDate rooms { adultsCount } } }`,
    headers: app.network.operations[0]!.headers,
  })
  expect(data?.link).toEqual({
    hotelId: own.propertyId,
    checkInDate: linked.checkIn,
    rooms: [{ adultsCount: 4 }],
  })
})

// The full list is compared, so an event counted twice would fail. `shared` counts as an opened
// link when the hotel comes as the `id` of a link, and not when it comes as `propertyId`.
test.each([
  [{ id: own.propertyId, shared: '1' }, ['hotel_detail_view_opened', 'shared_link_opened']],
  [{ ...own, shared: '1' }, ['hotel_detail_view_opened']],
])('opening %j is counted once, as %j', async (params, events) => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear()
  await open(params, null)
  await find('Select rooms')
  expect(logEvent.mock.calls.flat()).toEqual(events)
})

test('a slow link is asked for once, and opens no share sheet after the person has left', async () => {
  const share = jest.spyOn(Share, 'share').mockClear()
  await open(own)
  await find('Select Room')
  const held = holdEachAnswer()
  await press('Share hotel')
  await waitFor(() => expect(held).toHaveLength(1), patiently)
  // While the first request runs the button is disabled, which keeps a second press from asking
  // again.
  expect(screen.getByRole('button', { name: 'Share hotel' })).toBeDisabled()
  await app.cover('HotelSearchGlobal')
  held[0]!()
  await letAnswersArrive()
  expect(share).not.toHaveBeenCalled()
})

describe('the club', () => {
  const villa = club('QZ:462701')
  const prompt = 'Please login to use Aurelis service offers.'

  test('a member books the dates chosen here, whatever dates the link has brought', async () => {
    await open({ id: villa.propertyId, in: linked.checkIn, out: linked.checkOut }, 'emil')
    await find('VIP rate / night')
    // The link has brought dates, and still this button opens the picker: the member has to choose
    // them here.
    await userEvent.press(screen.getByTestId('HotelDetailsScreen.bottomButton'))
    expect(app.getRoute()).toMatchObject({
      name: 'DateRangePicker',
      params: { theme: 'aurelis', roomId: expect.any(Number) },
    })

    // The free night is looked up in the backend for the room that the picker was opened with,
    // because not all nights can be booked.
    const chosen = await findFreeNight(routeParams().roomId as number)
    await saveDates(chosen)
    await find('Total incl. VAT')
    expect(lastQuestion()?.arrival).toBe(chosen.checkIn)
    await press('Book now')
    await waitFor(() => expect(app.getRoute()?.name).toBe('CheckoutDetails'), patiently)
    expect(routeParams()).toMatchObject({
      dates: chosen,
      isInquiry: false,
      roomsSelections: [{ roomsCount: 1 }],
    })
  })

  test('a stay that borders on another booking asks for its number, whatever fails meanwhile', async () => {
    const warning = /^You have selected dates which are only available if/
    const [bordering, other] = [getOneNightStay(60), getOneNightStay(62)]
    await open(villa, 'emil')
    await press('Check-In & Check-Out')
    const { setLinkableDate } = routeParams() as Routes['DateRangePicker']
    // Marks the day of departure as one that touches another booking, as the picker would. It has
    // to be set before the dates are saved.
    await act(() => setLinkableDate?.(bordering.checkOut))
    await saveDates(bordering)
    await find(warning)

    const failure = jest.spyOn(app.network.backend, 'execute').mockResolvedValue({ data: null })
    // A new era of the cache makes the page ask again, and this time it fails. The mark must
    // survive the error, or the warning would be missing after "Try again".
    await act(beginNewEra)
    await find(/^Something went wrong/)
    failure.mockRestore()
    await press('Try again')
    await find(warning)

    await chooseDates(other)
    await find('Total incl. VAT')
    expect(screen.queryByText(warning)).toBeNull()
  })

  async function findFreeNight(roomId: number) {
    const [from, to] = [getOneNightStay(60).checkIn, getOneNightStay(90).checkIn]
    const { data } = await app.network.backend.execute({
      query: `{ days: voyaroPropertyRoomAvailability(input: { roomId: ${roomId}, from: "${from}", to: "${to}" }) { isAvailable } }`,
      headers: app.network.operations[0]!.headers,
    })
    const days = data?.days as { isAvailable: boolean }[]
    // A night needs two free days in a row. If the days at index 4 and 5 are the first such pair,
    // the stay begins 64 days ahead.
    return getOneNightStay(
      60 + days.findIndex((day, index) => day.isAvailable && days[index + 1]?.isAvailable),
    )
  }

  // The number is how often the prompt appears: once for a visitor, twice for a logged-in user who
  // does not belong to the club.
  test.each([
    ['nobody', null, 1],
    ['a user without a role', 'anna', 2],
    ['a role of the former club', 'hanna', 2],
  ])('%s is asked to log in to the club', async (_, user, places) => {
    await open(villa, user)
    await find('House Rules')
    await waitFor(() => expect(screen.getAllByText(prompt)).toHaveLength(places), patiently)
    await userEvent.press(screen.getAllByText('Log in')[0]!)
    expect(app.getRoute()).toMatchObject({
      name: 'LoginAurelis',
      params: { referer: 'hotelDetailsScreen' },
    })
  })

  test('a jet is asked for, and has no times of arrival', async () => {
    await open(club('QZ:462761'), 'dora')
    await find('Instant quote for your private jet')
    expect(screen.queryByText(/^(Check-in|Kids and Beds|Arriving earlier.*)$/)).toBeNull()
    await userEvent.press(screen.getAllByText('Start Inquiry')[0]!)
    expect(app.getRoute()?.name).toBe('AurelisFlightInquiry')
  })

  test('the other properties follow by kind and name; one that is closed says so', async () => {
    await open(villa, null)
    await find('Discover the World in Luxury')
    const cards = screen.getAllByRole('button', { name: /\d+ (guests|passengers)/ })
    expect(cards).toHaveLength(4)
    // The order shows that the kind comes before the name: by name alone "Corvenna" would stand
    // first, but it follows the villas, which are sorted among themselves.
    for (const [index, name] of [
      'Villa Carnowen',
      'Villa Ondarelle',
      'Villa Thalissa',
      'Corvenna',
    ].entries()) {
      expect(cards[index]).toHaveTextContent(name, { exact: false })
    }

    await press('Villa Ondarelle')
    await find('Not Available')
    await press('Close')
    await press('Villa Carnowen')
    // The closed property gave a notice and no new page; this one opens with the params of a club
    // property.
    expect(routeParams()).toMatchObject(club('QZ:462689'))
    await find('About the Chalet')
  })
})

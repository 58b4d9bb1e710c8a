/*
 * Runs the destination screen against a test network, from typing to the choice that leaves it.
 * The helpers open the screen, type, and hold back single answers, so that a test can act while a
 * request is under way. The first group covers what the list shows, the second what a choice does,
 * and the last test the search key pressed ahead of the answer.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { type Network } from '../../../testing/network'
import { renderScreen } from '../../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { createLocation } from '#/display/searchLocation'
import { type Routes } from '#/navigation/routes'
import { logSearchSuggestionSelectedEvent } from '#/reporting/analytics'
import { reportError } from '#/reporting/reportError'
import { startNewSearch, useSearchFilters } from '../searchFilters'
import SearchSuggestionsScreen from './SearchSuggestionsScreen'

jest.mock('#/reporting/analytics')
jest.mock('#/reporting/reportError')

// Call counts and the shared search outlive a test; one test below writes a destination into that
// search.
beforeEach(() => {
  jest.clearAllMocks()
  startNewSearch()
})

/**
 * `params` is spread last, so a test can take `setLocationExt` away by passing undefined. `asked`
 * reads the requests made up to the moment it is called.
 */
async function open(params: Routes['SearchSuggestionsGlobal'] = {}) {
  const setLocationExt = jest.fn()
  const shown = await renderScreen('SearchSuggestionsGlobal', SearchSuggestionsScreen, {
    params: { setLocationExt, ...params },
  })
  await settle()
  const asked = () => shown.network.operations.map(({ variables }) => variables!)
  return { ...shown, setLocationExt, asked }
}

/**
 * Real time has to pass here, for the deferred text, the request and its answer to come through.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 50)))
const input = () => screen.getByTestId('SearchSuggestionsScreen.textInput')
const rows = () => screen.queryAllByTestId(/SearchSuggestionsScreen\.item/)
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))

async function type(text: string) {
  await fireEvent.changeText(input(), text)
  await settle()
}

/** Keeps back the answer to the next request, until the function that it gives is called. */
function holdNextAnswer({ backend }: Network) {
  // Taken before the spy is set, so that the held request still gets the backend's real answer.
  // Only one request is held; later ones pass it by, which lets answers arrive out of order.
  const { execute } = backend
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  jest.spyOn(backend, 'execute').mockImplementationOnce(async (operation) => {
    await released
    return execute(operation)
  })
  return () => {
    release()
    return settle()
  }
}

describe('the list', () => {
  it('starts empty, after one request, unless a destination is chosen', async () => {
    // This location has text but no id, so it does not count as chosen and the field starts empty.
    const { asked } = await open({ location: createLocation({ text: 'Vienna' }) })
    screen.getByText('Start typing')
    expect(input()).toHaveDisplayValue('')
    expect(screen.getByRole('button', { name: 'Clean' })).toBeDisabled()
    expect(asked()).toEqual([{ term: '', countPerCategory: 3, sessionId: expect.any(String) }])
  })

  it('holds places, cities and hotels for the chosen destination, within its deal', async () => {
    const { asked } = await open({
      location: createLocation({ id: '812', text: 'Rome' }),
      dealId: 71,
    })
    // Rows 0, 3 and 6 sample the groups, and index 7 is the extra row that asks for more.
    expect(rows()).toHaveLength(8)
    expect(rows()[0]).toHaveTextContent(/^Rome City Centre/)
    expect(rows()[3]).toHaveTextContent('RomeItaly')
    expect(rows()[6]).toHaveTextContent(/Rome, Italy$/)
    expect(rows()[7]).toHaveTextContent('Show more')
    screen.getByLabelText('Powered by Google')
    expect(asked()).toMatchObject([{ term: 'Rome', dealId: 71 }])
  })

  it('offers more only where there may be more; Clean keeps that wish, typing ends it', async () => {
    const { asked } = await open()
    await type('trevi fountain')
    // A "Show more" row would have made it two.
    expect(rows()).toHaveLength(1)

    await type('graz')
    await press('Show more')
    await settle()
    expect(rows().length).toBeGreaterThan(8)
    expect(screen.queryByText('Show more')).toBeNull()
    await press('Clean')
    await settle()
    screen.getByText('Start typing')
    expect(screen.queryByLabelText('Powered by Google')).toBeNull()
    await type('g')

    // The first two requests, from opening and from "trevi fountain", are skipped. "Show more"
    // raises the count from 3 to 100, Clean asks for the empty term with 100, and the next letter
    // goes back to 3.
    expect(
      asked()
        .slice(2)
        .map(({ term, countPerCategory }) => [term, countPerCategory]),
    ).toEqual([
      ['graz', 3],
      ['graz', 100],
      ['', 100],
      ['g', 3],
    ])
    // One session id spans all requests of a visit, whatever is typed.
    expect(new Set(asked().map(({ sessionId }) => sessionId)).size).toBe(1)
    expect(logSearchSuggestionSelectedEvent).not.toHaveBeenCalled()
  })

  // One case returns to a text that was answered before, the other goes on to a new one. In both,
  // the answer for Paris comes last and must not replace the list.
  it.each(['graz', 'oslo'])(
    'stays while the next loads, and drops that when "%s" is typed',
    async (text) => {
      const { network } = await open()
      await type('graz')
      const answerParis = holdNextAnswer(network)
      await type('paris')
      // The old rows stay on view beside the progress indicator.
      screen.getByText('Graz')
      screen.getByRole('progressbar')

      await type(text)
      await answerParis()
      expect(rows()[0]).toHaveTextContent(new RegExp(`^${text}`, 'i'))
      expect(screen.queryByRole('progressbar')).toBeNull()
    },
  )

  it('says that there are no results, from two letters on', async () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
    await open()
    // One character is below the minimum of two and brings the hint; two characters that find
    // nothing bring the message, which is also read out.
    await type('?')
    screen.getByText('Start typing')
    await type('??')
    screen.getByText('No results')
    expect(announce).toHaveBeenCalledWith('No results')
  })

  it('gives way to the error of a failed request', async () => {
    await open()
    await type('graz')
    await type('outage')
    screen.getByText('Something went wrong...')
    expect(rows()).toEqual([])
    expect(reportError).toHaveBeenCalledTimes(1)
  })

  it('tells of an answer that cannot be read, and offers another try', async () => {
    const { network } = await open()
    await type('graz')
    // This answer arrives without an error but lacks what the list needs. It is given once, so the
    // retry below gets a proper one.
    jest
      .spyOn(network.backend, 'execute')
      .mockResolvedValueOnce({ data: { autocompleteSuggestionsV2: { hotels: null } } })
    await type('oslo')
    screen.getByText('Something went wrong...')
    expect(rows()).toEqual([])
    expect(reportError).toHaveBeenCalledTimes(1)

    await fireEvent.press(screen.getByText('Try again'))
    await settle()
    expect(rows()).not.toEqual([])
  })

  it('is asked for again when the connection is back', async () => {
    const { network } = await open()
    // Being offline has a message of its own and is not reported as an error, as the last line
    // checks.
    network.isUp = false
    await act(checkConnectivity)
    await type('graz')
    screen.getByText(/only with active internet connection/)

    network.isUp = true
    // Held before the connection is checked, since that check is what sets off the new request.
    const answer = holdNextAnswer(network)
    await act(checkConnectivity)
    await settle()
    screen.getByRole('progressbar')
    await answer()
    screen.getByText('Graz')
    expect(reportError).not.toHaveBeenCalled()
  })
})

describe('a choice', () => {
  it('is handed to who asked, once even after a double tap', async () => {
    const { setLocationExt, getRoute } = await open()
    await type('graz')
    // The handler is read once and called twice, so the second tap meets the same state as the
    // first.
    const { onClick } = screen.getByRole('button', { name: /^Graz\W*Austria$/ }).props
    // Both taps come before anything is drawn anew, which `fireEvent` would wait for.
    await act(() => {
      onClick({ nativeEvent: {} })
      onClick({ nativeEvent: {} })
    })

    const graz = {
      itemType: 'city',
      id: '803',
      text: 'Graz',
      subtext: 'Austria',
      type: 'CITY',
    } as const
    // The city brings its coordinates along with the suggestion. The strict comparison also fails
    // on extra keys that are undefined.
    expect(setLocationExt.mock.calls).toStrictEqual([
      [createLocation({ ...graz, poi: { lat: 47.0707, lng: 15.4395 } })],
    ])
    expect(jest.mocked(logSearchSuggestionSelectedEvent).mock.calls).toEqual([['city']])
    expect(getRoute()?.name).toBe('TabNavigator')
  })

  // The cases cover the three shapes of a place's detail: a point, a country code and a viewport.
  it.each([
    ['colosseum', { poi: { lat: 41.8902, lng: 12.4922 } }],
    ['italy', { countryCode: 'IT' }],
    [
      'tuscany',
      {
        type: 'REGION',
        multiPolygon: expect.stringContaining('MULTIPOLYGON'),
        viewport: { northeast: { lat: 44.4, lng: 12.3 }, southwest: { lat: 42.4, lng: 9.7 } },
      },
    ],
  ])('of "%s" with the search key waits for where the place is', async (text, detail) => {
    const { setLocationExt, network } = await open()
    // With nothing typed there is no row to choose, so the search key must do nothing.
    await fireEvent(input(), 'submitEditing')
    await type(text)
    // Held only after typing has settled; earlier, it would catch the request for suggestions
    // instead of the one for the place.
    const answer = holdNextAnswer(network)
    await fireEvent(input(), 'submitEditing')
    expect(input()).toBeDisabled()
    expect(logSearchSuggestionSelectedEvent).not.toHaveBeenCalled()

    await answer()
    expect(setLocationExt.mock.calls).toEqual([
      [
        expect.objectContaining({
          itemType: 'google_suggestion',
          placeProvider: 'GOOGLE',
          ...detail,
        }),
      ],
    ])
    expect(logSearchSuggestionSelectedEvent).toHaveBeenCalledWith('google_suggestion')
  })

  // Without `setLocationExt` the choice goes into the shared search, which the hook reads at the
  // end.
  it('can open the results, and the screen is usable when the person comes back', async () => {
    const deal = { dealId: 71, dealType: 'PRICE_DEAL' } as const
    const { getRoute, goBack } = await open({
      ...deal,
      showSearchResultsOnSelect: true,
      setLocationExt: undefined,
    })
    screen.getByPlaceholderText('Enter travel destination')
    await type('rome')
    await press(/City Centre/)
    await waitFor(() => expect(getRoute()).toMatchObject({ name: 'SearchListView', params: deal }))

    await goBack()
    // The screen stayed mounted under the results, so it must have stopped being busy for a second
    // choice to work.
    expect(input()).toBeEnabled()
    await fireEvent.press(screen.getByText('Rome'))
    expect(getRoute()?.name).toBe('SearchListView')
    const { result } = await renderHook(useSearchFilters)
    expect(result.current.location).toMatchObject({ itemType: 'city', text: 'Rome' })
  })

  // The first case uses the backend's own answer, which has no place in it. The others replace the
  // detail answer, the last with a type that the app does not know.
  it.each([
    ['empty place', undefined],
    ['empty response', { data: {} }],
    [
      'response exception',
      { data: { autocompleteSuggestionsPlaceDetail: { place: { __typename: 'Moon' } } } },
    ],
  ])('that ends in an %s can be made again', async (failure, answer) => {
    const { network, setLocationExt } = await open()
    await type('atlantis')
    if (answer) jest.spyOn(network.backend, 'execute').mockResolvedValueOnce(answer)
    await press('Atlantis')
    await screen.findByText('Please try again.')
    expect(reportError).toHaveBeenCalledWith(`PlaceDetailQuery - ${failure}`, 'SearchSuggestions')
    expect(setLocationExt).not.toHaveBeenCalled()

    // The failure must leave the screen ready for another choice, and the failed one must not be
    // delivered later.
    await type('graz')
    await fireEvent.press(screen.getByText('Graz'))
    expect(setLocationExt).toHaveBeenCalledTimes(1)
  })

  // Leaving cancels a choice that still waits for its place. Coming back does not revive it, and a
  // failure that arrives late shows no message.
  it.each([
    ['gone back', 'colosseum', ['back']],
    ['gone back from a place that fails', 'atlantis', ['back']],
    ['opened another screen', 'colosseum', ['open']],
    ['left and returned', 'colosseum', ['open', 'back']],
  ])('is given up by who has %s', async (_, text, moves) => {
    const { network, goBack, cover, setLocationExt, getRoute } = await open()
    await type(text)
    const answer = holdNextAnswer(network)
    await fireEvent.press(rows()[0]!)
    for (const move of moves) await (move === 'back' ? goBack() : cover('Login'))
    // Noted after the moves, so that any navigation caused by the late answer shows up as a
    // difference.
    const route = getRoute()
    await answer()
    expect(getRoute()).toEqual(route)
    expect(setLocationExt).not.toHaveBeenCalled()
    expect(screen.queryByText('Please try again.')).toBeNull()
  })
})

// The rows for "lis" are still on view when the key is pressed, and none of them may be chosen.
// The single press is remembered and takes a Paris row once the answer is there.
test('the search key waits for the answers to the present text', async () => {
  const { setLocationExt, network } = await open()
  await type('lis')
  const answer = holdNextAnswer(network)
  await type('paris')
  await fireEvent(input(), 'submitEditing')
  expect(setLocationExt).not.toHaveBeenCalled()
  await answer()
  expect(setLocationExt.mock.calls).toEqual([
    [expect.objectContaining({ text: expect.stringContaining('Paris') })],
  ])
})

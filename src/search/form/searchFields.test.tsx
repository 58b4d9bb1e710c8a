/*
 * Renders the location, dates and guests fields and checks what they say, where their values come
 * from and when they are buttons. The search they fall back to is shared by the tests, so it is
 * started anew before each. `show` supplies the language in which the fields word their text, and
 * `room` builds guests.
 */
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native'
import { type ReactElement } from 'react'
import { createLocation } from '#/display/searchLocation'
import { LanguageProvider } from '#/i18n/localization'
import { Colors } from '#/ui/theme'
import { startNewSearch, useSearchFilters } from '../searchFilters'
import { SearchFieldDates } from './SearchFieldDates'
import { SearchFieldGuests } from './SearchFieldGuests'
import { SearchFieldLocation } from './SearchFieldLocation'

const show = (field: ReactElement, language = 'EN_US') =>
  render(<LanguageProvider language={language}>{field}</LanguageProvider>)

/**
 * `room(1, 7, 9)` is one adult with children of 7 and 9: `children` is 2, which makes the 3 that
 * the small field shows.
 */
const room = (adults: number, ...childrenAge: number[]) => ({
  adults,
  children: childrenAge.length,
  childrenAge,
})
const dates = { checkIn: '2024-05-03', checkOut: '2024-05-10' }

beforeEach(startNewSearch)

test.each<[string, ReactElement, string?]>([
  ['3 May 24 · 10 May 24', <SearchFieldDates dates={dates} />],
  ['3 May 24', <SearchFieldDates dates={dates} showCheckOut={false} />],
  ['Check-in · 10 May 24', <SearchFieldDates dates={{ ...dates, checkIn: '' }} />],
  ['2 Adults · 1 Room', <SearchFieldGuests />],
  ['1 Adult · 1 Room', <SearchFieldGuests guests={[room(1)]} />],
  ['4 Guests · 2 Rooms', <SearchFieldGuests guests={[room(1, 7), room(2)]} />],
  ['5 гостей · 2 номера', <SearchFieldGuests guests={[room(2, 7), room(2)]} />, 'RU_RU'],
  ['3', <SearchFieldGuests guests={[room(1, 7, 9)]} isSmall />],
])('a field reads "%s"', async (text, field, language = 'EN_US') => {
  await show(field, language)
  await screen.findByText(text)
  // None of the fields in the table has an `onPress`, so none may be a button.
  expect(screen.queryByRole('button')).toBeNull()
})

test('a field follows the current search unless it is given a value', async () => {
  const search = await renderHook(useSearchFilters)
  const onPress = jest.fn()
  await show(
    <>
      <SearchFieldLocation onPress={onPress} />
      <SearchFieldLocation location={createLocation()} customPlaceholder="Anywhere" />
    </>,
  )
  expect(screen.getByText('Hotel or Destination')).toHaveStyle({ color: Colors.textGreyLight })

  // Only the first field may turn to "Rome"; the second was given a location of its own and keeps
  // its placeholder.
  await act(() => search.result.current.setLocation(createLocation({ text: 'Rome' })))
  expect(screen.getByText('Anywhere')).toHaveStyle({ color: Colors.textGreyDark })
  await userEvent.press(screen.getByRole('button', { name: 'Rome' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})

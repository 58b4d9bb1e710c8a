/*
 * Fills in the hotel search form and checks what it shows, what it sends and how it copes with
 * time and a lost connection. The page's clock is set to noon of 10 January 2030 before the app
 * opens, so the dates in the tests are fixed and time moves on by command where a test needs it.
 * Fields are opened by the start of their names, and expectFormToShow compares the form after the
 * screens behind them have saved.
 */
import { type Page } from '@playwright/test'
import { expect, expectToBeUsableByAll, test } from './journey'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })
/**
 * The name is matched in part, and "day, " is the end of the weekday. Without it "1 June 2030"
 * would also be found in "Tuesday, 11 June 2030".
 */
const day = (page: Page, name: string) => page.getByRole('gridcell', { name: `day, ${name} 2030` })
const input = (page: Page) => page.getByTestId('SearchSuggestionsScreen.textInput')

test.beforeEach(async ({ page, person }) => {
  // Months count from 0, so this is 10 January. The clock has to be in place before the app reads
  // the date.
  await page.clock.install({ time: new Date(2030, 0, 10, 12) })
  await person.returnsWith({ skipOnboarding: '1' })
  await button(page, 'Hotels').click()
  await expect(page.getByRole('heading', { name: 'Hotel search' })).toBeVisible()
})

async function expectFormToShow(page: Page, ...values: string[]) {
  const fields = page.getByTestId('HotelSearchScreen.container').getByRole('button')
  // Given a list, the check wants the values in this order, each in a button of its own, and
  // passes over buttons that match none.
  await expect(fields).toContainText(values)
}

test('one searches a city for two rooms with a child', async ({ page }) => {
  await expect(button(page, 'Search')).toBeDisabled()
  await expectToBeUsableByAll(page)

  await button(page, /^Hotel or Destination/).click()
  // Types key by key, as a person does, so the suggestions have to follow each letter; fill would
  // set the whole text at once.
  await input(page).pressSequentially('münch')
  await expect(button(page, 'Munich Germany')).toBeVisible()
  await expectToBeUsableByAll(page)
  await button(page, 'Munich Germany').click()

  await button(page, /^Check-In/).click()
  await day(page, '30 January').click()
  await day(page, '3 February').click()
  await expectToBeUsableByAll(page)
  await button(page, 'Save').click()

  await button(page, /^Guests & Rooms/).click()
  await button(page, 'Add another room').click()
  const secondRoom = page.getByRole('group', { name: 'People in Room 2' })
  await secondRoom.getByRole('button', { name: 'Adults: one less' }).click()
  await secondRoom.getByRole('button', { name: 'Children: one more' }).click()
  await secondRoom.getByRole('combobox', { name: 'Child 1' }).click()
  await page.getByRole('option', { name: '7 years old', exact: true }).click()
  await expect(page.getByRole('listbox')).toBeHidden()
  await expectToBeUsableByAll(page)
  // Below this button lie the tabs, which the second click must not press.
  await button(page, 'Save').dblclick()

  await button(page, /^Meal Plan/).click()
  await expect(button(page, 'Half Board')).toBeVisible()
  await expectToBeUsableByAll(page)
  await button(page, 'Half Board').click()
  await button(page, 'Search').click()
  // From 30 January to 3 February are 4 nights. The first room has 2 adults, the second 1 adult
  // and 1 child, which makes 4 guests.
  await expect(page.getByText('4 Nights, 4 Guests').first()).toBeVisible()

  // A form that is opened anew shows the search that the results were given.
  await page.goBack()
  await page.getByRole('tab', { name: 'SEARCH' }).click()
  await button(page, 'Hotels').click()
  await expectFormToShow(
    page,
    'Munich',
    '30 Jan 30',
    '3 Feb 30',
    '4 Guests · 2 Rooms',
    'Half Board',
  )
  await button(page, /^Guests & Rooms/).click()
  // Adults and children of room 1, then of room 2: 2 and 0, 1 and 1.
  await expect(page.getByRole('status')).toHaveText(['2', '0', '1', '1'])
  await expect(secondRoom.getByRole('combobox')).toContainText('7 years old')
})

test('one picks a place, changes the dates twice and starts over', async ({ page }) => {
  await button(page, /^Hotel or Destination/).press('Enter')
  await input(page).fill('colosseum')
  await expect(page.getByTestId('SearchSuggestionsScreen.item0')).toContainText('Colosseum')
  await input(page).press('Enter')
  await expect(button(page, 'Hotel or Destination Colosseum')).toBeFocused()

  await button(page, /^Check-In/).click()
  await day(page, '15 January').click()
  // From 15 January to 15 February are 31 nights, one more than allowed; 14 February makes exactly
  // 30.
  await day(page, '15 February').click()
  await button(page, 'Save').click()
  await expect(page.getByText('you can not book more than 30 nights')).toBeVisible()
  await button(page, 'OK').click()
  await page.clock.runFor(1000)
  await button(page, 'Save').click()
  // The refused dates are still chosen, so saving again must refuse again. This time Escape closes
  // the dialog instead of its button.
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(button(page, 'OK')).toBeHidden()
  // Patterns heed capitals: "Check-out" is pressed while the calendar is still open, "Check-Out"
  // further down in the form.
  await button(page, /^Check-out/).click()
  // Only the departure is picked anew; 15 January stays the arrival.
  await day(page, '14 February').click()
  // The button rests for a second after each press.
  await page.clock.runFor(1000)
  await button(page, 'Save').click()
  await expectFormToShow(page, 'Colosseum', '15 Jan 30', '14 Feb 30')

  await button(page, /^Check-Out/).click()
  await expect(day(page, '15 January')).toHaveAttribute('aria-selected', 'true')
  await button(page, 'Clean').click()
  // An emptied calendar has nothing to save until days are picked again.
  await expect(button(page, 'Save')).toBeDisabled()
  await day(page, '1 June').click()
  await day(page, '8 June').click()
  await button(page, 'Save').click()
  await expectFormToShow(page, 'Colosseum', '1 Jun 30', '8 Jun 30')

  await button(page, 'Clean').click()
  // Clearing the form removes the place and brings back a stay of one night from tomorrow, the
  // clock standing at 10 January. Without a place there is nothing to search.
  await expectFormToShow(page, 'Where are you going?', '11 Jan 30', '12 Jan 30')
  await expect(button(page, 'Clean')).toBeDisabled()
  await expect(button(page, 'Search')).toBeDisabled()
})

test('a form that is left open overnight searches what it shows', async ({ page }) => {
  await button(page, /^Hotel or Destination/).click()
  await input(page).fill('munich')
  await button(page, 'Munich Germany').click()
  await button(page, /^Check-In/).click()
  await day(page, '11 January').click()
  await day(page, '18 January').click()
  await button(page, 'Save').click()
  await expectFormToShow(page, 'Munich', '11 Jan 30', '18 Jan 30')

  // At noon of the 11th the stay can still begin.
  await page.clock.fastForward('24:00:00')
  await expectFormToShow(page, 'Munich', '11 Jan 30', '18 Jan 30')
  // Noon of the 11th plus 12 hours and a minute is 00:01 on the 12th. The arrival has passed, so
  // the stay moves to begin tomorrow, the 13th, and keeps its 7 nights.
  await page.clock.fastForward('12:01:00')
  await expectFormToShow(page, 'Munich', '13 Jan 30', '20 Jan 30')

  // Listening starts before the press, and the promise is awaited only after it; otherwise the
  // request could be gone before anyone waits for it.
  const search = page.waitForRequest((request) =>
    Boolean(request.postData()?.includes('searchBookableProperties')),
  )
  await button(page, 'Search').click()
  expect((await search).postDataJSON().variables).toMatchObject({
    from: '2030-01-13',
    to: '2030-01-20',
  })
  await expect(page.getByText('7 Nights, 2 Adults').first()).toBeVisible()
})

test('one types while the connection drops and comes back', async ({ page, context }) => {
  await button(page, /^Hotel or Destination/).click()
  await input(page).pressSequentially('lis')
  await expect(button(page, 'Lisbon Portugal')).toBeVisible()

  await context.setOffline(true)
  await input(page).pressSequentially('boa')
  // The home below may say so too.
  const notice = page.getByText('available only with active internet connection').last()
  await expect(notice).toBeVisible()
  // What was typed before and after the break has to be there in full: "lis" and "boa".
  await expect(input(page)).toHaveValue('lisboa')
  await expect(button(page, 'Lisbon Portugal')).toBeHidden()
  await expectToBeUsableByAll(page)

  // The app looks for the connection every 20 seconds, and then asks again by itself.
  await context.setOffline(false)
  // Nothing is typed after this, so the suggestion pressed next can only come from the app's own
  // new request.
  await page.clock.fastForward(20_000)
  await button(page, 'Lisbon Portugal').click()
  await expectFormToShow(page, 'Lisbon')

  // What needs no backend goes on working without one.
  await context.setOffline(true)
  await button(page, /^Check-In/).click()
  await expect(day(page, '11 January')).toBeVisible()
})

test('a toast stands right below the status bar', async ({ page }) => {
  await button(page, /^Hotel or Destination/).click()
  await input(page).fill('atlantis')
  await button(page, /^Atlantis/).click()
  const toast = page.getByRole('alert').filter({ hasText: 'Please try again.' })
  // Reads the place every 50 milliseconds, not at the growing default pauses, so that a toast that
  // soon leaves is not missed. While it has no box the value is undefined and the poll goes on.
  await expect.poll(async () => (await toast.boundingBox())?.y, { intervals: [50] }).toBe(8)
})

/*
 * Follows a signed-in club member through two inquiries, one for a flight with several legs and
 * one for a villa. Both start from the state that the shared setup reaches: the club's screen is
 * open and its curtain is gone. Days are picked relative to today, so the journeys don't wear out
 * with the calendar. The villa journey ends by finding the number from its confirmation again
 * among the bookings.
 */
import { type Page } from '@playwright/test'
import { dayOf, isoDate } from '../backend/world/days'
import { expect, expectToBeUsableByAll, test } from './journey'
import { openBooking } from './steps/bookings'
import { chooseClubGuests, completeButton } from './steps/checkout'

/**
 * A plain string also matches part of a name, in any case. Where that would catch too much, the
 * callers pass a pattern, such as /^Inquiry$/.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

test.beforeEach(async ({ page, person }) => {
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-emil' })
  await button(page, 'Private Aurelis Villas').click()
  await expect(page.getByText('We have you covered')).toBeVisible()
  // Waits until the curtain has left the page altogether, as it could otherwise take the first
  // presses of a test.
  await expect(page.getByTestId('AurelisAccommodationsScreen.curtain')).toHaveCount(0, {
    timeout: 15_000,
  })
})

test('a member plans a multi-city flight and sends the inquiry', async ({ page, backend }) => {
  await button(page, /Valorian Six/).click()
  await button(page, /inquiry/i)
    .first()
    .click()
  await expect(page.getByText('Graz (GRZ)')).toBeVisible()
  await page.getByRole('radio', { name: 'Multi-city' }).click()

  // The index gives both the label and the day: the legs are Flight 1, 2 and 3, and fly 3, 5 and 7
  // days from now, so no leg departs before the one ahead of it.
  for (const [index, code] of ['NCE', 'FCO', 'GRZ'].entries()) {
    const leg = page.getByRole('group', { name: `Flight ${index + 1}` })
    await leg.getByRole('button', { name: /Stopover/ }).click()
    await page.getByRole('textbox', { name: 'Destination' }).fill(code)
    // The code has to end the name of the button, so a place that merely contains these letters
    // elsewhere is not chosen.
    await button(page, new RegExp(`${code}$`))
      .first()
      .click()
    await leg.getByRole('button', { name: 'Date' }).click()
    await chooseDay(page, 3 + index * 2)
    await button(page, 'Save').click()
    await leg.getByRole('button', { name: 'Select Passengers' }).click()
    await button(page, '4 People').last().click()
    await leg.getByRole('checkbox', { name: 'Catering' }).click()
  }
  await expect(page.getByRole('group', { name: /^Flight/ })).toHaveCount(3)

  await button(page, 'Calculate').click()
  await page.getByRole('radio', { name: /Valorian Eight/ }).click()
  await expectToBeUsableByAll(page)
  await button(page, 'Make inquiry').click()
  // Pressed twice in quick succession, as impatient people do; the journey must still end at the
  // thanks.
  await button(page, 'Request Inquiry').dblclick()
  await expect(page.getByText('Thank you for your inquiry')).toBeVisible()
  await backend.linkMailedTo('emil@voyaro.example')

  await button(page, 'Go back').click()
  await expect(page.getByText('We have you covered')).toBeVisible()
  await expect(page.getByTestId('AurelisAccommodationsScreen.curtain')).toHaveCount(0)
})

test('a member asks for a villa and finds the inquiry among the bookings', async ({ page }) => {
  await button(page, /Villa Serravento/).click()
  await button(page, 'Check availability').first().click()
  // Arrival in two days and departure in four make a stay of two nights.
  await chooseDay(page, 2)
  await chooseDay(page, 4)
  await button(page, 'Save').click()
  await button(page, /^Inquiry$/).click()
  await chooseClubGuests(page, 4)
  await completeButton(page).click()

  const message = page.getByText(/A confirmation is on its way/)
  await expect(message).toContainText('emil@voyaro.example', { timeout: 30_000 })
  // Keeps what follows the label up to the next space. If the message had no number, exec would
  // give null and the test would stop here.
  const [, number] = /Booking Number: (\S+)/.exec(await message.innerText())!
  await button(page, 'Go back').click()
  await page.getByRole('tab', { name: 'BOOKINGS' }).click()
  // Two lookaheads ask for the villa and for one of the three states in either order, and the s
  // flag lets them reach across line breaks.
  await openBooking(page, /(?=.*Villa Serravento)(?=.*(Inquiry|Pending|Request))/is)
  await expect(
    page.getByTestId('BookingDetails.container').getByText(number!).first(),
  ).toBeVisible()
})

/**
 * Calendar cells are found by their date in the test ID. The offset is added to a day number
 * before it becomes a date, so the end of a month needs no special care.
 */
function chooseDay(page: Page, daysAhead: number) {
  return page.getByTestId(`CalendarDay.${isoDate(dayOf(new Date()) + daysAhead)}`).click()
}

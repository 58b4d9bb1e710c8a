/*
 * Follows members through deals that start on the home page or at a hotel: paying partly with
 * points, refusing to, changing the search, and logging out. The payment journeys read the amounts
 * on the screen before they order and compare them afterwards with the confirmation or the
 * backend's ledger, so reading has to come before the press that completes the booking. The search
 * journeys check that the deal and the guests survive moves between form, results and hotel.
 */
import { type Page } from '@playwright/test'
import { expect, expectToBeUsableByAll, test } from './journey'
import { logOut } from './steps/account'
import { acceptTerms, proceedToPayment } from './steps/checkout'
import { amountOf, completeBookingButton, enterCard, expectConfirmation } from './steps/payment'
import { openHotel } from './steps/details'
import { openResult, resultCards } from './steps/results'

const member = { skipOnboarding: '1', token: 'session-of-ben' }

// Called outside a test, it gives all journeys in the file three times the usual time.
test.slow()
test.use({ actionTimeout: 30_000 })

test('a member goes from a deal on the home page to a stay paid partly with points', async ({
  page,
  person,
  backend,
}) => {
  await person.returnsWith(member)
  await button(page, 'Show PJ deals').click()
  await chooseCountry(page, 'France')
  await expectToBeUsableByAll(page)
  // The number of properties may change with the data, so the pattern accepts any.
  await button(page, /^Nice \d+ properties/).click()
  await expect(page.getByRole('checkbox', { name: 'Show only PJ Deals' })).toBeChecked()
  await page.getByTestId('HotelSearchScreen.searchButton').click()
  await expect(resultCards(page).first()).toBeVisible()
  // An empty list would pass this check too, which is why a first card is awaited just before.
  await expect(resultCards(page).filter({ hasNotText: 'Save up to' })).toHaveCount(0)
  await openResult(page, 'Résidence Orvelières')
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  await proceedToPayment(page)

  await expect(page.getByRole('radio', { name: /I want the Price Deal/ })).toBeChecked()
  await enterCard(page)
  await page.getByRole('checkbox', { name: /no Cashback and no Nivolets/ }).click()
  await acceptTerms(page)
  // Both amounts are read now, as the order leaves this screen: the part covered by the deal, and
  // what remains to be paid.
  const paidWithPoints = await amountOf(page, /^PJ Deal/)
  const rest = await amountOf(page)
  await completeBookingButton(page).click()

  await expectConfirmation(page)
  expect(await amountOf(page, /^PJ Deal/)).toBe(paidWithPoints)
  // One matching entry is enough, whatever else the ledger holds, but its charge must be the rest
  // without the part paid in points.
  expect(await backend.ledger()).toContainEqual(
    expect.objectContaining({ state: 'BOOKING_CREATED', charged: rest }),
  )
})

test('who refuses a points deal and looks back at the form spends no points', async ({
  page,
  backend,
}) => {
  await openHotel(page, 'ZT:222321', { token: 'session-of-ben' })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  await proceedToPayment(page)
  await expect(page.getByRole('radio', { name: /I want the Price Deal/ })).toBeChecked()
  await page.getByRole('checkbox', { name: /no Cashback and no Nivolets/ }).click()
  await acceptTerms(page)
  const withDeal = await amountOf(page)
  await page.getByRole('radio', { name: /I want the normal price/ }).click()
  // The new total comes some time after the press. Read at once, it could still be the old one and
  // be taken for the normal price below.
  await expect.poll(() => amountOf(page)).not.toBe(withDeal)
  const total = await amountOf(page)

  // Leaving the payment and coming back must not bring the deal back: the charge is compared with
  // the total read before this step.
  await page.goBack()
  await proceedToPayment(page)
  await enterCard(page)
  await completeBookingButton(page).click()
  await expectConfirmation(page)
  // A list has to match in length as well, so a second entry, for instance one for points, would
  // fail.
  expect(await backend.ledger()).toMatchObject([{ flow: 'STRIPE', charged: total }])
})

test('a search that is changed from a header keeps the deal until it is unticked', async ({
  page,
  person,
}) => {
  const dealBox = page.getByRole('checkbox', { name: 'Show only PJ Deals' })
  const search = () => page.getByRole('button', { name: 'Search', exact: true }).click()
  // Takes the last header in the page when several match.
  const changeSearch = () => page.getByTestId('HeaderFiltersButton').last().click()
  // Locators look the page up afresh at each use, so this one serves for the results of all the
  // searches below.
  const cardsWithoutDeal = resultCards(page).filter({ hasNotText: 'Save up to' })
  await person.returnsWith(member)
  await button(page, 'Show PJ deals').click()
  await chooseCountry(page, 'France')
  await button(page, /^Nice \d+ properties/).click()
  await search()
  await openResult(page, 'Résidence Orvelières')
  await expect(page.getByTestId('OfferPriceZantor.bookNowButton0').first()).toBeVisible()

  // This change starts from the header of a hotel, the next one from that of the results.
  await changeSearch()
  await expect(dealBox).toBeChecked()
  await search()
  await expect(resultCards(page).first()).toBeVisible()
  await expect(cardsWithoutDeal).toHaveCount(0)

  await changeSearch()
  await dealBox.click()
  // The city is chosen anew after the box is unticked, so the last search is an ordinary one for
  // Nice.
  await page.getByTestId('HotelSearchScreen.searchSuggestionsField').last().click()
  await page.getByTestId('SearchSuggestionsScreen.textInput').fill('Nice')
  await page.getByRole('button', { name: 'Nice France', exact: true }).first().click()
  await search()
  // A single card without a deal proves that the filter is off.
  await expect(cardsWithoutDeal.first()).toBeVisible()
})

test('the way back from the results of a deal leads to a form with the search they show', async ({
  page,
  person,
}) => {
  // Narrowed to the visible form, because a covered screen can keep its own copy in the page.
  const form = page.getByTestId('HotelSearchScreen.container').filter({ visible: true })
  const search = () => form.getByTestId('HotelSearchScreen.searchButton').click()
  const changeGuests = async (change: string) => {
    await form.getByRole('button', { name: /^Guests & Rooms/ }).click()
    await button(page, change).click()
    await button(page, 'Save').click()
  }
  await person.returnsWith(member)
  await button(page, 'Show PJ deals').click()
  await chooseCountry(page, 'France')
  await button(page, /^Nice \d+ properties/).click()
  await search()
  await expect(page.getByText('1 Night, 2 Adults').first()).toBeVisible()

  await page.getByTestId('HeaderFiltersButton').click()
  await changeGuests('Adults: one less')
  await search()
  // The search began with 2 adults; one less leaves 1, and the form must say the same after going
  // back.
  await expect(page.getByText('1 Night, 1 Adult').first()).toBeVisible()
  await button(page, 'Back').click()
  await expect(form).toContainText('1 Adult · 1 Room')

  // What a picker hands back stays.
  await changeGuests('Children: one more')
  // The 1 adult kept from before and the added child make 2 guests. Had the form fallen back to 2
  // adults, it would say 3.
  await expect(form).toContainText('2 Guests · 1 Room')
})

test('a log-out closes the voucher deal and its search', async ({ page, person }) => {
  await person.returnsWith(member)
  await button(page, 'Show VJ deals').click()
  await chooseCountry(page, 'Austria')
  // The singular matches "1 property" but not "2 properties", so this relies on Vienna having just
  // one.
  await button(page, /^Vienna \d+ property/).click()
  await expect(page.getByTestId('HotelSearchScreen.container')).toBeVisible()

  await logOut(page)
  await page.getByRole('tab', { name: 'SEARCH' }).click()
  // Awaited first, as it shows that the home page is drawn. The check after it would also pass on
  // a page that is still empty.
  await expect(button(page, 'Show PJ deals')).toBeVisible()
  await expect(button(page, 'Show VJ deals')).toBeHidden()
})

/**
 * Stands below the tests that use it, which works because their bodies run after the whole module
 * has loaded.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/** The row draws its cards as they come near. */
async function chooseCountry(page: Page, name: string) {
  const row = page.getByTestId('DealCountriesSlider')
  // Scrolling and pressing are repeated together until a press succeeds. The press gives up after
  // one second; with the 30 seconds set above, a card not drawn yet would hold up the next scroll
  // for that long.
  await expect(async () => {
    await row.evaluate((list) => list.scrollBy(500, 0))
    await row.getByRole('button', { name }).click({ timeout: 1000 })
  }).toPass({ intervals: [100] })
}

/*
 * Compares typing a name into the checkout form with typing it into a page that holds a single
 * input. The form is opened once, through a hotel and its first offer, and two of its fields are
 * then measured one after the other on that same page.
 */
import { type Browser } from '@playwright/test'
import { openHotel } from '../e2e/steps/details'
import { phone, withBuiltApp } from './builtApp'
import { compare } from './compare'
import { slowestLetter, title } from './letters'

void withBuiltApp(bench)

/** The longest form that there is: five rooms of a supplier, with the name of every guest. */
async function bench(browser: Browser, baseURL: string) {
  const plainPage = await browser.newPage({ viewport: phone })
  await plainPage.setContent('<input>')
  const plainInput = plainPage.locator('input')

  const page = await browser.newPage({ baseURL, viewport: phone, locale: 'en-US' })
  // Two adults and a child in each of five rooms make 15 guests.
  const rooms = Array.from({ length: 5 }, () => ({ adultsCount: 2, childrenAges: [7] }))
  await openHotel(page, 'ZT:221692', { token: 'session-of-anna', rooms })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  const inputs = {
    'the contact person': page.getByTestId('CheckoutForm.lastName'),
    'a guest of the fifth room': page.getByTestId('RoomsGuestsDetailsFormZantor.lastName1').nth(4),
  }

  for (const [name, input] of Object.entries(inputs)) {
    await compare({
      title: `${title}: the slowest of a name`,
      baseline: ['a page with one input', () => slowestLetter(plainInput, 'L', 'indvarr')],
      app: [name, () => slowestLetter(input, 'L', 'indvarr')],
      runs: 5,
      target: 2,
    })
  }
}

/*
 * Drives the checkout in the browser, from a hotel's offers to the form for guest details and, in
 * the first journey, on to the payment. That journey is one long chain: the total read on the
 * overview is looked for again on the payment screen, and what is typed into the form is checked
 * in the request that leaves it and once more after going back. Its steps therefore can't be
 * reordered or run alone. The second journey is short and stops at a form that refuses to go on.
 */
import { expect, expectToBeUsableByAll, test } from './journey'
import { chooseBonus, completeButton, leaveOverview, proceedToPayment } from './steps/checkout'
import { bottomButton, openHotel } from './steps/details'

test('a family makes mistakes, loses the connection, and reaches the payment with all it typed', async ({
  page,
  context,
}) => {
  test.slow()
  const field = (name: string) => page.getByTestId(`CheckoutForm.${name}`)
  // Takes the last match, since other text boxes in the page can carry the same label.
  const guestField = (name: string) => page.getByRole('textbox', { name, exact: true }).last()
  const select = async (name: string, option: number) => {
    await page.getByTestId(`FormSelect.${name}`).click()
    await page.getByTestId(`FormSelect.option.${option}`).click()
    // The list has to be gone before the next press, or it could still lie over the next field.
    await expect(page.getByRole('listbox')).toBeHidden()
  }
  // Has to come before the page opens, so that the app's timers run on the clock the test
  // controls. The two jumps of 20 seconds further down then take no real time.
  await page.clock.install()
  await openHotel(page, 'QZ:227575', {
    token: 'session-of-anna',
    rooms: [{ adultsCount: 2, childrenAges: [4, 9] }],
  })
  // The family room, with breakfast, for two persons.
  await select('0.1.1', 1)
  await page.getByTestId('QuendalModal.closeButton').click()
  await select('addChild.0.1.1.0', 4)
  await select('addChild.0.1.1.0', 9)
  await bottomButton(page).click()

  await expect(page.getByText('2 adults · 2 children')).toBeVisible()
  await expect(page.getByTestId('CheckoutOverviewSummary.bookButton')).toBeEnabled()
  // Reading needs exactly one visible text that starts with the euro sign; a second one would make
  // this line fail.
  const total = await page.getByText(/^€/).filter({ visible: true }).innerText()
  await expectToBeUsableByAll(page)
  await leaveOverview(page)

  await expect(field('lastName')).toHaveValue('Lindvarr')
  await expectToBeUsableByAll(page)
  await field('street').clear()
  await field('email').fill('anna@lindvarr')
  await page.getByRole('radio', { name: /on behalf/ }).click()
  await chooseBonus(page, 'Breakfast in bed')
  // Two mistakes are in the form at this point: an empty street, and an email address whose domain
  // has no dot.
  await completeButton(page).click()
  await expect(field('street.error')).toBeInViewport()
  await expect(field('email.error')).toHaveText('The email address is invalid.')

  // The app looks for the connection every 20 seconds.
  const notice = page.getByText('It seems you are offline').first()
  // Typing leaves the focus in the street field. The later keyboard.type calls name no field, so
  // "Am H", "ang" and " 3" add up to "Am Hang 3" only if the notice never takes the focus away.
  await field('street').pressSequentially('Am H')
  await context.setOffline(true)
  await page.clock.fastForward(20_000)
  await expect(notice).toBeVisible()
  await page.keyboard.type('ang')
  await context.setOffline(false)
  await page.clock.fastForward(20_000)
  await expect(notice).toBeHidden()
  await page.keyboard.type(' 3')
  await expect(field('street')).toHaveValue('Am Hang 3')

  await field('email').fill('anna@lindvarr.example')
  await field('confirmEmail').fill('anna@lindvarr.example')
  // Only the first field is focused by hand. Enter has to carry the focus on after each text, or
  // the names and addresses would run together in one field.
  await guestField('First Name').focus()
  for (const text of ['Nils', 'Lindvarr', 'nils@lindvarr.example', 'nils@lindvarr.example']) {
    await page.keyboard.type(text)
    await page.keyboard.press('Enter')
  }
  // Listening starts before the press that sends the request, and is awaited only later. Started
  // afterwards, it could miss a quick request.
  const pricing = page.waitForRequest((request) =>
    /RecalculateFinal/.test(request.postData() ?? ''),
  )
  await proceedToPayment(page)

  // The first variable is taken whatever it is called. Further properties are ignored, but lists
  // must match in length too, so 805 has to be the sole bonus.
  expect(Object.values((await pricing).postDataJSON().variables)[0]).toMatchObject({
    user: {
      street: 'Am Hang 3',
      email: 'anna@lindvarr.example',
      onBehalfUser: { firstName: 'Nils', lastName: 'Lindvarr', email: 'nils@lindvarr.example' },
    },
    data: { bonusIds: [805], optionsVoyaro: { options: [{ childrenAges: [4, 9] }] } },
  })
  const payment = page.getByTestId('CheckoutDetailsPaymentScreen.scrollView')
  await expect(payment.getByText(total).last()).toBeVisible()

  // A look at the terms, and a step back, cost nothing that was typed.
  const request = page.getByRole('textbox', { name: 'Ask a Question' })
  await request.fill('A cot, please')
  await page.getByRole('link', { name: 'general terms and conditions' }).click()
  await expect(page.getByText('This is a sample text.')).toBeVisible()
  await expectToBeUsableByAll(page)
  await page.goBack()
  await expect(request).toHaveValue('A cot, please')
  // Following the link must not count as ticking the box it belongs to.
  await expect(page.getByRole('checkbox', { name: /general terms/ })).not.toBeChecked()
  await page.goBack()
  await expect(guestField('First Name')).toHaveValue('Nils')
  await expect(page.getByRole('checkbox', { name: 'Breakfast in bed' })).toBeChecked()
})

test("of a supplier's guests, the one whose name is missing comes into view", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await openHotel(page, 'ZT:221692', {
    token: 'session-of-anna',
    rooms: [{ adultsCount: 2, childrenAges: [4] }],
  })
  await page.getByTestId('OfferPriceZantor.bookNowButton0').first().click()
  // Fields are looked up inside the group of one guest, because the same labels come back for the
  // others.
  const nameOf = (guest: string, part: string) =>
    page.getByRole('group', { name: guest }).getByRole('textbox', { name: part })
  await nameOf('Guest 2', 'First Name').fill('Nils')
  await nameOf('Guest 2', 'Last Name').fill('Lindvarr')
  // The child gets a first name only; its last name stays unfilled.
  await nameOf('Child, 4 years old', 'First Name').fill('Mia')
  await completeButton(page).click()

  // The list glides: only where it comes to rest counts.
  await page.waitForTimeout(1000)
  // The locator must match a single element, so a second message of this kind would fail the test
  // as well.
  await expect(page.getByText('This field is required.')).toBeInViewport()
})

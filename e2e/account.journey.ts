/*
 * Walks through the account as a person does: registering, resetting a password, signing on
 * through the cashback programme, logging out and saving late. The journeys act on the screen and
 * get mailed links from the backend's printed output. Where timing matters, they hold the app's
 * GraphQL requests in a route and let them go at a chosen moment. The order of steps counts, since
 * later ones depend on what earlier ones have saved.
 */
import { expect, expectToBeUsableByAll, test } from './journey'
import { enterEmail, logIn, logOut, openLogin, signOn } from './steps/account'

test.beforeEach(({ person }) => person.returnsWith({ skipOnboarding: '1' }))

test.describe('far west of Greenwich', () => {
  // A birthday is a date without an hour. Read as midnight in Greenwich, 1990-03-05 would be 16:00
  // on 4 March in Los Angeles, so a slip by one day shows up here in the check for 5 March.
  test.use({ timezoneId: 'America/Los_Angeles' })

  test('a person registers, completes the profile, changes password and currency, and logs in again', async ({
    page,
    backend,
  }) => {
    test.slow()
    const button = (name: string) => page.getByRole('button', { name, exact: true })
    // The label alone may also match a field of a screen that lies hidden below, and a locator
    // with two matches fails when it is filled.
    const field = (name: string) => page.getByLabel(name, { exact: true }).locator('visible=true')

    await openLogin(page)
    await enterEmail(page, 'zoe@voyaro.example')
    await field('Password').fill('first-try-1')
    await page.keyboard.press('Enter')
    // The next keys go to whatever has the focus, so Enter must have moved it here before the
    // password is typed again.
    await expect(field('Confirm Password')).toBeFocused()
    await page.keyboard.type('first-try-1')
    await page.getByRole('checkbox').press('Space')
    await expectToBeUsableByAll(page)
    await button('Create account').click()
    await button('Start booking').click()
    await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()

    await page.goto(await backend.linkMailedTo('zoe@voyaro.example'))
    await field('First Name').fill('Zoë')
    await field('Last Name').fill('Čermáková')
    await field('Phone Number').fill('+436641234567')
    await button('Confirm').click()

    await button('Account Settings').click()
    await button('Personal Details').click()
    await expect(field('Last Name')).toHaveValue('Čermáková')
    await field('Birthday').click()
    await page.getByRole('dialog').getByLabel('Birthday').fill('1990-03-05')
    await button('Confirm').click()
    await button('Save').click()
    await button('Personal Details').click()
    await expect(field('Birthday')).toContainText('5 March 1990')
    await expectToBeUsableByAll(page)
    await page.goBack()

    await button('Password').click()
    await field('Current Password').fill('first-try-1')
    await field('New Password').fill('second-try-2')
    await field('Confirm New Password').fill('second-try-2')
    await button('Save').click()

    await button('Currency Settings').click()
    await page.getByRole('combobox', { name: 'Currency' }).click()
    await page.getByText('Danish Krone - DKK').click()
    await button('Save').click()
    // The app starts anew, and not from the mail's link.
    await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
    await expect(page).toHaveURL('/')

    await logOut(page)
    await page.getByTestId('Account.changeCurrencyButton').click()
    // Chosen while logged out, so the device now says euro while Zoë's account says krone. After
    // the login the account's choice has to win.
    await button('Euro EUR').click()
    await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()

    await openLogin(page)
    await logIn(page, 'zoe', 'second-try-2')
    await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
    await page.getByRole('tab', { name: 'ACCOUNT' }).click()
    await expect(page.getByTestId('Account.changeCurrencyButton')).toContainText('DKK')
  })
})

test('a forgotten password is replaced through the link of a mail', async ({ page, backend }) => {
  await openLogin(page)
  await enterEmail(page, 'anna@voyaro.example')
  await page.getByRole('button', { name: 'Forgot your password?' }).click()
  await page.getByTestId('ResetPasswordScreen.emailInput').fill('anna@voyaro.example')
  await page.keyboard.press('Enter')

  const mail = await page.context().newPage()
  // The link opens in a second tab of the same browser context, while the first stays where it is
  // for the login with the new password.
  await mail.goto(await backend.linkMailedTo('anna@voyaro.example'))
  await mail.getByLabel('New password').fill('remembered-1')
  await mail.getByRole('button', { name: 'Save' }).click()
  await expect(mail.getByText('Your password is changed')).toBeVisible()
  // The same link is opened a second time: it has to work once and no more.
  await mail.reload()
  await expect(mail.getByText('This link has expired')).toBeVisible()
  await mail.close()

  await page.getByRole('button', { name: 'Login', exact: true }).click()
  await page.getByTestId('LoginScreen.passwordInput').fill('remembered-1')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
})

test('a member signs on through the programme and sees the cashback', async ({ page }) => {
  await openLogin(page)
  await page.getByRole('button', { name: 'Login with Cashback' }).click()
  const programme = page.getByTestId('WebView').contentFrame()
  await programme.getByLabel('E-mail').fill('ben@voyaro.example')
  await programme.getByLabel('Password').fill('wrong')
  await programme.getByRole('button', { name: 'Continue' }).click()
  await expect(programme.getByText('This password is not right.')).toBeVisible()

  // Neither an end without a code nor one that another window claims takes the page away.
  await programme.getByRole('link', { name: 'no code comes back' }).click()
  await page.evaluate(() => {
    const address = 'http://backend.localhost/finish-cashback-registration?code=forged'
    // Sent by the page's own window and not by the programme's frame, though its address carries a
    // code. The frame has to be there still for signOn.
    postMessage({ kind: 'arrived', address }, '*')
  })
  await signOn(page, 'ben')
  await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()

  await page.getByRole('tab', { name: 'ACCOUNT' }).click()
  await page.getByRole('button', { name: 'Account Settings' }).click()
  await page.getByRole('button', { name: 'Cashback Information' }).click()
  await expect(page.getByText('2400.50')).toBeVisible()
  await expectToBeUsableByAll(page)
})

test('of two people on one device and a slow line, the second sees nothing of the first', async ({
  page,
}) => {
  test.slow()
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const openEmail = async () => {
    await page.getByRole('tab', { name: 'ACCOUNT' }).click()
    await button('Account Settings').click()
    await button('Your email Address').click()
  }
  // All keys and values in one string, so that a search finds a trace wherever it was stored.
  const stored = () => page.evaluate(() => JSON.stringify({ ...localStorage }))

  await openLogin(page)
  await logIn(page, 'anna')
  await openEmail()
  await expect(page.getByText('anna@voyaro.example')).toBeVisible()
  await expect.poll(stored).toContain('anna@voyaro.example')
  await page.goBack()

  // From now on answers wait, so that whatever shows can only come from the device.
  const waiting: (() => void)[] = []
  await page.route('**/graphql', async (route, request) => {
    // Requests without a token pass, so Jonas can still log in. The others each leave a function
    // in the list, and go on when it is called.
    if (request.headers().authorization) await new Promise<void>((go) => waiting.push(go))
    await route.continue()
  })
  // Opened again with the line held, so that whatever it asks for Anna is still under way when she
  // logs out.
  await button('Your email Address').click()
  await page.goBack()
  await expect(button('Newsletter')).toBeVisible()
  await page.goBack()
  await logOut(page)
  await expect.poll(stored).not.toMatch(/anna|Lindvarr|token/i)

  await openLogin(page)
  await logIn(page, 'jonas')
  await openEmail()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await expect(page.getByText('anna@voyaro.example')).toHaveCount(0)

  await expect(async () => {
    // splice empties the list, so no function is called twice. An answer may lead to a new
    // request, which is held again, so each round lets go what has gathered since.
    for (const go of waiting.splice(0)) go()
    await expect(page.getByText('jonas@voyaro.example')).toBeVisible({ timeout: 500 })
  }).toPass()
  await expect.poll(stored).toContain('jonas@voyaro.example')
  // Anna's late answers have been let go by now too, and must not have put her back on the device.
  expect(await stored()).not.toMatch(/anna@|jonas-travels/)
})

test('details that are saved late do not fetch the person back from another tab', async ({
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await openLogin(page)
  await logIn(page, 'anna')
  await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
  await page.getByRole('tab', { name: 'ACCOUNT' }).click()
  await button('Account Settings').click()
  await button('Personal Details').click()
  await expect(page.getByLabel('First Name')).toHaveValue('Anna')

  let leave = () => {}
  // The executor runs at once, so leave is already the promise's resolve when the route is set.
  const hasLeft = new Promise<void>((resolve) => (leave = resolve))
  await page.route('**/graphql', (route) => hasLeft.then(() => route.continue()))
  await button('Save').click()
  await page.getByRole('tab', { name: 'MORE' }).click()
  // The save goes out only now, with the person already on another tab.
  leave()
  await expect(page.getByTestId('PersonalInfoSettingsScreen.container')).toHaveCount(0)
  await expect(page.getByRole('tab', { name: 'MORE', selected: true })).toBeVisible()
})

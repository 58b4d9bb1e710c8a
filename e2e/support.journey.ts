/*
 * Walks the contact forms in a browser: a message from an anonymous person, a callback asked for
 * from a booking, and a message that meets an ended session. Each test first sets what the
 * person's storage holds, then goes by roles, labels and test ids to the form. The first two catch
 * the request itself and compare the input that was sent, while the third checks what the page
 * shows once the person has logged in again.
 */
import { type Page } from '@playwright/test'
import { expect, expectToBeUsableByAll, test } from './journey'
import { endSessionWith, logIn } from './steps/account'
import { openBooking } from './steps/bookings'

/**
 * Exact, because a plain name would also match any button that merely contains it, in upper or
 * lower case.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/**
 * Recognises a request by the called field in its body, the name with its opening bracket, so an
 * operation name in other capitals does not match. Requests without a body are passed over. It
 * must be called before the click that sends, or a quick answer is missed.
 */
const answerTo = (page: Page, field: string) =>
  page.waitForResponse((response) => !!response.request().postData()?.includes(`${field}(`))

test('an anonymous person goes from an answer to the form, loses the connection and sends the message', async ({
  page,
  person,
  backend,
}) => {
  test.slow()
  // Installed before the app opens, so that the timers it starts run on the clock that is moved
  // forward below.
  await page.clock.install()
  await person.returnsWith({ skipOnboarding: '1' })
  await page.getByRole('tab', { name: 'MORE' }).click()
  await expect(button(page, 'FAQs')).toBeVisible()
  await expectToBeUsableByAll(page)
  await button(page, 'FAQs').click()
  await button(page, 'Changes & cancellation').click()
  await button(page, 'Can I change my dates?').click()
  await expect(page.getByText('Write to us with your booking number')).toBeVisible()
  await page.getByTestId('FaqContent.contactButton').click()
  await expect(page.getByText('Currently unavailable')).toBeVisible()
  await button(page, 'Select').click()

  // Only the first field is clicked. Each line break is typed as Enter, which has to move on to
  // the next field for the last name and the email to arrive in theirs.
  await page.getByTestId('ContactForm.firstName').click()
  await page.keyboard.type('Zoe\nLind\nzoe@mail.example')
  await page.getByTestId('FormSelect.subject').click()
  await page.getByText('Questions about a booking').click()
  const question = page.getByLabel('Ask your question here')
  await question.fill('Can I arrive')
  await expectToBeUsableByAll(page)

  await backend.stop()
  // Lets 20 seconds pass for the page at once, so that the app notices the loss without a real
  // wait. The same step follows the restart.
  await page.clock.fastForward(20_000)
  await expect(page.getByTestId('ContactScreen.container')).toContainText(
    'only with active internet connection',
  )
  await expect(question).toBeHidden()
  await backend.start()
  await page.clock.fastForward(20_000)
  await question.click()
  await page.keyboard.press('End')
  await page.keyboard.type(' a day later?')

  const answer = answerTo(page, 'userContactForm')
  await button(page, 'Send').click()
  expect((await answer).request().postDataJSON().variables.input).toMatchObject({
    firstName: 'Zoe',
    lastName: 'Lind',
    email: 'zoe@mail.example',
    question: 'Can I arrive a day later?',
  })
  await page.getByTestId('ContactConfirmationScreen.container').getByRole('button').click()
  await expect(page.getByTestId('ContactOptions.container')).toBeVisible()
})

test('a beta tester asks for a callback from a booking', async ({ page, person }) => {
  test.slow()
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-ida' })
  await page.getByRole('tab', { name: 'BOOKINGS' }).click()
  await openBooking(page, 'Rome')
  await page.getByTestId('ContactBlock.contactButton').click()
  await page.getByTestId('ContactOptions.callbackButton').click()
  await expect(page.getByLabel('First Name')).toHaveValue('Ida')
  await expectToBeUsableByAll(page)

  await page.getByRole('button', { name: 'Day of the call' }).click()
  const day = page.getByRole('gridcell', { disabled: false }).nth(2)
  // The test id carries the date after its first dot. Reading it there keeps the test free of a
  // fixed day, and the input must join it with the start of the chosen slot, 10:30.
  const date = (await day.getAttribute('data-testid'))!.split('.')[1]
  await day.click()
  await page.getByRole('combobox', { name: 'Time' }).click()
  await page.getByText('10:30 - 11:00').click()

  const answer = answerTo(page, 'userRequestCallbackForm')
  await button(page, 'Send').click()
  expect((await answer).request().postDataJSON().variables.input.date).toBe(`${date}T10:30`)
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible()
  await page.getByTestId('ContactConfirmationScreen.container').getByRole('button').click()
  await expect(page.getByTestId('ContactOptions.container')).toBeVisible()
})

test('a message that an ended session has cut off is still there after the login', async ({
  page,
  person,
  backend,
}) => {
  test.slow()
  const question = page.getByLabel('Ask your question here')
  // Walked twice, as the login ends on the search tab and not in the form.
  const openForm = async () => {
    await page.getByRole('tab', { name: 'MORE' }).click()
    await button(page, 'FAQs').click()
    await page.getByTestId('ContactBlock.contactButton').click()
    await page.getByTestId('ContactOptions.sendMessageButton').click()
  }
  await person.returnsWith({ skipOnboarding: '1', token: 'session-of-anna' })
  await openForm()
  await page.getByTestId('FormSelect.subject').click()
  await page.getByText('Questions about a booking').click()
  await question.fill('Is there a lift?')
  await endSessionWith('UserContactForm', page, backend)
  await button(page, 'Send').click()

  await logIn(page, 'anna')
  await expect(page.getByRole('tab', { name: 'SEARCH', selected: true })).toBeVisible()
  await openForm()
  await expect(page.getByText('We have kept your entries')).toBeVisible()
  await expect(question).toHaveValue('Is there a lift?')
  await button(page, 'Send').click()
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible()
})

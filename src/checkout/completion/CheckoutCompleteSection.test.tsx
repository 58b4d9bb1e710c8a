import { screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { renderScreen } from '../../../testing/renderScreen'
import { dayjs } from '#/i18n/dates'
import { beginCheckout } from '#/rooms/form/checkout'
import { CheckoutAskQuestion } from '../form/CheckoutAskQuestion'
import { getInitialValidators, validateFormFields } from '../form/checkoutFormValidators'
import { CheckoutCompleteSection } from './CheckoutCompleteSection'

let checkout = beginCheckout()
beforeEach(() => (checkout = beginCheckout()))

function LastStep() {
  const formatter = useIntl()
  const [validators, setValidators] = useState(getInitialValidators)
  const requirements = { checkTerms: true, noCbAndPjTermsAcceptanceNeeded: true }
  return (
    <>
      <CheckoutAskQuestion fromDate={dayjs('2040-05-03')} checkInTime="15:00" />
      <CheckoutCompleteSection
        validators={validators}
        setValidators={setValidators}
        onCompleteBookingPress={() =>
          setValidators(validateFormFields(checkout.form, formatter, requirements))
        }
        isPaymentStep
        showCompleteBookingButton
        noCbAndPjTermsAcceptanceNeeded
      />
    </>
  )
}

const open = () =>
  renderScreen('CheckoutDetailsPayment', LastStep, {
    params: { checkout, dates: { checkIn: '', checkOut: '' }, guests: [] },
  })
const press = (role: 'button' | 'checkbox', name: string | RegExp) =>
  userEvent.press(screen.getByRole(role, { name }))

test('a press shows the missing consents, and each clears its own error', async () => {
  await open()
  await press('button', 'Complete booking')
  expect(screen.getAllByText(/^Please press here/)).toHaveLength(2)

  await press('checkbox', /no Cashback/)
  expect(screen.getAllByText(/^Please press here/)).toHaveLength(1)
  expect(checkout.form()).toMatchObject({ noCbAndPjTermsAccepted: true, termsAccepted: false })

  await press('checkbox', /general terms/)
  expect(screen.queryByText(/^Please press here/)).toBeNull()
  expect(screen.getByText('Please fill in the required fields to continue.')).toBeVisible()
  expect(checkout.form().termsAccepted).toBe(true)
})

test('a request and a time of arrival are kept, also when the booking is cancelled', async () => {
  const { getRoute } = await open()
  expect(screen.getByText("Check-in: From 15:00 o'clock, 3. May 2040")).toBeVisible()
  await userEvent.paste(screen.getByLabelText('Ask a Question'), 'A cot, please')
  await press('button', 'Time of check in')
  await userEvent.press(screen.getByText('09:00'))

  await press('button', 'Cancel booking')
  expect(getRoute()?.name).toBe('TabNavigator')
  expect(checkout.form()).toMatchObject({ question: 'A cot, please', arrivalTime: '09:00' })
})

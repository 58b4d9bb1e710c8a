import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { beginCheckout } from '#/rooms/form/checkout'
import { toValidators } from '#/ui/forms/validators'
import { CheckoutForm } from './CheckoutForm'
import { contactFields, getInitialValidators } from './checkoutFormValidators'

test('every field that is checked can be seen, or nobody could mend it', async () => {
  const filledIn = Object.fromEntries(contactFields.map((name) => [name, '1']))
  const checkout = beginCheckout()
  checkout.form({
    ...checkout.form(),
    ...filledIn,
    gender: 'MALE',
    phone: '+435121234',
    isBookingOnBehalf: true,
  })
  const validators = {
    ...getInitialValidators(),
    ...toValidators(Object.fromEntries(contactFields.map((name) => [name, `${name} is wrong`]))),
  }
  await renderScreen(
    'CheckoutDetails',
    () => <CheckoutForm validators={validators} setValidators={() => {}} isAurelis />,
    { params: { checkout, dates: { checkIn: '', checkOut: '' }, guests: [] } },
  )
  await screen.findByText('country is wrong')
  const missing = contactFields.filter((name) => !screen.queryByText(`${name} is wrong`))
  expect(missing).toEqual([])
})

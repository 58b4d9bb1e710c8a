import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../testing/renderScreen'
import { checkoutFormFields, initialCheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { toValidators } from '#/ui/forms/validators'
import { CheckoutForm } from './CheckoutForm'
import { contactFields, getInitialValidators } from './checkoutFormValidators'

test('every field that is checked can be seen, or nobody could mend it', async () => {
  const filledIn = Object.fromEntries(contactFields.map((name) => [name, '1']))
  checkoutFormFields({
    ...initialCheckoutFormFields,
    ...filledIn,
    gender: 'MALE',
    phone: '+435121234',
    isBookingOnBehalf: true,
  })
  const validators = {
    ...getInitialValidators(),
    ...toValidators(Object.fromEntries(contactFields.map((name) => [name, `${name} is wrong`]))),
  }
  await renderScreen('CheckoutDetails', () => (
    <CheckoutForm validators={validators} setValidators={() => {}} isAurelis />
  ))
  await screen.findByText('country is wrong')
  const missing = contactFields.filter((name) => !screen.queryByText(`${name} is wrong`))
  expect(missing).toEqual([])
})

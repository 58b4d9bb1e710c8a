import { renderHook } from '@testing-library/react-native'
import { chooseOffer } from '../../../testing/chosenRooms'
import { party } from '../../../testing/pricedRooms'
import { forgetDrafts, rescueDrafts } from '#/session/drafts'
import { checkoutFormFields, checkoutFormSetters as form } from './checkoutFormFields'
import { useResumableCheckout } from './useResumableCheckout'
import { newGuestName } from './roomsGuestsDetails'
import { updateCheckoutFormFields } from './updateCheckoutFormFields'

const hotel = 'ZT:221692'

afterEach(forgetDrafts)

async function begin(name: string, propertyId: string, guests = party(2)) {
  updateCheckoutFormFields({ email: `${name}@voyaro.example` }, await chooseOffer(hotel, [guests]))
  return renderHook(() => useResumableCheckout(propertyId))
}

function type() {
  const [room] = checkoutFormFields().roomsGuestsDetails
  const adultGuests = room!.adultGuests.map((adult) => ({ ...adult, ...newGuestName('Mira') }))
  form.setRoomsGuestsDetails([{ ...room!, rateId: 'former rate', adultGuests }])
  form.setStreet('Am Hang 3')
  form.setTermsAccepted(true)
}

async function interruptAnna() {
  const checkout = await begin('anna', hotel)
  type()
  rescueDrafts()
  await checkout.unmount()
}

test('the names go into the rooms that are chosen now, and the consent is asked for anew', async () => {
  await interruptAnna()
  await begin('anna', hotel, party(3))
  expect(checkoutFormFields()).toMatchObject({
    street: 'Am Hang 3',
    termsAccepted: false,
    roomsGuestsDetails: [
      {
        rateId: expect.not.stringMatching('former rate'),
        adultGuests: [{ firstName: 'Mira' }, { firstName: 'Mira' }, { firstName: '' }],
      },
    ],
  })
})

test.each([
  ['another account', 'ben', hotel],
  ['another property', 'anna', 'ZT:222321'],
])('%s gets nothing of it', async (_, name, propertyId) => {
  await interruptAnna()
  await begin(name, propertyId)
  expect(checkoutFormFields().street).toBe('')
})

test('a checkout that was closed before the session ended is not resumed', async () => {
  const checkout = await begin('anna', hotel)
  type()
  await checkout.unmount()
  rescueDrafts()
  await begin('anna', hotel)
  expect(checkoutFormFields().street).toBe('')
})

import { NavigationRouteContext } from '@react-navigation/native'
import { renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { chooseOffer } from '../../../testing/chosenRooms'
import { party } from '../../../testing/pricedRooms'
import { forgetDrafts, rescueDrafts } from '#/session/drafts'
import { beginCheckout, type Checkout } from './checkout'
import { checkoutFormSetters } from './checkoutFormFields'
import { useResumableCheckout } from './useResumableCheckout'
import { newGuestName } from './roomsGuestsDetails'
import { updateCheckoutFormFields } from './updateCheckoutFormFields'

const hotel = 'ZT:221692'

afterEach(forgetDrafts)

async function begin(name: string, propertyId: string, guests = party(2)) {
  const checkout = beginCheckout(await chooseOffer(hotel, [guests]))
  updateCheckoutFormFields(checkout, { email: `${name}@voyaro.example` })
  const route = { key: '', name: 'CheckoutDetails', params: { checkout } }
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationRouteContext, { value: route }, children)
  const { unmount } = await renderHook(() => useResumableCheckout(propertyId), { wrapper })
  return { checkout, unmount }
}

function type({ form, choices }: Checkout) {
  choices({ ...choices(), wantsDeal: false })
  const setters = checkoutFormSetters(form)
  const [room] = form().roomsGuestsDetails
  const adultGuests = room!.adultGuests.map((adult) => ({ ...adult, ...newGuestName('Mira') }))
  const childrenGuests = room!.childrenGuests.map((child) => ({ ...child, ...newGuestName('Leo') }))
  setters.setRoomsGuestsDetails([{ ...room!, adultGuests, childrenGuests }])
  setters.setStreet('Am Hang 3')
  setters.setTermsAccepted(true)
}

async function interruptAnna(guests = party(2)) {
  const { checkout, unmount } = await begin('anna', hotel, guests)
  type(checkout)
  rescueDrafts()
  await unmount()
}

test('the names go into the rooms that are chosen now, and the consent is asked for anew', async () => {
  await interruptAnna()
  const { checkout } = await begin('anna', hotel, party(3))
  expect(checkout.choices().wantsDeal).toBe(false)
  expect(checkout.form()).toMatchObject({
    street: 'Am Hang 3',
    termsAccepted: false,
    roomsGuestsDetails: [
      {
        adultGuests: [{ firstName: 'Mira' }, { firstName: 'Mira' }, { firstName: '' }],
      },
    ],
  })
})

test('a child keeps its name only where one of its age still travels', async () => {
  await interruptAnna(party(2, 4, 9))
  const { checkout } = await begin('anna', hotel, party(2, 4, 10))
  expect(checkout.form().roomsGuestsDetails[0]!.childrenGuests).toMatchObject([
    { age: 4, firstName: 'Leo' },
    { age: 10, firstName: '' },
  ])
})

test.each([
  ['another account', 'ben', hotel],
  ['another property', 'anna', 'ZT:222321'],
])('%s gets nothing of it', async (_, name, propertyId) => {
  await interruptAnna()
  const { checkout } = await begin(name, propertyId)
  expect(checkout.form().street).toBe('')
})

test('another checkout of the same property that was opened and left above it changes nothing', async () => {
  const { checkout: own, unmount } = await begin('anna', hotel)
  type(own)
  await (await begin('anna', hotel)).unmount()
  rescueDrafts()
  await unmount()
  const { checkout } = await begin('anna', hotel)
  expect(checkout.form().street).toBe('Am Hang 3')
})

test('a checkout that was closed before the session ended is not resumed', async () => {
  const { checkout: left, unmount } = await begin('anna', hotel)
  type(left)
  await unmount()
  rescueDrafts()
  const { checkout } = await begin('anna', hotel)
  expect(checkout.form().street).toBe('')
})

import { renderHook } from '@testing-library/react-native'
import { chooseOffer } from '../../../testing/chosenRooms'
import { createPage } from '../../../testing/page'
import { party } from '../../../testing/pricedRooms'
import { forgetDrafts, rescueDrafts } from '#/session/drafts'
import { beginCheckout, type Checkout } from './checkout'
import { checkoutFormSetters } from './checkoutFormFields'
import { useResumableCheckout } from './useResumableCheckout'
import { newGuestName, withoutNames } from './roomsGuestsDetails'
import { updateCheckoutFormFields } from './updateCheckoutFormFields'

const hotel = 'ZT:221692'

afterEach(forgetDrafts)

async function begin(
  name: string,
  propertyId: string,
  { guests = [party(2)], address = {}, isInquiry = false, isOnView = true } = {},
) {
  const checkout = beginCheckout(await chooseOffer(hotel, guests))
  const user = { email: `${name}@voyaro.example`, primaryAddress: address }
  updateCheckoutFormFields(checkout, user)
  const { wrapper, cover } = createPage('CheckoutDetails', { checkout })
  const { unmount } = await renderHook(
    () => useResumableCheckout(propertyId, isInquiry, isOnView),
    { wrapper },
  )
  const closeBelowAnotherPage = async () => {
    await cover()
    await unmount()
  }
  return { checkout, unmount, closeBelowAnotherPage }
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
  const { checkout, unmount } = await begin('anna', hotel, { guests: [guests] })
  type(checkout)
  rescueDrafts()
  await unmount()
}

test('the names go into the rooms that are chosen now, and the consent is asked for anew', async () => {
  await interruptAnna()
  const { checkout } = await begin('anna', hotel, { guests: [party(3)] })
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
  const { checkout } = await begin('anna', hotel, { guests: [party(2, 4, 10)] })
  expect(checkout.form().roomsGuestsDetails[0]!.childrenGuests).toMatchObject([
    { age: 4, firstName: 'Leo' },
    { age: 10, firstName: '' },
  ])
})

test('who books for somebody else sleeps in no further room either', async () => {
  const address = { firstName: 'Anna' }
  const { checkout, closeBelowAnotherPage } = await begin('anna', hotel, { address })
  const rooms = withoutNames(checkout.form().roomsGuestsDetails)
  checkoutFormSetters(checkout.form).setIsBookingOnBehalf(true, rooms)
  await closeBelowAnotherPage()
  const { checkout: next } = await begin('anna', hotel, {
    guests: [party(1), party(1)],
    address,
  })
  expect(next.form().roomsGuestsDetails).toMatchObject([
    { adultGuests: [{ firstName: '' }] },
    { adultGuests: [{ firstName: '' }] },
  ])
})

test('who books for somebody else and travels along keeps the own name', async () => {
  const address = { firstName: 'Anna' }
  const { checkout, closeBelowAnotherPage } = await begin('anna', hotel, { address })
  const rooms = checkout.form().roomsGuestsDetails
  const { setIsBookingOnBehalf, setRoomsGuestsDetails } = checkoutFormSetters(checkout.form)
  setIsBookingOnBehalf(true, withoutNames(rooms))
  setRoomsGuestsDetails([...rooms])
  await closeBelowAnotherPage()
  const { checkout: next } = await begin('anna', hotel, { address })
  expect(next.form().roomsGuestsDetails).toMatchObject([
    { adultGuests: [{ firstName: 'Anna' }, { firstName: '' }] },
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

test.each([
  { title: 'one who was not changed', typed: 'Anna', expected: 'Annie' },
  { title: 'one who was emptied', typed: '', expected: '' },
])('of the guests in a form that was checked, $title: $expected', async ({ typed, expected }) => {
  const { checkout, closeBelowAnotherPage } = await begin('anna', hotel, {
    address: { firstName: 'Anna' },
  })
  const { setRoomsGuestsDetails } = checkoutFormSetters(checkout.form)
  const [room] = checkout.form().roomsGuestsDetails
  const [anna, other] = room!.adultGuests
  const adultGuests = [
    { ...anna!, firstName: typed, isLastNameValid: false },
    { ...other!, ...newGuestName('Mira') },
  ]
  setRoomsGuestsDetails([{ ...room!, adultGuests }])
  await closeBelowAnotherPage()
  const { checkout: next } = await begin('anna', hotel, { address: { firstName: 'Annie' } })
  expect(next.form().roomsGuestsDetails).toMatchObject([
    { adultGuests: [{ firstName: expected }, { firstName: 'Mira' }] },
  ])
})

test('a checkout that was closed before the session ended is not resumed', async () => {
  const { checkout: left, unmount } = await begin('anna', hotel)
  type(left)
  await unmount()
  rescueDrafts()
  const { checkout } = await begin('anna', hotel)
  expect(checkout.form().street).toBe('')
})

test('who goes back before the form could load has not given it up', async () => {
  await interruptAnna()
  await (await begin('anna', hotel, { isOnView: false })).unmount()
  const { checkout } = await begin('anna', hotel)
  expect(checkout.form().street).toBe('Am Hang 3')
})

test('what was not typed follows the profile', async () => {
  const { checkout, closeBelowAnotherPage } = await begin('anna', hotel)
  type(checkout)
  await closeBelowAnotherPage()
  const { checkout: next } = await begin('anna', hotel, {
    address: { telephone: '+436641234567' },
  })
  expect(next.form()).toMatchObject({ street: 'Am Hang 3', phone: '+436641234567' })
})

test.each([
  ['before its page closes', true],
  ['long after its page has closed', false],
])(
  'a checkout is not resumed if its booking is known %s, and another of the same property is',
  async (_, isKnownFirst) => {
    const below = await begin('anna', hotel)
    type(below.checkout)
    const above = await begin('anna', hotel)
    checkoutFormSetters(above.checkout.form).setStreet('Ulmgasse 3')
    if (isKnownFirst) above.checkout.isBooked(true)
    await below.closeBelowAnotherPage()
    await above.closeBelowAnotherPage()
    if (!isKnownFirst) above.checkout.isBooked(true)
    expect((await begin('anna', hotel)).checkout.form().street).toBe('Am Hang 3')
  },
)

test('what was resumed has served as well once the first checkout turns out to be booked', async () => {
  const first = await begin('anna', hotel)
  type(first.checkout)
  await first.closeBelowAnotherPage()
  const second = await begin('anna', hotel)
  first.checkout.isBooked(true)
  await second.closeBelowAnotherPage()
  expect((await begin('anna', hotel)).checkout.form().street).toBe('')
})

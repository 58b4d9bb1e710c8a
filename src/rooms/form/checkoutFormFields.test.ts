import { act, renderHook } from '@testing-library/react-native'
import { askPricedRooms, party } from '../../../testing/pricedRooms'
import { NavigationRouteContext } from '@react-navigation/native'
import { getLocales } from 'expo-localization'
import { createElement, type ReactNode } from 'react'
import { beginCheckout, useCheckoutFormValue } from './checkout'
import { checkoutFormSetters, initialCheckoutFormFields } from './checkoutFormFields'
import { updateCheckoutFormFields } from './updateCheckoutFormFields'

test('setters called in a row all land, and booking for somebody else begins without a name', () => {
  const checkout = beginCheckout()
  const form = checkoutFormSetters(checkout.form)
  form.setGuestFirstName('Mira')
  form.setEmail('anna@voyaro.example')
  form.setBillingAddress('Ring 1', '1010', 'Vienna', '')
  form.setIsBookingOnBehalf(true, [])
  expect(checkout.form()).toMatchObject({
    email: 'anna@voyaro.example',
    billingZip: '1010',
    isBookingOnBehalf: true,
    guestFirstName: '',
  })
})

test('a field is drawn again for each of its own changes and for no other', async () => {
  const checkout = beginCheckout()
  const form = checkoutFormSetters(checkout.form)
  const route = { key: '', name: 'CheckoutDetails', params: { checkout } }
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationRouteContext, { value: route }, children)
  const drawn: string[] = []
  await renderHook(() => drawn.push(useCheckoutFormValue(({ city }) => city)), { wrapper })
  await act(() => form.setCity('G'))
  await act(() => form.setStreet('Ring'))
  await act(() => checkoutFormSetters(beginCheckout().form).setCity('Linz'))
  await act(() => form.setCity('Graz'))
  expect(drawn).toEqual(['', 'G', 'Graz'])
})

test('the profile is taken once, and what is typed after it stays', () => {
  const checkout = beginCheckout()
  updateCheckoutFormFields(checkout, { email: 'karla@voyaro.example' }, 'AU1')
  checkoutFormSetters(checkout.form).setQuestion('A quiet room')
  updateCheckoutFormFields(checkout, { email: 'karla@voyaro.example' })
  expect(checkout.form()).toEqual({
    ...initialCheckoutFormFields,
    account: 'karla@voyaro.example',
    email: 'karla@voyaro.example',
    confirmEmail: 'karla@voyaro.example',
    linkableBookingReference: 'AU1',
    question: 'A quiet room',
    roomsGuestsDetailsUpdateTimestamp: expect.any(Number),
  })
})

test('a phone number that the profile holds without its calling code gets that of the home country', () => {
  const [device] = getLocales()
  jest.mocked(getLocales).mockReturnValue([{ ...device!, regionCode: 'DE' }])
  const checkout = beginCheckout()
  const primaryAddress = { telephone: '0171 1234567' }
  updateCheckoutFormFields(checkout, { email: 'kim@voyaro.example', primaryAddress })
  expect(checkout.form().phone).toBe('+491711234567')
})

test.each([
  { gender: 'FEMALE' as const, inForm: 'FEMALE', title: 'MRS' },
  { gender: null, inForm: 'MALE', title: 'MR' },
])(
  'the profile (gender $gender) fills the contact and the first adult of each room',
  async ({ gender, inForm, title }) => {
    const { groups } = await askPricedRooms('ZT:221692', [party(1), party(2, 0)])
    const offer = groups[0]!.roomMealTypeOffers[0]!.offers[0]!
    offer.rooms[1]!.occupancyChildren.push(null)
    const primaryAddress = {
      gender,
      title: 'PROF_DR',
      firstName: 'Kim',
      lastName: null,
      countryId: 40,
      // So the profile keeps a phone field that was left empty.
      telephone: '',
    } as const
    const checkout = beginCheckout({ offer })
    updateCheckoutFormFields(checkout, { email: 'kim@voyaro.example', primaryAddress })

    const kim = { firstName: 'Kim', lastName: '', title, isLastNameValid: true }
    expect(checkout.form()).toMatchObject({
      gender: inForm,
      title: 'ProfDr',
      firstName: 'Kim',
      country: '40',
      phone: '+43',
      roomsGuestsDetails: [
        { index: 0, adultGuests: [kim], childrenGuests: [] },
        {
          index: 1,
          adultGuests: [kim, { firstName: '', title: 'MR' }],
          childrenGuests: [{ age: 0 }, { age: 12 }],
        },
      ],
    })
  },
)

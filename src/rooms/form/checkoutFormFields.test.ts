import { act, renderHook } from '@testing-library/react-native'
import { askPricedRooms, party } from '../../../testing/pricedRooms'
import {
  checkoutFormFields,
  checkoutFormSetters as form,
  initialCheckoutFormFields,
  useCheckoutFormValue,
} from './checkoutFormFields'
import { updateCheckoutFormFields } from './updateCheckoutFormFields'

beforeEach(() => form.resetFields())

test('setters called in a row all land, and booking for somebody else begins without a name', () => {
  form.setGuestFirstName('Mira')
  form.setEmail('anna@voyaro.example')
  form.setBillingAddress('Ring 1', '1010', 'Vienna', '')
  form.setIsBookingOnBehalf(true, [])
  expect(checkoutFormFields()).toMatchObject({
    email: 'anna@voyaro.example',
    billingZip: '1010',
    isBookingOnBehalf: true,
    guestFirstName: '',
  })
})

test('a field is drawn again for each of its own changes and for no other', async () => {
  const drawn: string[] = []
  await renderHook(() => drawn.push(useCheckoutFormValue(({ city }) => city)))
  await act(() => form.setCity('G'))
  await act(() => form.setStreet('Ring'))
  await act(() => form.setCity('Graz'))
  expect(drawn).toEqual(['', 'G', 'Graz'])
})

test('a checkout begins with nothing of the one before', () => {
  form.setQuestion('A quiet room')
  form.setTermsAccepted(true)
  updateCheckoutFormFields({ email: 'karla@voyaro.example' }, undefined, 'AU1')
  expect(checkoutFormFields()).toEqual({
    ...initialCheckoutFormFields,
    account: 'karla@voyaro.example',
    checkout: expect.any(Number),
    email: 'karla@voyaro.example',
    confirmEmail: 'karla@voyaro.example',
    linkableBookingReference: 'AU1',
    roomsGuestsDetailsUpdateTimestamp: expect.any(Number),
  })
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
    } as const
    updateCheckoutFormFields({ email: 'kim@voyaro.example', primaryAddress }, { offer })

    const kim = { firstName: 'Kim', lastName: '', title, isLastNameValid: true }
    expect(checkoutFormFields()).toMatchObject({
      gender: inForm,
      title: 'ProfDr',
      firstName: 'Kim',
      country: '40',
      phone: '+43',
      roomsGuestsDetails: [
        { index: 0, mealType: offer.mealType, adultGuests: [kim], childrenGuests: [] },
        {
          index: 1,
          rateId: offer.rooms[1]!.rateId,
          adultGuests: [kim, { firstName: '', title: 'MR' }],
          childrenGuests: [{ age: 0 }, { age: 12 }],
        },
      ],
    })
  },
)

import { chooseOffer } from '../../testing/chosenRooms'
import { hotelWith } from '../../testing/checkout'
import { withoutAbsentFields } from '#/api/client/absentValues'
import { defaultPrice } from '#/display/price/defaultPrice'
import { initialCheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { prepareRoomsGuestsDetailsForm } from '#/rooms/form/updateCheckoutFormFields'
import { type RoomSelection } from '#/rooms/selection/roomsSelections'
import { type BookingInput } from './bookingInput'
import { formDataToBookingInput, type BookingInputSources } from './formDataToBookingInput'

const francs = (value: number) => ({ ...defaultPrice, value, currency: 'CHF' as const })
const known = (value: number) => ({ state: 'known' as const, price: francs(value) })

const twoRooms: RoomSelection = {
  key: { roomId: 5, rateId: 7, rateName: 'Breakfast', persons: 2 },
  price: known(100.1),
  roomsCount: 2,
  roomsWithChildren: [{ price: known(130.2), childrenAges: [5] }],
}

const guests = [
  { adults: 2, children: 0, childrenAge: [] },
  { adults: 1, children: 1, childrenAge: [5] },
]

const form = {
  ...initialCheckoutFormFields,
  firstName: 'Anna',
  lastName: 'Lindvarr',
  email: 'anna@voyaro.example ',
  termsAccepted: true,
  arrivalTime: '15:00',
  question: 'A cot, please.',
}

/** As it goes over the wire. */
function send(sources: Partial<BookingInputSources>) {
  const dates = { checkIn: '2030-03-30', checkOut: '2030-04-02' }
  const input = formDataToBookingInput({ dates, guests, propertyId: 'QZ:1', form, ...sources })
  return withoutAbsentFields(input) as BookingInput
}

test('own rooms are sent line by line, and what is empty is left out', () => {
  expect(send({ roomsSelections: [twoRooms] })).toStrictEqual({
    user: {
      gender: 'MALE',
      firstName: 'Anna',
      lastName: 'Lindvarr',
      agb: true,
      city: '',
      country: 0,
      email: 'anna@voyaro.example',
      street: '',
      telephone: '+43',
      zip: '',
    },
    data: {
      arrival: '2030-03-30',
      arrivalTime: '15:00',
      bonusIds: [],
      comment: 'A cot, please.',
      departure: '2030-04-02',
      optionsVoyaro: {
        adults: 3,
        childrenAges: [5],
        options: [
          { count: 1, rateId: 7, roomId: 5, childrenAges: [], priceForPersons: 2 },
          { count: 1, rateId: 7, roomId: 5, childrenAges: [5], priceForPersons: 2 },
        ],
      },
      price: { value: 230.3, currency: 'CHF' },
      propertyId: 'QZ:1',
    },
  })
  const onlyWithChildren = send({ roomsSelections: [{ ...twoRooms, roomsCount: 1 }] })
  expect(onlyWithChildren.data.optionsVoyaro?.options).toMatchObject([{ childrenAges: [5] }])
})

test("the club takes its guests from the form, and the form's other fields go along", () => {
  const { user, data } = send({
    isAurelis: true,
    roomsSelections: [twoRooms],
    qzPaymentId: 7_000_000_001,
    form: {
      ...form,
      aurelisGuestsNumber: '6',
      linkableBookingReference: 'AU1',
      country: '40',
      title: 'Dr',
      billingCountry: 'AT',
      isBookingOnBehalf: true,
      guestFirstName: 'Mira',
      guestLastName: 'Dorvelan',
      guestEmail: 'mira@dorvelan.example ',
    },
  })
  expect(data.optionsVoyaro).toEqual({
    adults: 6,
    childrenAges: [],
    options: [{ count: 1, rateId: 7, roomId: 5, childrenAges: [], priceForPersons: 6 }],
    linkableBookingReference: 'AU1',
  })
  expect(data).toMatchObject({ qzPaymentId: 7_000_000_001, billingCountryCode: 'AT' })
  expect(user).toMatchObject({
    country: 40,
    title: 'Dr',
    onBehalfUser: { firstName: 'Mira', lastName: 'Dorvelan', email: 'mira@dorvelan.example' },
  })
})

test('a calculation does not change with the consent, the request or the time of arrival', () => {
  const untouched = { ...form, termsAccepted: false, arrivalTime: '', question: '' }
  expect(send({ forPriceCalculation: true })).toStrictEqual(send({ form: untouched }))
})

test('of the form these entries alone are priced: each letter typed into them asks for the price', () => {
  const read = new Set<string | symbol>()
  const watched = new Proxy(form, {
    get: (entries, name) => read.add(name) && Reflect.get(entries, name),
  })
  send({ forPriceCalculation: true, roomsSelections: [twoRooms], form: watched })
  const contact = ['gender', 'firstName', 'lastName', 'city', 'country', 'email', 'street', 'phone']
  const rest = ['zip', 'title', 'isBookingOnBehalf', 'selectedBonuses', 'billingCountry']
  expect(read).toEqual(new Set([...contact, ...rest, 'linkableBookingReference']))
})

test("an offer's rooms go in its own order, with nothing that only the app knows", async () => {
  const { offer } = await chooseOffer(hotelWith('ZANTOR'), guests)
  const note = {
    validFrom: 'a',
    validTo: 'b',
    noteType: 'FEES' as const,
    text: [{ text: null, __typename: 'Paragraph' }],
    __typename: 'Note',
  }
  const rooms = offer.rooms.map((room) => ({ ...room, notes: [null, note] }))
  const roomsGuestsDetails = prepareRoomsGuestsDetailsForm({ offer }, {}).reverse()
  const sources = {
    zantorOfferSelection: { offer: { ...offer, rooms } },
    form: { ...form, roomsGuestsDetails },
  }
  const { optionsZantor, price } = send(sources).data

  expect(price).toStrictEqual({ value: offer.price.value, currency: 'EUR' })
  expect(optionsZantor).toMatchObject({ requestId: '', meshId: offer.meshId })
  expect(optionsZantor?.rooms[1]).toStrictEqual({
    roomType: offer.rooms[1]!.roomType,
    rateId: offer.rooms[1]!.rateId,
    adultGuests: [{ firstName: '', lastName: '', title: 'MR' }],
    childrenGuests: [{ firstName: '', lastName: '', age: 5 }],
    notes: [{ validFrom: 'a', validTo: 'b', noteType: 'FEES', text: [{}] }],
  })
  expect(send({ ...sources, roomsSelections: [twoRooms] }).data.price).toEqual({
    value: 0,
    currency: 'EUR',
  })
})

const plain = { isPriceDeal: false, isDeposit: false }
const five = { value: 5, currency: 'CHF' }

test.each<[Partial<BookingInputSources>, object | undefined]>([
  [{ usePriceDeal: true }, { ...plain, isPriceDeal: true }],
  [
    { usePriceDeal: true, isFixedPriceDeal: true },
    { ...plain, fixedPriceDealNights: 3 },
  ],
  [{ isFixedPriceDeal: true }, plain],
  [{ isDeposit: true }, { ...plain, isDeposit: true }],
  [{ isDeposit: true, forPriceCalculation: true }, undefined],
  [
    { qzVoucherCode: 'TRIP10', isDeposit: true, forPriceCalculation: true },
    { ...plain, qzVoucherCode: 'TRIP10', isDeposit: true },
  ],
  [{ evoucherAmt: francs(5) }, { ...plain, evoucherAmt: five }],
  [{ evoucherOnBehalfOfMarketerAmt: francs(5) }, { ...plain, evoucherOnBehalfOfMarketerAmt: five }],
  [{ cashbackAmt: francs(5) }, { ...plain, cashbackAmt: five }],
  [{ benefitAmt: francs(5) }, { ...plain, benefitAmt: five }],
])('choices %# make their discount', (choices, discount) => {
  expect(send(choices).data.discountInput).toStrictEqual(discount)
})

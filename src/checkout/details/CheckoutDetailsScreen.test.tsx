import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { type ComponentType, useState } from 'react'
import { Button } from 'react-native'
import { type Backend } from '../../../backend/schema'
import { ordersSent } from '../../../testing/bookings'
import { holdAnswers } from '../../../testing/network'
import { stayOf } from '../../../testing/pricedRooms'
import { chooseOffer, couple, dates, roomsForTwo } from '../../../testing/chosenRooms'
import { renderScreen } from '../../../testing/renderScreen'
import { checkConnectivity } from '#/api/connectivity'
import { type Routes } from '#/navigation/routes'
import { beginCheckout, type Checkout } from '#/rooms/form/checkout'
import { updateCheckoutFormFields } from '#/rooms/form/updateCheckoutFormFields'
import { getPrice } from '#/rooms/selection/roomsSelections'
import { initialConfiguration, setConfiguration } from '#/session/localConfiguration'
import CheckoutDetailsScreen from './CheckoutDetailsScreen'

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime })
beforeEach(() => {
  jest.useFakeTimers()
  setConfiguration(initialConfiguration)
})
afterEach(() => jest.useRealTimers())

const profile = {
  email: 'anna@voyaro.example',
  primaryAddress: {
    gender: 'FEMALE',
    firstName: 'Anna',
    lastName: 'Lindvarr',
    street: 'Ulmenrainweg 12',
    zip: '8010',
    city: 'Graz',
    countryId: 40,
    telephone: '+43316123456',
  },
} as const

const withFiveBonuses = 'QZ:227575'
const villa = 'QZ:462701'

let checkout: Checkout
beforeEach(() => (checkout = beginCheckout()))

async function open(
  params: Partial<Routes['CheckoutDetails']>,
  name = 'anna',
  Screen: ComponentType = CheckoutDetailsScreen,
  backend?: Backend,
) {
  updateCheckoutFormFields(checkout, profile)
  const opened = await renderScreen('CheckoutDetails', Screen, {
    params: { checkout, dates, guests: couple, ...params },
    token: `session-of-${name}`,
    backend,
  })
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  return opened
}

async function openRooms(propertyId = withFiveBonuses, name = 'anna', isInquiry = false) {
  const roomsSelections = (await roomsForTwo(propertyId, name)).slice(0, 1)
  return { roomsSelections, ...(await open({ propertyId, roomsSelections, isInquiry }, name)) }
}

const field = (name: string) => screen.getByTestId(`CheckoutForm.${name}`)
const errorOf = (name: string) => screen.queryByTestId(`CheckoutForm.${name}.error`)
const completeButton = () => screen.getByTestId('CheckoutDetailsScreen.completeButton')

async function complete() {
  await user.press(completeButton())
  // The button takes one press a second.
  await act(() => jest.advanceTimersByTimeAsync(1000))
}

async function select(label: string, option: string, position = 0) {
  await user.press(screen.getAllByRole('button', { name: label })[position]!)
  await user.press(screen.getByTestId(`FormSelect.option.${option}`))
}

async function nameOtherGuest() {
  await user.paste(screen.getAllByLabelText('First Name')[1]!, 'Nils')
  await user.paste(screen.getAllByLabelText('Last Name')[1]!, 'Berg')
  await user.paste(screen.getAllByLabelText('Email address')[1]!, 'nils@berg.example')
  await user.paste(screen.getAllByLabelText('Confirm email address')[1]!, 'nils@berg.example')
}

describe('rooms of the own inventory', () => {
  test('go on to the payment with the stay, the property and a billing address', async () => {
    const { getRoute, roomsSelections } = await openRooms()
    await user.paste(field('street'), 'Am Hang 3')
    await complete()

    expect(getRoute()).toMatchObject({
      name: 'CheckoutDetailsPayment',
      params: {
        dates,
        guests: couple,
        roomsSelections,
        isPriceDealEnabled: false,
        property: { id: withFiveBonuses, address: { city: 'Salzburg' }, propertyType: 'VOYARO' },
      },
    })
    expect(checkout.form()).toMatchObject({
      billingStreet: 'Am Hang 3',
      billingZip: '8010',
      billingCity: 'Graz',
      billingCountry: '',
    })
  })

  test.each([false, true])(
    'a points deal starts chosen, unless a campaign is on (%s)',
    async (isOn) => {
      setConfiguration({ ...initialConfiguration, campaignIsActive: isOn })
      const { getRoute } = await openRooms('QZ:212960', 'ben')
      await complete()
      expect(getRoute()?.params).toMatchObject({ isPriceDealEnabled: !isOn })
    },
  )

  test('an edit clears the error of its field, and the summaries stay until the next press', async () => {
    const { getRoute } = await openRooms()
    await user.paste(field('email'), 'anna@voyaro')
    await user.paste(field('confirmEmail'), 'anna@voyaro')
    await complete()
    expect(getRoute()?.name).toBe('CheckoutDetails')
    expect(errorOf('email')).toHaveTextContent('The email address is invalid.')

    await user.paste(field('email'), 'anna@home.example')
    expect(errorOf('email')).toHaveTextContent('The email addresses do not match.')
    expect(errorOf('confirmEmail')).toHaveTextContent('The email address is invalid.')

    await user.paste(field('confirmEmail'), 'anna@home.example')
    expect([errorOf('email'), errorOf('confirmEmail')]).toEqual([null, null])
    expect(screen.getByText('To continue, please correct the errors below.')).toBeVisible()
    expect(screen.getByText('Please fill in the required fields to continue.')).toBeVisible()

    await complete()
    expect(getRoute()?.name).toBe('CheckoutDetailsPayment')
  })

  test('booking for someone else needs that guest', async () => {
    const { getRoute } = await openRooms()
    await user.press(screen.getByRole('radio', { name: /on behalf/ }))
    await complete()
    expect(screen.getAllByText('This field is required.')).toHaveLength(4)

    await nameOtherGuest()
    await complete()
    expect(getRoute()?.name).toBe('CheckoutDetailsPayment')
    expect(checkout.form()).toMatchObject({
      firstName: 'Anna',
      guestFirstName: 'Nils',
      guestEmail: 'nils@berg.example',
    })
  })

  test('four bonuses can be chosen, and are kept in the order of choosing', async () => {
    await openRooms()
    const press = (name: RegExp) => user.press(screen.getByRole('checkbox', { name }))
    await screen.findByText('Treat yourself to another bonus')
    for (const name of [/walking/, /wine/, /Bicycles/, /Breakfast/]) await press(name)
    expect(screen.getByText(/maximum number of bonuses/)).toBeVisible()
    expect(screen.getByRole('checkbox', { name: /upgrade/ })).toBeDisabled()

    await press(/wine/)
    expect(screen.getByText('Treat yourself to another bonus')).toBeVisible()
    await press(/wine/)
    expect(checkout.form().selectedBonuses).toEqual([806, 804, 805, 801])
  })

  test('the very same inputs stay while the connection drops and returns', async () => {
    const { network } = await openRooms()
    const city = field('city')
    for (const isUp of [false, true]) {
      network.isUp = isUp
      await act(checkConnectivity)
      expect(field('city') === city).toBe(true)
    }
  })

  test.each([
    ['tom', /^Booking for this user is currently not allowed/],
    ['ulla', /members of Rebatica only/],
  ])('%s is told why there is no form', async (name, reason) => {
    await openRooms(withFiveBonuses, name)
    expect(screen.getByText(reason)).toBeVisible()
    expect(screen.queryByText('Complete your details')).toBeNull()
    expect(screen.queryByTestId('CheckoutForm.firstName')).toBeNull()
  })
})

describe("a supplier's offer", () => {
  const guests = [...couple, { adults: 1, children: 1, childrenAge: [5] }]
  const openOffer = async () => {
    checkout.offer(await chooseOffer('ZT:221692', guests))
    return open({ propertyId: 'ZT:221692', guests })
  }
  const names = () =>
    checkout
      .form()
      .roomsGuestsDetails.map((room) => [
        ...room.adultGuests.map(({ title, firstName, lastName }) =>
          [title, firstName, lastName].join(),
        ),
        ...room.childrenGuests.map(({ age, firstName, lastName }) =>
          [age, firstName, lastName].join(),
        ),
      ])

  test('needs the name of every guest', async () => {
    const { getRoute } = await openOffer()
    expect(screen.getByText('5 years old')).toBeVisible()
    await complete()
    expect(screen.getAllByText('This field is required.')).toHaveLength(4)

    await user.paste(screen.getByTestId('RoomsGuestsDetailsFormZantor.firstName1'), 'Eva')
    await select('Title', 'f', 2)
    expect(screen.getAllByText('This field is required.')).toHaveLength(3)
    await user.paste(screen.getByTestId('RoomsGuestsDetailsFormZantor.lastName1'), 'Berg')
    await user.paste(screen.getAllByLabelText('First Name').at(-1)!, 'Mia')
    await user.paste(screen.getAllByLabelText('Last Name').at(-1)!, 'Berg')
    await complete()

    expect(getRoute()?.name).toBe('CheckoutDetailsPayment')
    expect(names()).toEqual([
      ['MRS,Anna,Lindvarr', 'MRS,Eva,Berg'],
      ['MRS,Anna,Lindvarr', '5,Mia,Berg'],
    ])
  })

  test('starts without names when it is booked for someone else', async () => {
    await openOffer()
    await user.press(screen.getByRole('radio', { name: /on behalf/ }))
    expect(names()).toEqual([
      ['MR,,', 'MR,,'],
      ['MR,,', '5,,'],
    ])
  })
})

describe('an inquiry of the club', () => {
  test('is sent once, with its guests and its question', async () => {
    const { getRoute, network, goBack } = await openRooms(villa, 'emil', true)
    expect(screen.queryByRole('radio')).toBeNull()
    await complete()
    expect(screen.getAllByText('This field is required.')).toHaveLength(1)

    await select('How many guests will arrive?', '8')
    await user.paste(screen.getByLabelText('Do you have a special request?'), 'Is there a cook?')
    await complete()
    await waitFor(() => expect(getRoute()?.name).toBe('HostedPayment'))
    expect(getRoute()?.params).toEqual({
      redirectUrl: '',
      qzPaymentId: expect.any(Number),
      checkPaymentStatusImmediately: true,
      inquiryEmail: profile.email,
    })
    expect(network.operations.at(-1)?.variables).toMatchObject({
      isAnfrage: true,
      bookingInput: { data: { comment: 'Is there a cook?', optionsVoyaro: { adults: 8 } } },
    })
    await goBack()
    expect(completeButton()).toBeDisabled()
  })

  test('for a price that was outdated when it was chosen shows the present one', async () => {
    const [entry] = await roomsForTwo(villa, 'emil')
    const present = getPrice(entry!.price)
    const price = { state: 'known', price: { ...present, priceDisplay: '€1.00' } } as const
    const roomsSelections = [{ ...entry!, price }]
    await open(
      { propertyId: villa, roomsSelections, isInquiry: true, arePricesOutdated: true },
      'emil',
    )
    expect(await screen.findByText(present.priceDisplay)).toBeVisible()
  })

  test('whose price has moved is refused once, and then sent at the present one', async () => {
    const [entry] = await roomsForTwo(villa, 'emil')
    const present = getPrice(entry!.price)
    const price = { ...present, value: present.value - 100, priceDisplay: '€1.00' }
    const roomsSelections = [{ ...entry!, price: { state: 'known', price } as const }]
    const { getRoute, network } = await open(
      { propertyId: villa, roomsSelections, isInquiry: true },
      'emil',
    )
    await select('How many guests will arrive?', '2')
    await complete()
    expect(await screen.findByText('Price changed.')).toBeOnTheScreen()
    expect(screen.queryByText('€1.00')).toBeNull()
    expect(screen.getByText(present.priceDisplay)).toBeVisible()

    await complete()
    await waitFor(() => expect(getRoute()?.name).toBe('HostedPayment'))
    expect(ordersSent(network)).toHaveLength(2)
  })

  test('names nobody for whom a booking was begun that was given up at its payment', async () => {
    const { network, getRoute, returnToTabs, cover, roomsSelections } = await openRooms(
      villa,
      'emil',
    )
    await select('How many guests will arrive?', '2')
    await user.press(screen.getByRole('radio', { name: /on behalf/ }))
    await nameOtherGuest()
    await complete()
    expect(getRoute()?.name).toBe('CheckoutDetailsPayment')
    await returnToTabs()

    const next = beginCheckout()
    updateCheckoutFormFields(next, profile)
    const stay = { dates, guests: couple, roomsSelections }
    await cover('CheckoutDetails', { ...stay, checkout: next, propertyId: villa, isInquiry: true })
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
    await select('How many guests will arrive?', '2')
    await complete()
    await waitFor(() => expect(getRoute()?.name).toBe('HostedPayment'))
    expect(JSON.stringify(ordersSent(network))).not.toContain('Nils')
  })

  test('is not sent again by one who leaves the form and comes back before the answer', async () => {
    function Reopened() {
      const [count, setCount] = useState(0)
      return (
        <>
          <Button title="Reopen" onPress={() => setCount(count + 1)} />
          <CheckoutDetailsScreen key={count} />
        </>
      )
    }
    const roomsSelections = (await roomsForTwo(villa, 'emil')).slice(0, 1)
    const params = { propertyId: villa, roomsSelections, isInquiry: true }
    const { getRoute, network, goBack } = await open(params, 'emil', Reopened)
    await select('How many guests will arrive?', '2')
    const release = holdAnswers(network, 'directCreateCheckout')
    await complete()
    await user.press(screen.getByText('Reopen'))
    await waitFor(() => expect(completeButton()).toBeDisabled())
    await act(async () => release())
    await waitFor(() => expect(getRoute()?.name).toBe('HostedPayment'))
    await goBack()
    expect(completeButton()).toBeDisabled()
  })

  test.each([
    ['dates', { dates: stayOf(3, 210) }, '2'],
    ['guests', {}, '3'],
  ])('can be sent for other %s while the first is on its way', async (_, change, guests) => {
    const { network, cover, roomsSelections } = await openRooms(villa, 'emil', true)
    await select('How many guests will arrive?', '2')
    const release = holdAnswers(network, 'directCreateCheckout')
    await complete()

    const next = beginCheckout()
    updateCheckoutFormFields(next, profile)
    const stay = { dates, guests: couple, roomsSelections, ...change }
    await cover('CheckoutDetails', { ...stay, checkout: next, propertyId: villa, isInquiry: true })
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
    await select('How many guests will arrive?', guests)
    expect(completeButton()).toBeEnabled()
    await complete()
    await act(async () => release())
    await waitFor(() => expect(ordersSent(network)).toHaveLength(2))
  })

  test('keeps nobody from booking the same stay, neither on its way nor sent', async () => {
    const { network, cover, getRoute, roomsSelections } = await openRooms(villa, 'emil', true)
    await select('How many guests will arrive?', '2')
    const release = holdAnswers(network, 'directCreateCheckout')
    await complete()

    const booking = beginCheckout()
    updateCheckoutFormFields(booking, profile)
    const params = { propertyId: villa, roomsSelections, dates, guests: couple, checkout: booking }
    await cover('CheckoutDetails', params)
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
    await select('How many guests will arrive?', '2')
    expect(completeButton()).toBeEnabled()
    await act(async () => release())
    await screen.findByText('Inquiry sent')
    await complete()
    expect(getRoute()?.name).toBe('CheckoutDetailsPayment')
  })

  test('is found among the bookings if its answer is lost, also once the house has replied', async () => {
    const { getRoute, network } = await openRooms(villa, 'emil', true)
    await select('How many guests will arrive?', '2')
    const { execute } = network.backend
    network.backend.execute = async (operation) => {
      const answer = JSON.parse(JSON.stringify(await execute(operation)))
      if (String(operation.query).includes('directCreateCheckout')) throw new Error('Lost')
      for (const booking of answer.data?.user?.auth?.bookings?.items ?? []) {
        booking.arrival += 'T00:00:00'
        booking.departure += 'T00:00:00'
        if (booking.anfrageStatus) booking.anfrageStatus = 'WAITING_FOR_USER'
      }
      return answer
    }
    await complete()
    await waitFor(() => expect(getRoute()?.name).toBe('AurelisInquiryConfirmation'))
  })

  test('that has not arrived is not taken for a former one', async () => {
    const first = await openRooms(villa, 'emil', true)
    await select('How many guests will arrive?', '2')
    await complete()
    await waitFor(() => expect(first.getRoute()?.name).toBe('HostedPayment'))
    await screen.unmount()

    const { backend } = first.network
    const { roomsSelections } = first
    const params = { propertyId: villa, roomsSelections, isInquiry: true }
    const { getRoute } = await open(params, 'emil', CheckoutDetailsScreen, backend)
    const { execute } = backend
    backend.execute = async (operation) => {
      if (String(operation.query).includes('directCreateCheckout')) throw new Error('Lost')
      return execute(operation)
    }
    await complete()
    expect(await screen.findByText('Please try again.', {}, { timeout: 30_000 })).toBeOnTheScreen()
    expect(getRoute()?.name).toBe('CheckoutDetails')
  })

  test.each(['closed', 'opened anew'])(
    'stands in its form again if it fails after that was %s',
    async (state) => {
      const { network, goBack, cover, roomsSelections } = await openRooms(villa, 'emil', true)
      const reopen = () => {
        const next = beginCheckout()
        updateCheckoutFormFields(next, profile)
        const stay = { dates, guests: couple, roomsSelections }
        const params = { checkout: next, propertyId: villa, isInquiry: true }
        return cover('CheckoutDetails', { ...stay, ...params })
      }
      await select('How many guests will arrive?', '2')
      await user.paste(screen.getByLabelText('Do you have a special request?'), 'Is there a cook?')
      const { execute } = network.backend
      network.backend.execute = async (operation) => {
        if (String(operation.query).includes('directCreateCheckout')) throw new Error('Lost')
        return execute(operation)
      }
      await complete()
      await goBack()
      if (state === 'opened anew') await reopen()
      await screen.findByText('Please try again.', {}, { timeout: 30_000 })
      if (state === 'closed') await reopen()
      expect(await screen.findByLabelText('Do you have a special request?')).toHaveDisplayValue(
        'Is there a cook?',
      )
      expect(completeButton()).toBeEnabled()
    },
  )

  test('can be sent again after it has failed', async () => {
    const { getRoute, network } = await openRooms(villa, 'emil', true)
    await select('How many guests will arrive?', '2')
    network.isUp = false
    await complete()
    expect(await screen.findByText('Please try again.')).toBeOnTheScreen()

    network.isUp = true
    await complete()
    await waitFor(() => expect(getRoute()?.name).toBe('HostedPayment'))
  })
})

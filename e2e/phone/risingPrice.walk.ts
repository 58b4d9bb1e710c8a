import { setTimeout as wait } from 'node:timers/promises'
import { getOneNightStay } from '#/display/searchDates'
import { nameOf } from './names'
import { type Phone } from './Phone'
import { bookRoom, goBackTo, payByCard, startLoggedIn } from './steps'
import { expect, test } from './walk'

const { checkIn, checkOut } = getOneNightStay(10)
const forOne = btoa(JSON.stringify([{ adultsCount: 1, childrenAges: [] }]))

const chooseOffer = (phone: Phone) => phone.press('OfferPriceZantor.bookNowButton0')

for (const [hotel, guests, choose] of [
  ['QZ:227575', '', bookRoom],
  ['ZT:221692', `&rg=${forOne}`, chooseOffer],
] as const) {
  test(`that ${hotel} has become dearer since it was last shown is told before the payment, once`, async ({
    phone,
    backend,
  }) => {
    const canPay = () => phone.buttons.some((button) => nameOf(button) === 'Complete booking')
    /** Whether a dialog tells of the price before it can be paid. */
    const isToldAtPayment = async () => {
      await phone.press('Proceed to payment')
      const isTold = () => phone.texts.includes('Price changed.')
      await expect.poll(() => isTold() || canPay()).toBe(true)
      await phone.rest()
      if (!isTold()) return false
      await phone.press('Close')
      await expect.poll(canPay).toBe(true)
      await phone.rest()
      return true
    }
    const stepBack = async () => {
      await goBackTo(phone, 'Complete your details')
      // So soon again, a press would count as the second half of a double tap.
      await wait(1000)
    }

    await startLoggedIn(phone)
    // Hotels are cheaper during it.
    await backend.switchCampaign(true)
    phone.openLink(`/detail?id=${hotel}&in=${checkIn}&out=${checkOut}${guests}`)
    await choose(phone)
    await phone.sees('Complete your details')
    await backend.switchCampaign(false)
    expect(await isToldAtPayment()).toBe(true)

    await stepBack()
    expect(await isToldAtPayment()).toBe(false)
    await stepBack()
    await backend.switchCampaign(true)
    expect(await isToldAtPayment()).toBe(false)
    await stepBack()
    await backend.switchCampaign(false)
    expect(await isToldAtPayment()).toBe(true)

    await payByCard(phone)
    await phone.press('Go to your booking')
    expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED' }])
  })
}

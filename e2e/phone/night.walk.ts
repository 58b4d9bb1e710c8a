import { getOneNightStay } from '#/display/searchDates'
import { type Phone } from './Phone'
import { payByCard, startLoggedIn } from './steps'
import { expect, test } from './walk'

const { checkIn, checkOut } = getOneNightStay(10)

/** Each amount of money that is to be read, once. */
const amounts = ({ texts }: Phone) => [
  ...new Set(texts.filter((text) => /^€\d+\.\d\d$/.test(text))),
]

test('a room costs the same on each screen after a night there, and is paid', async ({
  phone,
  backend,
}) => {
  /** The campaign, which makes hotels cheaper, begins or ends meanwhile. */
  const sleep = async (isCampaignActive: boolean) => {
    await phone.leave()
    await backend.switchCampaign(isCampaignActive)
    await phone.comeBack(9 * 3_600_000)
  }
  await startLoggedIn(phone)
  phone.openLink(`/detail?id=QZ:227575&in=${checkIn}&out=${checkOut}`)
  await phone.press('FormSelect.0.0.1')
  await phone.press('FormSelect.option.1')
  await phone.press('Close')
  await phone.sees('Review')
  const evening = amounts(phone)

  await sleep(true)
  await expect.poll(() => amounts(phone)).not.toEqual(evening)
  const morning = amounts(phone)
  await phone.press('Review')
  await phone.sees('Book Now')
  const [price, ...others] = amounts(phone)
  expect([morning, others]).toEqual([expect.arrayContaining([price]), []])
  await phone.press('Book Now')
  await phone.press('Proceed to payment')
  await phone.sees('Complete booking')
  expect(amounts(phone)).toEqual([price])

  await sleep(false)
  await phone.sees('Price changed.')
  await phone.press('Close')
  await phone.sees('Complete booking')
  await expect.poll(() => amounts(phone)).not.toContain(price)
  const [charged, ...more] = amounts(phone)
  expect([evening, more]).toEqual([expect.arrayContaining([charged]), []])
  await payByCard(phone)
  await phone.press('Go to your booking')
  expect(await backend.ledger()).toMatchObject([{ state: 'BOOKING_CREATED', charged }])
})

import { nameOf } from './names'
import { type Phone } from './Phone'
import { expect, test } from './walk'

const duration = 30_000
/** `SEED=7` takes another way. */
const seed = Number(process.env.SEED ?? 1)

test(`thirty seconds of random presses, with seed ${seed}`, async ({ phone }) => {
  const session = { skipOnboarding: '1', hasSecureToken: '1', 'secure token': 'session-of-anna' }
  for (const [key, value] of Object.entries(session)) phone.kept.set(key, value)
  phone.mapsKey = undefined
  await start(phone)

  const random = createRandom(seed)
  const end = Date.now() + duration
  while (Date.now() < end) {
    // Seen only when it fails.
    console.log(await pressSomething(phone, random))
    await phone.rest()
    if (phone.isLeft) await start(phone)
    expect(phone.faults).toEqual([])
  }
})

async function start(phone: Phone) {
  phone.restart()
  // A press may have chosen another language.
  await expect.poll(() => phone.buttons.map(({ props }) => props.testID)).toContain('Tabs.Home')
}

/** One of the buttons or fields, or the back key. Tells which. */
async function pressSomething(phone: Phone, random: () => number) {
  const { buttons } = phone
  const target = buttons[Math.floor(random() * buttons.length)]
  // Often enough to get out of long lists again.
  if (random() < 0.2) {
    phone.goBack()
    return '(back)'
  }
  if (!target) return '(nothing to press)'
  await phone.touch(target)
  return nameOf(target) || String(target.props.testID)
}

/** Numbers from 0 to 1, the same ones for the same seed. */
function createRandom(seed: number) {
  let state = seed
  return () => {
    state = (state * 48_271) % 2_147_483_647
    return state / 2_147_483_647
  }
}

import { config } from '#/config'
import { judgeAddress } from './judgeAddress'

const paypal = 'https://paypal.example/approve?token=1'
const hosted = 'https://pay.example/1'
const site = `https://${config.WEB_DOMAIN}`

test.each([
  [hosted, `${site}/checkout/result?status=CANCELLED_BY_CONSUMER`, 'cancelled'],
  [hosted, `${site}/privacy`, 'returned'],
  [paypal, 'https://pay.example/checkout/result', 'returned'],
  [paypal, 'https://bank.example/validatecaptcha?privacy', 'loads'],
  [paypal, 'https://paypal.example/privacy?token=1', 'opens outside'],
  [paypal, 'https://paypal.example/review?token=1', 'loads'],
  [paypal, 'https://paypal.example/help', 'opens outside'],
  [paypal, 'https://bank.example/?token=1', 'opens outside'],
  [hosted, 'https://bank.example/Privacy?cancelled_by_consumer', 'loads'],
  [hosted, 'https://pay.example/privacy', 'opens outside'],
  [hosted, `${config.INGENICO_HOSTED_PAYMENT_URL_PREFIX}pay?token=1`, 'loads'],
])('after %s, %s: %s', (first, address, meaning) => {
  expect(judgeAddress(address, first)).toBe(meaning)
})

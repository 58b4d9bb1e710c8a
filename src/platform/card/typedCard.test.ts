import { emptyCard, formatCard, judgeCard, type TypedCard } from './typedCard'

const today = new Date(2030, 5, 30, 23, 59)

test.each<[keyof TypedCard, string, string, string]>([
  ['number', '42424', '4242 4', 'incomplete'],
  ['number', '4242-4242-4242-424299', '4242 4242 4242 4242', 'fine'],
  ['number', '4242424242424241', '4242 4242 4242 4241', 'wrong'],
  ['number', '378282246310005', '3782 822463 10005', 'fine'],
  ['expiry', '7', '07', 'incomplete'],
  ['expiry', '12/', '12', 'incomplete'],
  ['expiry', '1/2031', '01/31', 'fine'],
  ['expiry', '0630', '06/30', 'fine'],
  ['expiry', '0530', '05/30', 'wrong'],
  ['expiry', '1331', '13/31', 'wrong'],
  ['cvc', '12', '12', 'incomplete'],
  ['cvc', '1234', '123', 'fine'],
])('the %s "%s" reads "%s" and is %s', (part, typed, shown, verdict) => {
  const card = formatCard({ ...emptyCard, [part]: typed })
  expect(card[part]).toBe(shown)
  expect(judgeCard(card, today)[part]).toBe(verdict)
})

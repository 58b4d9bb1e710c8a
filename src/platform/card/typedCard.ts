/** What stands in the browser's card field. */
export type TypedCard = Record<'number' | 'expiry' | 'cvc', string>

export const emptyCard: TypedCard = { number: '', expiry: '', cvc: '' }

const digitsOf = (text: string) => text.replace(/\D/g, '')
const isAmex = (number: string) => /^3[47]/.test(number)

/** Brings what was typed, pasted or filled in into the form that it has on a card. */
export function formatCard({ number, expiry, cvc }: TypedCard): TypedCard {
  const digits = digitsOf(number)
  const groups = isAmex(digits) ? /(.{0,4})(.{0,6})(.{0,5})/ : /(.{0,4})(.{0,4})(.{0,4})(.{0,4})/
  const date = digitsOf(expiry.replace(/^([2-9]|1(?=\/))/, '0$1').replace(/\/\s*20(\d\d)$/, '$1'))
  return {
    number: groups.exec(digits)?.slice(1).join(' ').trim() ?? '',
    expiry: date.length > 2 ? `${date.slice(0, 2)}/${date.slice(2, 4)}` : date,
    cvc: digitsOf(cvc).slice(0, isAmex(digits) ? 4 : 3),
  }
}

type Verdict = 'incomplete' | 'wrong' | 'fine'

export function judgeCard(card: TypedCard, today = new Date()): Record<keyof TypedCard, Verdict> {
  const digits = digitsOf(card.number)
  const judge = (isComplete: boolean, isRight: boolean) =>
    !isComplete ? 'incomplete' : isRight ? 'fine' : 'wrong'
  const [month = 0, year = 0] = card.expiry.split('/').map(Number)
  const firstDayAfter = new Date(2000 + year, month)
  return {
    number: judge(digits.length === (isAmex(digits) ? 15 : 16), hasRightCheckDigit(digits)),
    expiry: judge(card.expiry.length === 5, month >= 1 && month <= 12 && firstDayAfter > today),
    cvc: judge(card.cvc.length === (isAmex(digits) ? 4 : 3), true),
  }
}

/** No real card is ever charged from a browser: every number but the accepted one is declined. */
export function getTestOutcome({ number }: TypedCard) {
  return number === '4242 4242 4242 4242' ? 'accepted' : 'declined'
}

function hasRightCheckDigit(digits: string) {
  const sum = [...digits].reverse().reduce((sum, digit, place) => {
    const weighted = Number(digit) * (place % 2 ? 2 : 1)
    return sum + (weighted > 9 ? weighted - 9 : weighted)
  }, 0)
  return sum % 10 === 0
}

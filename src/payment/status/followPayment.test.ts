import { createFakeTransport } from '../../../testing/fakeTransport'
import { AppCache } from '#/api/client/appCache'
import { createClient } from '#/api/client/createClient'
import { reportError } from '#/reporting/reportError'
import { followPayment } from './followPayment'

jest.mock('#/reporting/reportError')
jest.mock('#/api/connectivity')

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

function answerOf(bookingStatus: string | null, paymentStatus = 'PENDING') {
  const status = bookingStatus && {
    __typename: 'PaymentStatusResponse',
    paymentStatus,
    bookingStatus,
    bookingNumber: '4711',
  }
  const payment = { __typename: 'PaymentQuery', paymentStatus: status }
  return {
    data: { user: { __typename: 'UserQueries', auth: { __typename: 'UserAuthQueries', payment } } },
  }
}

const inProgress = answerOf('BOOKING_NUMBER_GENERATED')
const created = answerOf('BOOKING_CREATED')
const after = <Answer>(time: number, answer: Answer) =>
  new Promise<Answer>((give) => setTimeout(() => give(answer), time))

type Answer = ReturnType<Parameters<typeof createFakeTransport>[0]>

/** The last answer repeats. */
function follow(answers: Answer[], { waitsForEPayment = false } = {}) {
  const { transport, requests } = createFakeTransport(
    () => answers[requests.length - 1] ?? answers.at(-1)!,
  )
  const outcomes: string[] = []
  const stop = followPayment(
    createClient({ cache: new AppCache(), transport, onRefusal() {} }),
    7,
    {
      onBookingCreated: (number) => outcomes.push(`booked ${number}`),
      onBookingCreationFailure: (status, number) => outcomes.push(`${status} ${number}`),
      ...(waitsForEPayment
        ? { onAlternativePaymentSuccessful: () => outcomes.push('e-payment') }
        : { onPaymentStatusChecksTimeoutExceeded: () => outcomes.push('time-out') }),
    },
  )
  return { requests, outcomes, stop }
}

test('it asks at once and every two seconds, through failures, until the booking exists', async () => {
  const { requests, outcomes } = follow([
    answerOf(null),
    new Error('No network'),
    answerOf('BOOKING_LOST'),
    inProgress,
    created,
  ])
  await jest.advanceTimersByTimeAsync(1999)
  expect(requests).toHaveLength(1)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(requests).toHaveLength(5)
  expect(outcomes).toEqual(['booked 4711'])
  expect(jest.mocked(reportError).mock.calls).toEqual([
    ['No network', 'PaymentStatus'],
    [expect.stringContaining('BOOKING_LOST'), 'PaymentStatus'],
  ])
})

const ePaid = answerOf('BOOKING_CREATED', 'ALTERNATIVE_PAYMENT_SUCCESSFUL')

test.each([
  ['e-payment', ePaid, true],
  ['booked 4711', ePaid, false],
  ['BOOKING_ERROR_GENERIC 4711', answerOf('BOOKING_ERROR_GENERIC'), true],
])(
  '"%s" is told once, however many slow answers say so',
  async (outcome, answer, waitsForEPayment) => {
    const { requests, outcomes } = follow([after(5000, answer)], { waitsForEPayment })
    await jest.advanceTimersByTimeAsync(60_000)
    expect(requests).toHaveLength(3)
    expect(outcomes).toEqual([outcome])
  },
)

test.each([
  ['that answer says so', inProgress, 182_000],
  ['no answer comes in ten seconds', after(195_000, created), 192_000],
])('after three minutes it asks once more, and the time is up when %s', async (_, last, end) => {
  const { outcomes } = follow([...Array(91).fill(inProgress), last])
  await jest.advanceTimersByTimeAsync(end - 1)
  expect(outcomes).toEqual([])
  await jest.advanceTimersByTimeAsync(60_000)
  expect(outcomes).toEqual(['time-out'])
})

test('a phone that has slept through the time still learns of its booking', async () => {
  const { outcomes } = follow([inProgress, new Error('No network'), created])
  jest.setSystemTime(Date.now() + 600_000)
  await jest.advanceTimersByTimeAsync(5000)
  expect(outcomes).toEqual(['booked 4711'])
})

test('without a time limit it goes on until it is stopped', async () => {
  const { requests, outcomes, stop } = follow(
    [...Array(100).fill(inProgress), after(201_000, created)],
    { waitsForEPayment: true },
  )
  await jest.advanceTimersByTimeAsync(200_500)
  stop()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(requests).toHaveLength(101)
  expect(outcomes).toEqual([])
})

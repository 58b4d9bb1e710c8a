/*
 * Checks through real GraphQL operations what can happen to a booking after its sale:
 * cancellation, a request for an invoice, the decision on an offer, and the voucher. The helper
 * `start` creates a backend and returns one function for queries and one for mutations, both
 * acting as a named user. Steps that build on each other share one backend within a test. The
 * booking numbers must exist in the world that the backend creates.
 */
import { createBackend } from '../schema'

/** Sends operations under `user.auth` to one backend, and gives what its one field answers. */
function start() {
  const backend = createBackend()
  // Takes the kind of operation first and returns the function that sends it. The alias `answer`
  // lets the result be read in the same way whatever field was asked for.
  const send = (kind: string) => async (name: string, field: string) => {
    const { data, errors } = await backend.execute({
      query: `${kind} { user { auth { answer: ${field} } } }`,
      headers: { Authorization: `Bearer session-of-${name}` },
    })
    // A refusal must therefore arrive as data, such as a status; a thrown error fails the test
    // here.
    expect(errors).toBeUndefined()
    return JSON.parse(JSON.stringify(data)).user.auth.answer
  }
  return { backend, ask: send('query'), order: send('mutation') }
}

// Runs after a failed test too, so a frozen clock does not leak into the next one.
afterEach(() => jest.useRealTimers())

const cancel = (number: string) => `cancelBooking(bookingNumber: "${number}") { status }`
const invoice = (number: string) =>
  `requestBookingInvoice(input: { bookingNumber: "${number}", name: "B", street1: "S", city: "C", zip: "1", countryId: "1" }) { status }`
const decide = (number: string, approve: boolean) =>
  `finishAnfrage(bookingNumber: "${number}", approve: ${approve}) { status }`

test('a cancellation costs what was announced, happens once and moves the booking', async () => {
  const { ask, order } = start()
  const costs = 'booking(bookingNumber: "41011005") { cancellationFee { value } refund { value } }'
  // Read before the cancellation, so that the same query afterwards can prove that fee and refund
  // did not move.
  const announced = await ask('anna', costs)
  expect(await order('anna', cancel('41011005'))).toEqual({ status: 'CANCELLED' })
  expect(await order('anna', cancel('41011005'))).toEqual({ status: 'ALREADY_CANCELLED' })
  expect(await ask('anna', costs)).toEqual(announced)
  const { items } = await ask(
    'anna',
    'bookings(input: { limit: 100, offset: 0, status: PAST_CANCELLED }) { items { bookingNumber } }',
  )
  expect(items).toContainEqual({ bookingNumber: '41011005' })
})

test('a cancellation and the request for an invoice keep their moment', async () => {
  // The clock must stop before `now` is read and the backend is created; otherwise the stored
  // moments could differ from it by milliseconds.
  jest.useFakeTimers()
  const now = new Date().toISOString()
  const { ask, order } = start()
  await order('anna', cancel('41011003'))
  await order('anna', invoice('41011002'))
  expect(await ask('anna', 'booking(bookingNumber: "41011003") { cancellationDate }')).toEqual({
    cancellationDate: now,
  })
  expect(await ask('anna', 'booking(bookingNumber: "41011002") { invoiceRequestedAt }')).toEqual({
    invoiceRequestedAt: now,
  })
})

// Each row holds a user, a field and the expected status, and gets its own backend. Ben asks for a
// booking that Anna can cancel above: to him it is simply not allowed.
test.each([
  ['ben', cancel('41011003'), 'NOT_ALLOWED'],
  ['anna', cancel('41011001'), 'NOT_ALLOWED'],
  ['anna', cancel('41013001'), 'NOT_ALLOWED'],
  ['emil', decide('41042005', true), 'NOT_FOUND'],
  ['dora', decide('41041002', true), 'IS_NOT_ANFRAGE'],
  ['dora', decide('41042004', true), 'NEED_COUNTER_OFFER_FIRST'],
  ['dora', decide('41042006', false), 'ALREADY_APPROVED'],
  ['ben', invoice('41011003'), 'ERROR'],
])('%s is refused %s', async (name, field, status) => {
  expect(await start().order(name, field)).toEqual({ status })
})

test('only its owner learns where a voucher is', async () => {
  const { ask, backend } = start()
  const voucher =
    'bookingVoucher(bookingNumber: "41013001") { success flightLiveVoucher flightPdfVoucher }'
  expect(await ask('ben', voucher)).toMatchObject({ success: false, flightLiveVoucher: null })
  // A path that ends after the customer number, without a key, leads to no page.
  expect(backend.openPage('http://localhost/vouchers/4101')).toMatchObject({ status: 404 })

  const { flightLiveVoucher, flightPdfVoucher } = await ask('anna', voucher)
  expect(backend.openPage(flightLiveVoucher)).toMatchObject({
    html: expect.stringContaining('Anna'),
  })
  const answer = backend.openPage(flightPdfVoucher)
  // Latin-1 turns every byte into one character, so the pattern can run over binary data. The `s`
  // flag lets the dots cross line breaks between the PDF's header, the name and the end marker. An
  // answer without a PDF gives `false`, which fails the match.
  expect('pdf' in answer && answer.pdf.toString('latin1')).toMatch(/^%PDF.*\(Anna .*%%EOF\n$/s)
})

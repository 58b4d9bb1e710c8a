import { getBadgeOfBooking } from './badgeOfBooking'

type State = Parameters<typeof getBadgeOfBooking>[0]

const hotel: State = {
  bookingType: 'DIRECT',
  anfrageStatus: null,
  isCancelled: false,
  isPast: false,
  qwFlight: null,
}
const flight = (status: NonNullable<State['qwFlight']>['status']) =>
  ({ bookingType: 'QW_FLIGHT', qwFlight: { status } }) as const
const inquiry = (anfrageStatus: State['anfrageStatus']) =>
  ({ bookingType: 'ANFRAGE', anfrageStatus }) as const

test.each<[Partial<State>, string | undefined]>([
  [{}, 'Confirmed'],
  [{ isPast: true }, undefined],
  [{ isPast: true, isCancelled: true }, 'Cancelled'],
  [flight('CONFIRMATION_PENDING'), 'PendingConfirmation'],
  [{ ...flight('CONFIRMATION_PENDING'), isCancelled: true }, 'Cancelled'],
  [flight('CANCELLED'), 'Cancelled'],
  [inquiry('CONFIRMED'), 'Confirmed'],
  [{ ...inquiry('CONFIRMED'), isCancelled: true }, 'CancelledInquiry'],
  [inquiry('HOTEL_CANCELLED'), 'CancelledInquiry'],
  [{ ...inquiry('USER_CANCELED'), isPast: true }, undefined],
  [inquiry('REJECTED'), 'Anfrage'],
  [inquiry(null), 'Anfrage'],
])('%j is shown as %s', (state, badge) => {
  expect(getBadgeOfBooking({ ...hotel, ...state })).toBe(badge)
})

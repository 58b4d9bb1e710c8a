import { type Booking } from './bookings/booking'
import { createBookings } from './bookings/createBookings'
import { type Day } from './days'
import { type EngineSearch } from './engine/engine'
import { createTill, type Till } from './payments/till'
import { createVacancies, type Vacancies } from './inventory/vacancies'
import { issueToken, type Mail, type OneTimeCode } from './sessions'
import { createStoredLinks, type StoredLink } from './storedLinks'
import { type User, users as sampleUsers } from './users'

/** Everything that can change while the backend runs. Cities and hotels cannot: all worlds share them. */
export interface World {
  today: Day
  campaignIsActive: boolean
  /** This world's own: a changed profile is seen in no other. */
  users: User[]
  /** Shared hotels, by the id in their links. */
  storedLinks: Map<string, StoredLink>
  /** Who has asked customer support to call. */
  awaitingCallback: Set<User>
  till: Till
  engineSearches: EngineSearch[]
  vacancies: Vacancies
  userOfSession(token: string): User | undefined
  /** Gives the token of a new session. */
  openSession(user: User): string
  /** What the links of mails and the ends of sign-ons carry. Each works once. */
  oneTimeCodes: Map<string, OneTimeCode>
  /** No mail leaves the machine: the server prints them. */
  sendMail(mail: Mail): void
  /** From now on the session's token is refused. Tells whether there was such a session. */
  endSession(token: string): boolean
  /** Opens a session of the list of users again after its end. */
  reopenSession(token: string): boolean
  bookingsOf(user: User): Booking[]
}

export function createWorld(today: Day, campaignIsActive = false): World {
  const users = sampleUsers.map((user) => structuredClone(user))
  const sessions = new Map(users.map((user) => [user.token, user]))
  const bookings = new Map<User, Booking[]>()

  return {
    today,
    campaignIsActive,
    users,
    storedLinks: createStoredLinks(today),
    awaitingCallback: new Set(),
    till: createTill(),
    engineSearches: [],
    vacancies: createVacancies(today),
    userOfSession: (token) => sessions.get(token),
    openSession(user) {
      const token = issueToken(user)
      sessions.set(token, user)
      return token
    },
    oneTimeCodes: new Map(),
    sendMail: () => {},
    endSession: (token) => sessions.delete(token),
    reopenSession(token) {
      const user = users.find((each) => each.token === token)
      if (user) sessions.set(token, user)
      return user !== undefined
    },
    bookingsOf(user) {
      let booked = bookings.get(user)
      if (!booked) {
        booked = createBookings(user, today)
        bookings.set(user, booked)
      }
      return booked
    },
  }
}

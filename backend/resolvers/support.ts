import { type Answers } from '../joinAnswers'
import { refusal } from '../refusal'
import { type Request } from '../request'
import { dayOfIsoDate, midnight } from '../world/days'

/** As the question or the last name, it lets the order fail. */
const failingText = 'outage'

export const supportAnswers = {
  /** Nobody is there to read it. */
  userContactForm({ input }: { input: Message }) {
    const { firstName, lastName, email, question = '' } = input
    const hasSender = firstName.trim() && lastName.trim() && /^.+@\S+$/.test(email.trim())
    const isTaken = hasSender && question.length <= 2000 && question !== failingText
    return { status: isTaken ? 'OK' : 'ERROR' }
  },

  userRequestCallbackForm({ input }: { input: Callback }, { user, world }: Request) {
    if (!user) throw refusal('NOT_AUTHORIZED', 'This needs a valid session.')
    if (!/^\d{4}-\d\d-\d\dT(09|1[0-6]):[03]0$/.test(input.date)) {
      throw refusal('BAD_USER_INPUT', 'The date must be a half hour from 09:00 to 16:30.')
    }
    const day = dayOfIsoDate(input.date)
    const isOpen = day >= world.today && ![0, 6].includes(midnight(day).getUTCDay())
    if (!isOpen || input.name.endsWith(` ${failingText}`)) return 'UNKNOWN_ERROR'
    if (world.awaitingCallback.has(user)) return 'CALLBACK_ALREADY_EXISTS'
    world.awaitingCallback.add(user)
    return 'OK'
  },
} satisfies Answers

interface Message {
  firstName: string
  lastName: string
  email: string
  question?: string
}

interface Callback {
  name: string
  date: string
}

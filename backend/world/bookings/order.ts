import { type Day } from '../days'
import { type Random } from '../random'
import { type User } from '../users'
import { type Booking } from './booking'

/** A booking before it has its number. */
export type Order = Omit<Booking, 'number' | 'user' | 'cancelledOn' | 'cancelledAt'>

export interface Trip {
  user: User
  today: Day
  random: Random
}

export const wishes = [
  'We would love a quiet room on a high floor.',
  'We arrive late in the evening. Please keep the room for us.',
  'Could you put a cot into the room?',
  'One of us is allergic to nuts.',
]

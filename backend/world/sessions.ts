import { randomBytes } from 'node:crypto'
import { type User } from './users'

export interface Mail {
  to: string
  subject: string
  link: string
}

export interface OneTimeCode {
  purpose: 'sign-on' | 'new password'
  user: User
}

/** It has the form of a JSON Web Token. In place of a signature stands chance: sessions are looked up. */
export function issueToken(user: User) {
  const payload = {
    firstName: user.primaryAddress?.firstName ?? '',
    lastName: user.primaryAddress?.lastName ?? '',
    iss: 'voyaro',
    iat: Math.floor(Date.now() / 1000),
    userId: user.customerNumber,
    hasCashback: user.hasCashbackConnection,
    locale: user.locale,
    currency: user.currency,
  }
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url')
  return [encode({ alg: 'HS256', typ: 'JWT' }), encode(payload), randomText()].join('.')
}

export function randomText() {
  return randomBytes(24).toString('base64url')
}

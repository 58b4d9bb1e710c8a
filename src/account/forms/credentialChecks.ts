import { type IntlShape } from 'react-intl'
import { localize, type MessageDescriptor } from '#/i18n/localization'
import { isEmptyString } from '#/ui/isEmptyString'
import { isValidEmail } from '../isValidEmail'

// Each screen has its own texts for the same faults. All checks overlook blanks around an entry.

type Texts<Name extends string> = Record<Name | 'requiredField', MessageDescriptor>

export function checkRequired(text: string, formatter: IntlShape, texts: Texts<never>) {
  return isEmptyString(text) && localize(formatter, texts.requiredField)
}

export function checkEmail(email: string, formatter: IntlShape, texts: Texts<'invalidEmail'>) {
  return (
    checkRequired(email, formatter, texts) ||
    (!isValidEmail(email.trim()) && localize(formatter, texts.invalidEmail))
  )
}

export function checkConfirmation(
  [password, confirmation]: [string, string],
  formatter: IntlShape,
  texts: Texts<'passwordsAreDifferent'>,
) {
  const differs = !isEmptyString(password) && password.trim() !== confirmation.trim()
  return (
    checkRequired(confirmation, formatter, texts) ||
    (differs && localize(formatter, texts.passwordsAreDifferent))
  )
}

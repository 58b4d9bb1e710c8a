import { type IntlShape } from 'react-intl'
import { localize } from '#/i18n/localization'
import { toValidators } from '#/ui/forms/validators'
import { contactValidators } from '../contactValidators'
import { passwordValidators } from '../forms/passwordValidators'
import { messages as accountMessages } from '../messages'
import { messages } from './messages'

export type RegisterFormFields = {
  email: string
  password: string
  confirmPassword: string
  termsAccepted: boolean
}

export function validateFormFields(
  { email, password, confirmPassword, termsAccepted }: RegisterFormFields,
  formatter: IntlShape,
) {
  const { required, confirmation } = passwordValidators(formatter, messages)
  return toValidators({
    email: contactValidators(formatter, messages).email(email),
    password: required(password),
    confirmPassword: confirmation(confirmPassword, password),
    termsAccepted: !termsAccepted && localize(formatter, accountMessages.pleaseAcceptTerms),
  })
}

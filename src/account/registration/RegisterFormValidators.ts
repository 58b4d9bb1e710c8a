import { type IntlShape } from 'react-intl'
import { localize } from '#/i18n/localization'
import { toValidators } from '#/ui/forms/validators'
import { checkConfirmation, checkEmail, checkRequired } from '../forms/credentialChecks'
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
  return toValidators({
    email: checkEmail(email, formatter, messages),
    password: checkRequired(password, formatter, messages),
    confirmPassword: checkConfirmation([password, confirmPassword], formatter, messages),
    termsAccepted: !termsAccepted && localize(formatter, accountMessages.pleaseAcceptTerms),
  })
}

import { type IntlShape } from 'react-intl'
import { localize, type MessageDescriptor } from '#/i18n/localization'
import { type FieldError, requiredWith } from '#/ui/forms/validators'
import { isEmptyString } from '#/ui/isEmptyString'

/** A new password and its repetition. Blanks count: the backend keeps them as they were typed. */
export function passwordValidators(
  formatter: IntlShape,
  texts: Record<'requiredField' | 'passwordsAreDifferent', MessageDescriptor>,
) {
  const required = requiredWith(localize(formatter, texts.requiredField))

  const confirmation = (repeated: string, password: string): FieldError => {
    const differs = !isEmptyString(password) && password !== repeated
    return required(repeated) || (differs && localize(formatter, texts.passwordsAreDifferent))
  }

  return { required, confirmation }
}

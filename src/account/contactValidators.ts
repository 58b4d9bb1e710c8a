import { type IntlShape } from 'react-intl'
import { localize, type MessageDescriptor } from '#/i18n/localization'
import { type FieldError, requiredWith } from '#/ui/forms/validators'
import { isValidEmail } from './isValidEmail'

/**
 * The rules for the details of a person. Each form has its own words for what they find. Blanks around
 * an entry never count.
 */
export function contactValidators(
  formatter: IntlShape,
  texts: Record<'requiredField' | 'invalidEmail', MessageDescriptor>,
) {
  const requiredText = localize(formatter, texts.requiredField)
  const required = requiredWith(requiredText)

  /** A calling code and a digit or two are no number yet. */
  const phone = (text: string): FieldError => text.trim().length <= 5 && requiredText

  const email = (text: string): FieldError =>
    required(text) || (!isValidEmail(text.trim()) && localize(formatter, texts.invalidEmail))

  /** An address and its repetition are compared only when each is right by itself. */
  const emailPair = (address: string, repeated: string, differentText: string) => {
    const errors = [email(address), email(repeated)] as const
    const areDifferent = !errors[0] && !errors[1] && address.trim() !== repeated.trim()
    return areDifferent ? ([differentText, differentText] as const) : errors
  }

  return { required, phone, email, emailPair }
}

import { type FieldError } from '#/ui/forms/validators'
import { isEmptyString } from '#/ui/isEmptyString'
import { isValidEmail } from './isValidEmail'

/** The rules for the details of a person. Each form has its own words for what they find. */
export function contactValidators(texts: { required: string; invalidEmail: string }) {
  const required = (text: string): FieldError => isEmptyString(text) && texts.required

  /** A calling code and a digit or two are no number yet. */
  const phone = (text: string): FieldError => text.trim().length <= 5 && texts.required

  const email = (text: string): FieldError =>
    required(text) || (!isValidEmail(text.trim()) && texts.invalidEmail)

  /** An address and its repetition are compared only when each is right by itself. */
  const emailPair = (address: string, repeated: string, differentText: string) => {
    const errors = [email(address), email(repeated)] as const
    const areDifferent = !errors[0] && !errors[1] && address.trim() !== repeated.trim()
    return areDifferent ? ([differentText, differentText] as const) : errors
  }

  return { required, phone, email, emailPair }
}

import { useCheckoutFormSetters, useCheckoutFormValue } from '#/rooms/form/checkout'
import { withoutError } from '#/ui/forms/validators'
import { type ValidatorsProps } from '../form/checkoutFormValidators'

/** A check box of the form, with the verdict on it. */
export function useConsent(
  name: 'termsAccepted' | 'noCbAndPjTermsAccepted',
  { validators, setValidators }: ValidatorsProps,
) {
  const isGiven = useCheckoutFormValue((fields) => fields[name])
  const { setterOf } = useCheckoutFormSetters()
  const toggle = () => {
    setterOf(name)(!isGiven)
    if (validators[name].hasError) setValidators(withoutError(validators, name))
  }
  return { isGiven, toggle, ...validators[name] }
}

import { useEffect } from 'react'
import { useCountriesQuery } from '#/account/CountriesQuery'
import { useCheckout } from '#/rooms/form/checkout'
import { checkoutFormSetters } from '#/rooms/form/checkoutFormFields'

/**
 * While no billing country is chosen, the contact person's is taken. The price is asked for with it: were
 * it only known once the card's fields show, the whole form would have to wait for the price again.
 */
export function useBillingCountry() {
  const { form } = useCheckout()
  const result = useCountriesQuery()
  const countries = result.state === 'data' ? result.data.countries : undefined

  useEffect(() => {
    const { billingCountry, country } = form()
    const suggestion = countries?.find(({ id }) => String(id) === country)?.iso2
    if (!billingCountry && suggestion) checkoutFormSetters(form).setBillingCountry(suggestion)
  }, [form, countries])
}

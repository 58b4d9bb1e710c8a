import { useLocalize } from '#/i18n/localization'
import { restartApp } from '#/platform/start/restart'
import { setCurrency } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { messages } from '../settings/messages'
import { useAvailableCurrenciesQuery } from './AvailableCurrenciesQuery'
import { ChoicesPage } from './ChoicesPage'

/** The currency of this device, until the next login brings that of the profile. */
export default function AppCurrencyScreen() {
  const localize = useLocalize()
  const [{ currency }] = useUser()
  return (
    <ChoicesPage
      title={localize(messages.currency)}
      offer={useAvailableCurrenciesQuery()}
      choicesOf={({ configuration }) =>
        configuration.availableCurrencies.map(({ code, displayName }) => ({
          key: code,
          name: displayName,
          sign: code,
          isSelected: code === currency,
          choose: () => setCurrency(code, restartApp),
        }))
      }
      testID="AppCurrency.container"
    />
  )
}

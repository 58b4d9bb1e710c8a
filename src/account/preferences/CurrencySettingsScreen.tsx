import { useState } from 'react'
import { QueryView } from '#/api/QueryView'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { restartApp } from '#/platform/start/restart'
import { setCurrency } from '#/session/storageItems'
import { FormSelect } from '#/ui/forms/FormSelect'
import { sortByText } from '#/ui/sortByText'
import { throwIfRefused } from '../forms/throwIfRefused'
import { usePersonalInfoGetQuery } from '../PersonalInfoGetQuery'
import { SettingsPage } from '../settings/SettingsPage'
import { type CurrencyType, useAvailableCurrenciesQuery } from './AvailableCurrenciesQuery'
import { messages } from './messages'
import { useUpdatePreferredCurrency } from './UpdatePreferredCurrency'
import { useSaveButton } from './useSaveButton'

/**
 * The currency of the profile. Once it is saved, the app starts anew in it. If the page was closed by
 * then, it comes with the next login.
 */
export default function CurrencySettingsScreen() {
  const localize = useLocalize()
  const profile = usePersonalInfoGetQuery()
  const offer = useAvailableCurrenciesQuery()

  return (
    <SettingsPage
      title={localize(messages.currencySectionTitle)}
      subtitle={localize(messages.currencySectionSubtitle)}
      testID="CurrencySettingsScreen.container"
    >
      <QueryView result={profile}>
        {({ user }) => (
          <QueryView result={offer}>
            {({ configuration }) => (
              <CurrencySelector
                preferredCurrency={user.auth.current.preferredCurrency.currency}
                availableCurrencies={configuration.availableCurrencies}
              />
            )}
          </QueryView>
        )}
      </QueryView>
    </SettingsPage>
  )
}

interface SelectorProps {
  preferredCurrency: CurrencyType['currency']
  availableCurrencies: CurrencyType[]
}

function CurrencySelector({ preferredCurrency, availableCurrencies }: SelectorProps) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // The profile's currency may be one that is no longer offered.
  const [chosen, setChosen] = useState(() =>
    availableCurrencies.find(({ currency }) => currency === preferredCurrency),
  )
  const [isMissed, setIsMissed] = useState(false)
  const [updatePreferredCurrency] = useUpdatePreferredCurrency()
  const { send, isSending } = useOrder()

  useSaveButton(messages.saveCurrency, isSending, () => {
    if (!chosen?.code) return setIsMissed(true)
    void send({
      context: 'CurrencySelector',
      async run() {
        const answer = await updatePreferredCurrency({ currency: chosen.currency })
        if (answer) throwIfRefused(answer.user.auth.setPreferredCurrency)
        return answer
      },
      endsInFront: true,
      onDone() {
        // Every request sends the stored currency: it changes with the screens, not before.
        setCurrency(chosen.code, restartApp)
        navigate('AccountSettings')
      },
    })
  })

  return (
    <FormSelect
      label={localize(messages.currency)}
      isRequired
      isValid={!isMissed || !!chosen?.code}
      items={sortByText(availableCurrencies, ({ displayName }) => displayName).map(
        ({ code, displayName }) => ({ key: code, label: `${displayName} - ${code}` }),
      )}
      value={chosen?.code}
      onValueChange={(key) => setChosen(availableCurrencies.find(({ code }) => code === key))}
      testIDSuffix="currency"
    />
  )
}

import { useState } from 'react'
import { QueryView } from '#/api/QueryView'
import { useOrder } from '#/api/useOrder'
import { type Language, valueToEnum } from '#/i18n/languages'
import { useLocalize } from '#/i18n/localization'
import { restartApp } from '#/platform/start/restart'
import { setLanguage } from '#/session/storageItems'
import { FormSelect } from '#/ui/forms/FormSelect'
import { sortByText } from '#/ui/sortByText'
import { throwIfRefused } from '../forms/throwIfRefused'
import { usePersonalInfoGetQuery } from '../PersonalInfoGetQuery'
import { SettingsPage } from '../settings/SettingsPage'
import { type LocaleType, useAvailableLocalesQuery } from './AvailableLocalesQuery'
import { messages } from './messages'
import { useUpdateLocale } from './UpdateLocale'
import { useSaveButton } from './useSaveButton'

/** The language of the profile. Once it is saved, the app starts anew in it, unless the page was closed. */
export default function LanguageSettingsScreen() {
  const localize = useLocalize()
  const profile = usePersonalInfoGetQuery()
  const offer = useAvailableLocalesQuery()

  return (
    <SettingsPage
      title={localize(messages.languageSectionTitle)}
      subtitle={localize(messages.languageSectionSubtitle)}
      testID="LanguageSettingsScreen.container"
    >
      <QueryView result={profile}>
        {({ user }) => (
          <QueryView result={offer}>
            {({ configuration }) => (
              <LanguageSelector
                preferredLocale={user.auth.current.locale}
                availableLocales={configuration.availableLocales}
              />
            )}
          </QueryView>
        )}
      </QueryView>
    </SettingsPage>
  )
}

interface SelectorProps {
  preferredLocale: Language
  availableLocales: LocaleType[]
}

function LanguageSelector({ preferredLocale, availableLocales }: SelectorProps) {
  const localize = useLocalize()
  const [locale, setLocale] = useState(preferredLocale)
  const [updateLocale] = useUpdateLocale()
  const { send, isSending } = useOrder()

  useSaveButton(
    messages.saveLanguage,
    isSending,
    () =>
      void send({
        context: 'LanguageSelector',
        async run() {
          const answer = await updateLocale({ locale })
          if (answer) throwIfRefused(answer.user.auth.setLocale)
          return answer
        },
        endsInFront: true,
        onDone: () => setLanguage(locale, restartApp),
      }),
  )

  return (
    <FormSelect
      label={localize(messages.language)}
      isRequired
      items={sortByText(availableLocales, ({ name }) => name).map(({ locale, name }) => ({
        key: locale,
        label: name,
      }))}
      value={locale}
      onValueChange={(key) => setLocale(valueToEnum(key))}
      testIDSuffix="language"
    />
  )
}

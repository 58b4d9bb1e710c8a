import { valueToEnum } from '#/i18n/languages'
import { useLocalize } from '#/i18n/localization'
import { restartApp } from '#/platform/start/restart'
import { setLanguage } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { CountryFlag } from '../CountryFlag'
import { messages } from '../settings/messages'
import { useAvailableLocalesQuery } from './AvailableLocalesQuery'
import { ChoicesPage } from './ChoicesPage'

/** The language of this device. The profile learns nothing of it. */
export default function AppLanguageScreen() {
  const localize = useLocalize()
  const [{ language }] = useUser()
  return (
    <ChoicesPage
      title={localize(messages.language)}
      offer={useAvailableLocalesQuery()}
      choicesOf={({ configuration }) =>
        configuration.availableLocales.map(({ name, locale, languageTag }) => ({
          key: languageTag,
          name,
          sign: <CountryFlag country={locale.slice(-2)} />,
          isSelected: locale === valueToEnum(language),
          choose: () => setLanguage(locale, restartApp),
        }))
      }
      testID="AppLanguage.container"
    />
  )
}

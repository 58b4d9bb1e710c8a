import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  languageSectionTitle: {
    id: 'UserSettingsPageLocale.languageSectionTitle',
    defaultMessage: 'Language Settings',
  },
  languageSectionSubtitle: {
    id: 'UserSettingsPageLocale.languageSectionSubtitle',
    defaultMessage: 'Please select your preferred language.',
  },
  language: { id: 'UserSettingsPageLocale.language', defaultMessage: 'Language' },
  saveLanguage: { id: 'app.LanguageSelectorSettings.save', defaultMessage: 'Save' },
  currencySectionTitle: {
    id: 'UserSettingsPageLocale.currencySectionTitle',
    defaultMessage: 'Currency Settings',
  },
  currencySectionSubtitle: {
    id: 'UserSettingsPageLocale.currencySectionSubtitle',
    defaultMessage: 'Please select your preferred currency.',
  },
  currency: { id: 'UserSettingsPageLocale.currency', defaultMessage: 'Currency' },
  saveCurrency: { id: 'CurrencySelectorSettings.save', defaultMessage: 'Save' },
} satisfies Record<string, MessageDescriptor>

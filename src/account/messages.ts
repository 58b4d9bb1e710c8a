import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  country: { id: 'UserSettingsPageLocale.country', defaultMessage: 'Country' },
} satisfies Record<string, MessageDescriptor>

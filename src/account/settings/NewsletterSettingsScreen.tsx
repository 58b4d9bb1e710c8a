/*
 * Shows a title and an introduction to the newsletter; it has no controls and loads nothing.
 */
import { useLocalize } from '#/i18n/localization'
import { messages } from './messages'
import { SettingsPage } from './SettingsPage'

export default function NewsletterSettingsScreen() {
  const localize = useLocalize()
  return (
    <SettingsPage
      title={localize(messages.newsletterSectionTitle)}
      subtitle={localize(messages.newsletterSectionSubtitle)}
      testID="NewsletterSettingsScreen.container"
    />
  )
}

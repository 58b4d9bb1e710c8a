import { type MessageDescriptor } from '../../i18n/localization'

export const messages = {
  errorRequiredField: {
    id: 'ValidatedForm.errorRequiredField',
    defaultMessage: 'This field is required.',
  },
  showPassword: { id: 'CustomTextInput.showPassword', defaultMessage: 'Show' },
  hidePassword: { id: 'CustomTextInput.hidePassword', defaultMessage: 'Hide' },
  cancel: { id: 'UserSettingsPageLocale.cancel', defaultMessage: 'Cancel' },
  search: { id: 'FormSelect.search', defaultMessage: 'Search' },
  nothingFound: { id: 'FormSelect.nothingFound', defaultMessage: 'Nothing found' },
} satisfies Record<string, MessageDescriptor>

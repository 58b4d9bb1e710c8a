/*
 * Names the texts that form controls look up, each by an id and an English default.
 * `useFieldCheck`, for one, takes `errorRequiredField` for a blank field or one without a message
 * from the form.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * `satisfies` checks the shape of each entry but keeps the exact keys, so a mistyped key fails to
 * compile.
 */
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
  decrement: { id: 'app.NumberSelector.decrement', defaultMessage: '{label}: one less' },
  increment: { id: 'app.NumberSelector.increment', defaultMessage: '{label}: one more' },
} satisfies Record<string, MessageDescriptor>

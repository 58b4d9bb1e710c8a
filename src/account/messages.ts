import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  country: { id: 'UserSettingsPageLocale.country', defaultMessage: 'Country' },
  entriesRestored: {
    id: 'app.RestoredNotice.text',
    defaultMessage: 'We have kept your entries: please check them and try again.',
  },

  terms1: {
    id: 'LoginForm.terms1',
    defaultMessage: 'By creating an Account or logging in you agree to our',
  },
  terms2: { id: 'LoginForm.terms2', defaultMessage: 'Terms and Conditions' },
  terms3: { id: 'LoginForm.terms3', defaultMessage: 'and' },
  terms4: { id: 'LoginForm.terms4', defaultMessage: 'Privacy Policy' },
  terms5: { id: 'LoginForm.terms5', defaultMessage: '.' },
  bookingTerms1: {
    id: 'app.CheckoutDirectPageForm.terms1',
    defaultMessage:
      "By selecting to complete this booking, I acknowledge that I have read and accept the property's rules and restrictions as well as the",
  },
  bookingTerms2: {
    id: 'app.CheckoutDirectPageForm.terms2',
    defaultMessage: 'general terms and conditions',
  },
  bookingTerms3: { id: 'app.CheckoutDirectPageForm.terms3', defaultMessage: 'and' },
  bookingTerms4: { id: 'app.CheckoutDirectPageForm.terms4', defaultMessage: 'privacy policy' },
  bookingTerms5: {
    id: 'app.CheckoutDirectPageForm.terms5',
    defaultMessage: 'of Voyaro. Furthermore, I acknowledge that I am at least 18 years or older.',
  },
  pleaseAcceptTerms: {
    id: 'RegisterHotelDirectPage.pleaseAcceptTerms',
    defaultMessage: 'Please accept our Terms and Conditions and Privacy Policy to proceed.',
  },
} satisfies Record<string, MessageDescriptor>

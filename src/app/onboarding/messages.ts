import { type MessageDescriptor } from '#/i18n/localization'

const subtitle = 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.'

export const messages = {
  slide1Title: {
    id: 'app.Onboarding.slide1.title',
    defaultMessage: 'Suche aus einer großen Auswahl an Hotel Partnern',
  },
  slide1Subtitle: { id: 'app.Onboarding.slide1.subtitle', defaultMessage: subtitle },
  slide2Title: { id: 'app.Onboarding.slide2.title', defaultMessage: 'Cashback erhalten' },
  slide2Subtitle: { id: 'app.Onboarding.slide2.subtitle', defaultMessage: subtitle },
  slide3Title: {
    id: 'app.Onboarding.slide3.title',
    defaultMessage: 'Loyalty Programm:\nNivolets erhalten',
  },
  slide3Subtitle: { id: 'app.Onboarding.slide3.subtitle', defaultMessage: subtitle },
  slide4Title: { id: 'app.Onboarding.slide4.title', defaultMessage: 'Cashback ausbezahlen' },
  slide4Subtitle: { id: 'app.Onboarding.slide4.subtitle', defaultMessage: subtitle },
  continueButton: { id: 'app.Onboarding.continue', defaultMessage: 'Continue' },
  skipButton: { id: 'app.Onboarding.skip', defaultMessage: 'Skip' },
} satisfies Record<string, MessageDescriptor>

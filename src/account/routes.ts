import { type MessageDescriptor } from '#/i18n/localization'
import { type HeaderRightParameters } from '#/navigation/headerParameters'

/** The place that the user comes back to after logging in, registering or connecting. */
export type AuthenticationReferer =
  | 'none'
  | 'bookings'
  | 'hotelDetailsScreen'
  | 'contactOptions'
  | 'aurelisAccommodations'
  | 'transportSearch'
  | 'verifyAvailability'

interface AuthenticationParameters {
  referer?: AuthenticationReferer
}

/** `headerRight` fills the right end of the header; without it a text button stands there. */
export interface SettingsHeaderParameters extends HeaderRightParameters {
  headerRightIntlText?: MessageDescriptor
  onHeaderRightPress?: () => void
}

declare module '#/navigation/routes' {
  interface Routes {
    Account: undefined
    AccountSettings: undefined
    PersonalInfoSettings: undefined
    EmailSettings: undefined
    PasswordSettings: undefined
    CashbackSettings: undefined
    NewsletterSettings: SettingsHeaderParameters
    LanguageSettings: SettingsHeaderParameters
    CurrencySettings: SettingsHeaderParameters
    AppLanguage: undefined
    AppCurrency: undefined
    LoginOrRegister: AuthenticationParameters
    Login: AuthenticationParameters & { email?: string }
    LoginCashback: AuthenticationParameters
    LoginAurelis: AuthenticationParameters
    LoginConfirmation: AuthenticationParameters
    Register: AuthenticationParameters & { email?: string }
    RegisterCashback: AuthenticationParameters
    RegistrationConfirmationScreen: AuthenticationParameters
    RegisterThankYou: undefined
    ResetPassword: undefined
    ResetPasswordConfirmation: { email?: string }
    CashbackAuth: AuthenticationParameters
    CashbackConnected: AuthenticationParameters
  }
}

/*
 * Adds the account screens to the app's `Routes` interface by declaration merging, so that each
 * name is tied to the parameters its screen takes. Routes marked `undefined` take none. The login
 * and registration routes share the referer, which is passed from screen to screen.
 */
import { type HeaderRightParameters } from '#/navigation/headerParameters'

/** The place that the user comes back to after logging in, registering or connecting. */
type AuthenticationReferer =
  | 'none'
  | 'bookings'
  | 'hotelDetailsScreen'
  | 'contactOptions'
  | 'aurelisAccommodations'
  | 'transportSearch'
  | 'verifyAvailability'

interface AuthenticationParameters {
  /**
   * Optional, so a screen can also be opened without saying where the user came from, as the
   * account tab does.
   */
  referer?: AuthenticationReferer
}

declare module '#/navigation/routes' {
  interface Routes {
    Account: undefined
    AccountSettings: undefined
    PersonalInfoSettings: undefined
    EmailSettings: undefined
    PasswordSettings: undefined
    CashbackSettings: undefined
    NewsletterSettings: undefined
    LanguageSettings: HeaderRightParameters
    CurrencySettings: HeaderRightParameters
    AppLanguage: undefined
    AppCurrency: undefined
    LoginOrRegister: AuthenticationParameters
    Login: AuthenticationParameters & { email?: string }
    LoginCashback: AuthenticationParameters
    LoginAurelis: AuthenticationParameters
    LoginConfirmation: AuthenticationParameters
    /**
     * With an email given, the registration form shows no field for it.
     */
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

/**
 * Every route of the app with the parameters that its screen reads; `undefined` for a screen that
 * reads none. Each feature declares its own in its `routes.ts`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Routes {}

export type RouteName = keyof Routes

/** The tabs, each with the routes that open inside it. All other routes open above the tabs. */
export const tabRoutes = {
  SearchNavigator: [
    'Home',
    'SearchSuggestions',
    'HotelSearch',
    'TransportSearch',
    'DealsSearch',
    'Aurelis',
    'AurelisAccommodations',
  ],
  BookingsNavigator: ['Bookings', 'BookingConfirmation'],
  AccountNavigator: [
    'Account',
    'AccountSettings',
    'PersonalInfoSettings',
    'EmailSettings',
    'PasswordSettings',
    'CashbackSettings',
    'NewsletterSettings',
    'LanguageSettings',
    'CurrencySettings',
    'AppLanguage',
    'AppCurrency',
  ],
  MoreNavigator: [
    'More',
    'StaticContent',
    'AboutCashback',
    'Faq',
    'FaqCategory',
    'FaqContent',
    'Careers',
    'Aurelis',
    'AurelisAccommodations',
  ],
} as const satisfies Record<string, readonly RouteName[]>

export type TabName = keyof typeof tabRoutes
export type TabRouteName<Tab extends TabName = TabName> = (typeof tabRoutes)[Tab][number]
export type MainRouteName = Exclude<RouteName, TabRouteName>

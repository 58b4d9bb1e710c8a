import { createNativeStackNavigator } from '@react-navigation/native-stack'
import HomeScreen from '#/home/HomeScreen'
import { type TabName, type TabRouteName } from '#/navigation/routes'
import { screen } from './screen'
import { screenLayout } from './ScreenFailure'
import { cleanButton, noHeader, noSwipeBack, settingsHeader, stackDefaults } from './stackOptions'

type ScreensOf<Tab extends TabName> = Record<TabRouteName<Tab>, object>

export const searchStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: stackDefaults,
  screens: {
    Home: { screen: HomeScreen, options: noHeader },
    SearchSuggestions: screen(
      () => require('#/search/suggestions/SearchSuggestionsScreen'),
      cleanButton,
    ),
    HotelSearch: screen(() => require('#/search/HotelSearchScreen'), cleanButton),
    TransportSearch: screen(() => require('#/transport/form/TransportSearchScreen'), cleanButton),
    DealsSearch: screen(() => require('#/home/deals/page/DealsSearchScreen'), noHeader),
    Aurelis: screen(() => require('#/club/presentation/AurelisScreen'), noHeader),
    AurelisAccommodations: screen(
      () => require('#/club/landing/AurelisAccommodationsScreen'),
      noHeader,
    ),
  } satisfies ScreensOf<'SearchNavigator'>,
})

export const bookingsStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: stackDefaults,
  screens: {
    Bookings: screen(() => require('#/bookings/list/BookingsScreen'), noHeader),
    BookingConfirmation: {
      ...screen(() => require('#/bookings/confirmation/BookingConfirmationScreen'), {
        ...noHeader,
        ...noSwipeBack,
      }),
      // The confirmation of an earlier purchase can still be open: nothing of it may pass to the next.
      getId: ({ params }: { params?: object }) => JSON.stringify(params),
    },
  } satisfies ScreensOf<'BookingsNavigator'>,
})

export const accountStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: stackDefaults,
  screens: {
    Account: screen(() => require('#/account/settings/AccountScreen'), noHeader),
    AccountSettings: screen(() => require('#/account/settings/AccountSettingsScreen')),
    PersonalInfoSettings: screen(
      () => require('#/account/profile/PersonalInfoSettingsScreen'),
      noHeader,
    ),
    EmailSettings: screen(() => require('#/account/settings/EmailSettingsScreen')),
    PasswordSettings: screen(() => require('#/account/settings/PasswordSettingsScreen'), noHeader),
    CashbackSettings: screen(() => require('#/account/settings/CashbackSettingsScreen')),
    NewsletterSettings: screen(() => require('#/account/settings/NewsletterSettingsScreen')),
    LanguageSettings: screen(
      () => require('#/account/preferences/LanguageSettingsScreen'),
      settingsHeader,
    ),
    CurrencySettings: screen(
      () => require('#/account/preferences/CurrencySettingsScreen'),
      settingsHeader,
    ),
    AppLanguage: screen(() => require('#/account/preferences/AppLanguageScreen'), noHeader),
    AppCurrency: screen(() => require('#/account/preferences/AppCurrencyScreen'), noHeader),
  } satisfies ScreensOf<'AccountNavigator'>,
})

export const moreStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: { ...stackDefaults, ...noHeader },
  screens: {
    More: screen(() => require('#/support/more/MoreScreen')),
    StaticContent: screen(() => require('#/support/staticContent/StaticContentScreen')),
    AboutCashback: screen(() => require('#/support/cashback/AboutCashbackScreen')),
    Faq: screen(() => require('#/support/faq/FaqScreen')),
    FaqCategory: screen(() => require('#/support/faq/FaqCategoryScreen')),
    FaqContent: screen(() => require('#/support/faq/FaqContentScreen')),
    Careers: screen(() => require('#/support/careers/CareersScreen')),
    Aurelis: screen(() => require('#/club/presentation/AurelisScreen'), noHeader),
    AurelisAccommodations: screen(
      () => require('#/club/landing/AurelisAccommodationsScreen'),
      noHeader,
    ),
  } satisfies ScreensOf<'MoreNavigator'>,
})

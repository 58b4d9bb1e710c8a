import { createNativeStackNavigator } from '@react-navigation/native-stack'
import HomeScreen from '#/home/HomeScreen'
import { type TabName, type TabRouteName } from '#/navigation/routes'
import { loadBookingConfirmation } from './paymentScreens'
import { loadClubAccommodations, loadClubPage } from './clubScreens'
import { loadBookings } from './bookingScreens'
import { screen } from './screen'
import { screenLayout } from './ScreenFailure'
import { loadDealsSearch, loadHotelSearch, loadSuggestions } from './searchScreens'
import { cleanButton, noHeader, noSwipeBack, settingsHeader, stackDefaults } from './stackOptions'
import {
  loadAboutCashback,
  loadFaq,
  loadFaqCategory,
  loadFaqContent,
  loadMore,
} from './supportScreens'
import { loadTransportSearch } from './transportScreens'

type ScreensOf<Tab extends TabName> = Record<TabRouteName<Tab>, object>

export const searchStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: stackDefaults,
  screens: {
    // It comes with the tabs, which are fetched while the gate shows: nobody waits for it.
    Home: { screen: HomeScreen, options: noHeader },
    SearchSuggestions: screen(loadSuggestions, cleanButton),
    HotelSearch: screen(loadHotelSearch, cleanButton),
    TransportSearch: screen(loadTransportSearch, cleanButton),
    DealsSearch: screen(loadDealsSearch, noHeader),
    Aurelis: screen(loadClubPage, noHeader),
    AurelisAccommodations: screen(loadClubAccommodations, noHeader),
  } satisfies ScreensOf<'SearchNavigator'>,
})

export const bookingsStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: stackDefaults,
  screens: {
    Bookings: screen(loadBookings, noHeader),
    BookingConfirmation: {
      ...screen(loadBookingConfirmation, {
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
    Account: screen(() => import('#/account/settings/AccountScreen'), noHeader),
    AccountSettings: screen(() => import('#/account/settings/AccountSettingsScreen')),
    PersonalInfoSettings: screen(
      () => import('#/account/profile/PersonalInfoSettingsScreen'),
      noHeader,
    ),
    EmailSettings: screen(() => import('#/account/settings/EmailSettingsScreen')),
    PasswordSettings: screen(() => import('#/account/settings/PasswordSettingsScreen'), noHeader),
    CashbackSettings: screen(() => import('#/account/settings/CashbackSettingsScreen')),
    NewsletterSettings: screen(() => import('#/account/settings/NewsletterSettingsScreen')),
    LanguageSettings: screen(
      () => import('#/account/preferences/LanguageSettingsScreen'),
      settingsHeader,
    ),
    CurrencySettings: screen(
      () => import('#/account/preferences/CurrencySettingsScreen'),
      settingsHeader,
    ),
    AppLanguage: screen(() => import('#/account/preferences/AppLanguageScreen'), noHeader),
    AppCurrency: screen(() => import('#/account/preferences/AppCurrencyScreen'), noHeader),
  } satisfies ScreensOf<'AccountNavigator'>,
})

export const moreStack = createNativeStackNavigator({
  screenLayout,
  screenOptions: { ...stackDefaults, ...noHeader },
  screens: {
    More: screen(loadMore),
    StaticContent: screen(() => import('#/support/staticContent/StaticContentScreen')),
    AboutCashback: screen(loadAboutCashback),
    Faq: screen(loadFaq),
    FaqCategory: screen(loadFaqCategory),
    FaqContent: screen(loadFaqContent),
    Careers: screen(() => import('#/support/careers/CareersScreen')),
    Aurelis: screen(loadClubPage, noHeader),
    AurelisAccommodations: screen(loadClubAccommodations, noHeader),
  } satisfies ScreensOf<'MoreNavigator'>,
})

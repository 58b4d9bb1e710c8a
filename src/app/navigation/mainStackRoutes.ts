import { type MainRouteName } from '#/navigation/routes'
import { planned, screen } from './screen'
import {
  loadDateRangePicker,
  loadGuestsSelector,
  loadHotelSearch,
  loadMealTypeSelector,
  loadResultFilters,
  loadResults,
  loadSuggestions,
} from './searchScreens'
import { cleanButton, dark, noHeader, noSwipeBack, webPageHeader } from './stackOptions'
import { TabNavigator } from './TabNavigator'

/**
 * The routes above the tabs. A route without options has a header with the way back alone. A hotel
 * opens above another hotel: only the same one is returned to.
 */
export const mainStackRoutes = {
  TabNavigator: { screen: TabNavigator, options: noHeader },
  SearchListView: screen(loadResults, { ...noHeader, ...noSwipeBack }),
  HotelSearchGlobal: screen(loadHotelSearch, cleanButton),
  SearchSuggestionsGlobal: screen(loadSuggestions, cleanButton),
  DestinationSuggestionsGlobal: planned(cleanButton),
  GuestsSelector: screen(loadGuestsSelector, noHeader),
  MealTypeSelector: screen(loadMealTypeSelector, noHeader),
  TravellersSelector: planned(noHeader),
  DateRangePicker: screen(loadDateRangePicker, cleanButton),
  DatePicker: planned(),
  TransportDatePicker: planned(),
  SearchFilters: screen(loadResultFilters, { ...noHeader, ...noSwipeBack }),
  HotelDetails: { ...planned(noHeader), getId },
  DeepLink: { ...planned(), getId },
  RoomDetails: screen(() => import('#/rooms/own/RoomDetailsScreen')),
  RoomDetailsZantor: screen(() => import('#/rooms/supplier/RoomDetailsZantorScreen'), noHeader),
  PropertyPolicy: screen(() => import('#/rooms/policy/PropertyPolicyScreen'), noHeader),
  BonusesDetails: planned(),
  CheckoutOverview: screen(() => import('#/checkout/overview/CheckoutOverviewScreen'), noHeader),
  CheckoutDetails: screen(() => import('#/checkout/details/CheckoutDetailsScreen'), noHeader),
  CheckoutDetailsPayment: screen(() => import('#/payment/CheckoutDetailsPaymentScreen'), noHeader),
  BookingDetails: planned(noHeader),
  BookingCancellation: planned(noHeader),
  BookingCancellationConfirmation: planned(),
  FlightCancellation: planned(noHeader),
  InvoiceRequest: planned(noHeader),
  ContactOptions: planned(noHeader),
  Contact: planned(noHeader),
  ContactConfirmation: planned(),
  CallbackRequest: planned(noHeader),
  Reviews: planned(noHeader),
  ReviewsFilters: planned(noHeader),
  HostedPayment: screen(() => import('#/payment/hosted/HostedPaymentScreen'), webPageHeader),
  VerifyAvailability: screen(() => import('#/payment/availability/VerifyAvailabilityScreen')),
  StaticContentGlobal: screen(
    () => import('#/support/staticContent/StaticContentScreen'),
    noHeader,
  ),
  AurelisBookingConfirmation: planned({ ...noHeader, ...noSwipeBack, ...dark }),
  AurelisInquiryConfirmation: planned({ ...noHeader, ...noSwipeBack, ...dark }),
  AurelisFlightInquiry: planned(noHeader),
  AurelisFlightInquiryForm: planned(noHeader),
  AurelisFlightInquiryConfirmation: planned({ ...noHeader, ...noSwipeBack, ...dark }),
  AurelisFlightDestination: planned(dark),
  AurelisFlightDatePicker: planned(dark),
  AurelisOptionPicker: planned(dark),
  CashbackAuth: planned(),
  CashbackConnected: planned({ ...noHeader, ...noSwipeBack }),
  LoginOrRegister: planned(noHeader),
  Login: planned(noHeader),
  LoginCashback: planned(noHeader),
  LoginAurelis: planned(noHeader),
  LoginConfirmation: planned({ ...noHeader, ...noSwipeBack }),
  Register: planned(noHeader),
  RegisterCashback: planned(noHeader),
  RegistrationConfirmationScreen: planned({ ...noHeader, ...noSwipeBack }),
  RegisterThankYou: planned(noHeader),
  ResetPassword: planned(noHeader),
  ResetPasswordConfirmation: planned({ ...noHeader, ...noSwipeBack }),
  AboutCashbackGlobal: planned(noHeader),
  TransportWebView: planned(webPageHeader),
  TransportVoucherWebView: planned(),
  ImagesSwiper: screen(() => import('#/display/pictures/ImagesSwiperScreen'), noHeader),
} satisfies Record<'TabNavigator' | MainRouteName, object>

function getId({ params }: { params?: { id?: string; propertyId?: string } }) {
  return params?.id ?? params?.propertyId
}

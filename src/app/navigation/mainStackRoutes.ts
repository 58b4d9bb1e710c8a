import { type MainRouteName } from '#/navigation/routes'
import {
  loadAirportPicker,
  loadFlightInquiry,
  loadFlightInquiryConfirmation,
  loadFlightInquiryForm,
  loadInquiryConfirmation,
  loadOptionPicker,
} from './clubScreens'
import { loadHostedPayment, loadPayment } from './paymentScreens'
import { loadBookingDetails } from './bookingScreens'
import { screen } from './screen'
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
import {
  loadAboutCashback,
  loadContact,
  loadContactConfirmation,
  loadContactOptions,
} from './supportScreens'
import { TabNavigator } from './TabNavigator'
import {
  loadTransportDatePicker,
  loadTransportPlaces,
  loadTransportWebView,
  loadTravellersSelector,
} from './transportScreens'

/** A link can open a hotel above a checkout, and each stay has steps of its own. */
const ofOneStay = { getId: ({ params }: { params?: object }) => JSON.stringify(params) }

/** The routes above the tabs. A route without options has a header with the way back alone. */
export const mainStackRoutes = {
  TabNavigator: { screen: TabNavigator, options: noHeader },
  SearchListView: screen(loadResults, { ...noHeader, ...noSwipeBack }),
  HotelSearchGlobal: screen(loadHotelSearch, cleanButton),
  SearchSuggestionsGlobal: screen(loadSuggestions, cleanButton),
  DestinationSuggestionsGlobal: screen(loadTransportPlaces, cleanButton),
  GuestsSelector: screen(loadGuestsSelector, noHeader),
  MealTypeSelector: screen(loadMealTypeSelector, noHeader),
  TravellersSelector: screen(loadTravellersSelector, noHeader),
  DateRangePicker: screen(loadDateRangePicker, cleanButton),
  DatePicker: screen(() => import('#/transport/dates/DatePickerScreen')),
  TransportDatePicker: screen(loadTransportDatePicker),
  SearchFilters: screen(loadResultFilters, { ...noHeader, ...noSwipeBack }),
  HotelDetails: screen(() => import('#/details/HotelDetailsScreen'), noHeader),
  DeepLink: {
    ...screen(() => import('#/details/links/DeepLinkScreen')),
    getId: ({ params }: { params?: { id?: string } }) => params?.id,
  },
  RoomDetails: screen(() => import('#/rooms/own/RoomDetailsScreen')),
  RoomDetailsZantor: screen(() => import('#/rooms/supplier/RoomDetailsZantorScreen'), noHeader),
  PropertyPolicy: screen(() => import('#/rooms/policy/PropertyPolicyScreen'), noHeader),
  BonusesDetails: screen(() => import('#/details/bonuses/BonusesDetailsScreen')),
  CheckoutOverview: {
    ...screen(() => import('#/checkout/overview/CheckoutOverviewScreen'), noHeader),
    ...ofOneStay,
  },
  CheckoutDetails: {
    ...screen(() => import('#/checkout/details/CheckoutDetailsScreen'), noHeader),
    ...ofOneStay,
  },
  CheckoutDetailsPayment: { ...screen(loadPayment, noHeader), ...ofOneStay },
  BookingDetails: screen(loadBookingDetails, noHeader),
  BookingCancellation: screen(
    () => import('#/booking_details/cancellation/BookingCancellationScreen'),
    noHeader,
  ),
  BookingCancellationConfirmation: screen(
    () => import('#/booking_details/cancellation/BookingCancellationConfirmationScreen'),
  ),
  FlightCancellation: screen(
    () => import('#/booking_details/cancellation/FlightCancellationScreen'),
    noHeader,
  ),
  InvoiceRequest: screen(() => import('#/booking_details/invoice/InvoiceRequestScreen'), noHeader),
  ContactOptions: screen(loadContactOptions, noHeader),
  Contact: screen(loadContact, noHeader),
  ContactConfirmation: screen(loadContactConfirmation),
  CallbackRequest: screen(() => import('#/support/callback/CallbackRequestScreen'), noHeader),
  Reviews: screen(() => import('#/details/reviews/ReviewsScreen'), noHeader),
  ReviewsFilters: screen(() => import('#/details/reviews/ReviewsFiltersScreen'), noHeader),
  HostedPayment: screen(loadHostedPayment, webPageHeader),
  VerifyAvailability: {
    ...screen(() => import('#/payment/availability/VerifyAvailabilityScreen')),
    ...ofOneStay,
  },
  StaticContentGlobal: screen(
    () => import('#/support/staticContent/StaticContentScreen'),
    noHeader,
  ),
  AurelisBookingConfirmation: screen(
    () => import('#/club/confirmation/AurelisBookingConfirmationScreen'),
    { ...noHeader, ...noSwipeBack, ...dark },
  ),
  AurelisInquiryConfirmation: screen(loadInquiryConfirmation, {
    ...noHeader,
    ...noSwipeBack,
    ...dark,
  }),
  AurelisFlightInquiry: screen(loadFlightInquiry, noHeader),
  AurelisFlightInquiryForm: screen(loadFlightInquiryForm, noHeader),
  AurelisFlightInquiryConfirmation: screen(loadFlightInquiryConfirmation, {
    ...noHeader,
    ...noSwipeBack,
    ...dark,
  }),
  AurelisFlightDestination: screen(loadAirportPicker, dark),
  AurelisFlightDatePicker: screen(loadTransportDatePicker, dark),
  AurelisOptionPicker: screen(loadOptionPicker, dark),
  CashbackAuth: screen(() => import('#/account/signOn/CashbackAuthScreen')),
  CashbackConnected: screen(() => import('#/account/signOn/CashbackConnectedScreen'), {
    ...noHeader,
    ...noSwipeBack,
  }),
  LoginOrRegister: screen(() => import('#/account/login/LoginOrRegisterScreen'), noHeader),
  Login: screen(() => import('#/account/login/LoginScreen'), noHeader),
  LoginCashback: screen(() => import('#/account/signOn/LoginCashbackScreen'), noHeader),
  LoginAurelis: screen(() => import('#/account/signOn/LoginAurelisScreen'), noHeader),
  LoginConfirmation: screen(() => import('#/account/login/LoginConfirmationScreen'), {
    ...noHeader,
    ...noSwipeBack,
  }),
  Register: screen(() => import('#/account/registration/RegisterScreen'), noHeader),
  RegisterCashback: screen(() => import('#/account/registration/RegisterCashbackScreen'), noHeader),
  RegistrationConfirmationScreen: screen(
    () => import('#/account/registration/RegisterConfirmationScreen'),
    { ...noHeader, ...noSwipeBack },
  ),
  RegisterThankYou: screen(() => import('#/account/profile/RegisterThankYouScreen'), noHeader),
  ResetPassword: screen(() => import('#/account/passwordReset/ResetPasswordScreen'), noHeader),
  ResetPasswordConfirmation: screen(
    () => import('#/account/passwordReset/ResetPasswordConfirmationScreen'),
    { ...noHeader, ...noSwipeBack },
  ),
  AboutCashbackGlobal: screen(loadAboutCashback, noHeader),
  TransportWebView: screen(loadTransportWebView, webPageHeader),
  TransportVoucherWebView: screen(() => import('#/transport/engine/TransportVoucherWebViewScreen')),
  ImagesSwiper: screen(() => import('#/display/pictures/ImagesSwiperScreen'), noHeader),
} satisfies Record<'TabNavigator' | MainRouteName, object>

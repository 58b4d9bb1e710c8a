import { type MainRouteName } from '#/navigation/routes'
import { screen } from './screen'
import { cleanButton, dark, noHeader, noSwipeBack, webPageHeader } from './stackOptions'
import { TabNavigator } from './TabNavigator'

/** The routes above the tabs. A route without options has a header with the way back alone. */
export const mainStackRoutes = {
  TabNavigator: { screen: TabNavigator, options: noHeader },
  SearchListView: screen(() => require('#/results/SearchListViewScreen'), {
    ...noHeader,
    ...noSwipeBack,
  }),
  HotelSearchGlobal: screen(() => require('#/search/HotelSearchScreen'), cleanButton),
  SearchSuggestionsGlobal: screen(
    () => require('#/search/suggestions/SearchSuggestionsScreen'),
    cleanButton,
  ),
  DestinationSuggestionsGlobal: screen(
    () => require('#/transport/places/DestinationSuggestionsScreen'),
    cleanButton,
  ),
  GuestsSelector: screen(() => require('#/search/guests/GuestsSelectorScreen'), noHeader),
  MealTypeSelector: screen(() => require('#/search/MealTypeSelectorScreen'), noHeader),
  TravellersSelector: screen(
    () => require('#/transport/travellers/TravellersSelectorScreen'),
    noHeader,
  ),
  DateRangePicker: screen(() => require('#/search/dates/DateRangePickerScreen'), cleanButton),
  DatePicker: screen(() => require('#/transport/dates/DatePickerScreen')),
  TransportDatePicker: screen(() => require('#/transport/dates/TransportDatePickerScreen')),
  SearchFilters: screen(() => require('#/results/filters/SearchFiltersScreen'), {
    ...noHeader,
    ...noSwipeBack,
  }),
  HotelDetails: screen(() => require('#/details/HotelDetailsScreen'), noHeader),
  DeepLink: screen(() => require('#/details/links/DeepLinkScreen')),
  RoomDetails: screen(() => require('#/rooms/own/RoomDetailsScreen')),
  RoomDetailsZantor: screen(() => require('#/rooms/supplier/RoomDetailsZantorScreen'), noHeader),
  PropertyPolicy: screen(() => require('#/rooms/policy/PropertyPolicyScreen'), noHeader),
  BonusesDetails: screen(() => require('#/details/bonuses/BonusesDetailsScreen')),
  CheckoutOverview: screen(() => require('#/checkout/overview/CheckoutOverviewScreen'), noHeader),
  CheckoutDetails: screen(() => require('#/checkout/details/CheckoutDetailsScreen'), noHeader),
  CheckoutDetailsPayment: screen(() => require('#/payment/CheckoutDetailsPaymentScreen'), noHeader),
  BookingDetails: screen(() => require('#/booking_details/BookingDetailsScreen'), noHeader),
  BookingCancellation: screen(
    () => require('#/booking_details/cancellation/BookingCancellationScreen'),
    noHeader,
  ),
  BookingCancellationConfirmation: screen(() =>
    require('#/booking_details/cancellation/BookingCancellationConfirmationScreen'),
  ),
  FlightCancellation: screen(
    () => require('#/booking_details/cancellation/FlightCancellationScreen'),
    noHeader,
  ),
  InvoiceRequest: screen(() => require('#/booking_details/invoice/InvoiceRequestScreen'), noHeader),
  ContactOptions: screen(() => require('#/support/contact/ContactOptionsScreen'), noHeader),
  Contact: screen(() => require('#/support/contact/ContactScreen'), noHeader),
  ContactConfirmation: screen(() => require('#/support/contact/ContactConfirmationScreen')),
  CallbackRequest: screen(() => require('#/support/callback/CallbackRequestScreen'), noHeader),
  Reviews: screen(() => require('#/details/reviews/ReviewsScreen'), noHeader),
  ReviewsFilters: screen(() => require('#/details/reviews/ReviewsFiltersScreen'), noHeader),
  HostedPayment: screen(() => require('#/payment/hosted/HostedPaymentScreen'), webPageHeader),
  VerifyAvailability: screen(() => require('#/payment/availability/VerifyAvailabilityScreen')),
  StaticContentGlobal: screen(
    () => require('#/support/staticContent/StaticContentScreen'),
    noHeader,
  ),
  AurelisBookingConfirmation: screen(
    () => require('#/club/confirmation/AurelisBookingConfirmationScreen'),
    { ...noHeader, ...noSwipeBack, ...dark },
  ),
  AurelisInquiryConfirmation: screen(
    () => require('#/club/confirmation/AurelisInquiryConfirmationScreen'),
    { ...noHeader, ...noSwipeBack, ...dark },
  ),
  AurelisFlightInquiry: screen(() => require('#/club/flight/AurelisFlightInquiryScreen'), noHeader),
  AurelisFlightInquiryForm: screen(
    () => require('#/club/flight/inquiry/AurelisFlightInquiryFormScreen'),
    noHeader,
  ),
  AurelisFlightInquiryConfirmation: screen(
    () => require('#/club/confirmation/AurelisFlightInquiryConfirmationScreen'),
    { ...noHeader, ...noSwipeBack, ...dark },
  ),
  AurelisFlightDestination: screen(
    () => require('#/club/flight/pickers/AurelisFlightDestinationScreen'),
    dark,
  ),
  AurelisFlightDatePicker: screen(
    () => require('#/transport/dates/TransportDatePickerScreen'),
    dark,
  ),
  AurelisOptionPicker: screen(
    () => require('#/club/flight/pickers/AurelisOptionPickerScreen'),
    dark,
  ),
  CashbackAuth: screen(() => require('#/account/signOn/CashbackAuthScreen')),
  CashbackConnected: screen(() => require('#/account/signOn/CashbackConnectedScreen'), {
    ...noHeader,
    ...noSwipeBack,
  }),
  LoginOrRegister: screen(() => require('#/account/login/LoginOrRegisterScreen'), noHeader),
  Login: screen(() => require('#/account/login/LoginScreen'), noHeader),
  LoginCashback: screen(() => require('#/account/signOn/LoginCashbackScreen'), noHeader),
  LoginAurelis: screen(() => require('#/account/signOn/LoginAurelisScreen'), noHeader),
  LoginConfirmation: screen(() => require('#/account/login/LoginConfirmationScreen'), {
    ...noHeader,
    ...noSwipeBack,
  }),
  Register: screen(() => require('#/account/registration/RegisterScreen'), noHeader),
  RegisterCashback: screen(
    () => require('#/account/registration/RegisterCashbackScreen'),
    noHeader,
  ),
  RegistrationConfirmationScreen: screen(
    () => require('#/account/registration/RegisterConfirmationScreen'),
    { ...noHeader, ...noSwipeBack },
  ),
  RegisterThankYou: screen(() => require('#/account/profile/RegisterThankYouScreen'), noHeader),
  ResetPassword: screen(() => require('#/account/passwordReset/ResetPasswordScreen'), noHeader),
  ResetPasswordConfirmation: screen(
    () => require('#/account/passwordReset/ResetPasswordConfirmationScreen'),
    { ...noHeader, ...noSwipeBack },
  ),
  AboutCashbackGlobal: screen(() => require('#/support/cashback/AboutCashbackScreen'), noHeader),
  TransportWebView: screen(
    () => require('#/transport/engine/TransportWebViewScreen'),
    webPageHeader,
  ),
  TransportVoucherWebView: screen(() =>
    require('#/transport/engine/TransportVoucherWebViewScreen'),
  ),
  ImagesSwiper: screen(() => require('#/display/pictures/ImagesSwiperScreen'), noHeader),
} satisfies Record<'TabNavigator' | MainRouteName, object>

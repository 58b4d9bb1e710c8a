import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  scrollDown: { id: 'AurelisDetailPage.scrollDown', defaultMessage: 'See details' },
  scrollDownJet: { id: 'AurelisDetailPage.scrollDownJet', defaultMessage: 'See details' },
  scrollDownVilla: { id: 'AurelisDetailPage.scrollDownVilla', defaultMessage: 'See details' },
  scrollDownYacht: { id: 'AurelisDetailPage.scrollDownYacht', defaultMessage: 'See details' },
  noAurelisText: {
    id: 'AurelisDetailPageSidebarForm.aurelisBarrier',
    defaultMessage: 'Please login to use Aurelis service offers.',
  },
  logIn: { id: 'app.AurelisComponentWrapper.logIn', defaultMessage: 'Log in' },
  flightInquiryTitle: {
    id: 'app.HotelDetailsScreen.flightInquiryTitle',
    defaultMessage: 'Instant quote for your private jet',
  },
  flightInquiryText: {
    id: 'app.HotelDetailsScreen.flightInquiryText',
    defaultMessage:
      'If you wish to receive a quote for Private Jets for lease, please follow the button and fill in the form.',
  },
  flightInquiryButton: {
    id: 'app.HotelDetailsScreen.flightInquiryButton',
    defaultMessage: 'Start Inquiry',
  },
  vipRatePerNight: { id: 'app.aurelisRole.vipRatePerNight', defaultMessage: 'VIP rate / night' },
  executiveRatePerNight: {
    id: 'app.aurelisRole.executiveRatePerNight',
    defaultMessage: 'Executive rate / night',
  },
  risingStarRatePerNight: {
    id: 'app.aurelisRole.risingStarRatePerNight',
    defaultMessage: 'Rising star rate / night',
  },
  checkAvailability: {
    id: 'AurelisDetailPageDatePicker.datePickerTitle',
    defaultMessage: 'Check availability',
  },
  nearbyVillaTitle: {
    id: 'DetailPage.nearbyVillaTitle',
    defaultMessage: 'Arriving earlier? Staying longer?',
  },
  nearbyVillaSubtitle: {
    id: 'DetailPage.nearbyVillaSubtitle',
    defaultMessage: 'Directly book additional rooms via Voyaro that are close to this property',
  },
  title: { id: 'app.AurelisAccommodations.title', defaultMessage: 'Discover the World in Luxury' },
  guests: {
    id: 'app.AurelisAccommodations.guests',
    defaultMessage: '{count, plural, one {# guest} other {# guests}}',
  },
  rooms: {
    id: 'app.AurelisAccommodations.rooms',
    defaultMessage: '{count, plural, one {# room} other {# rooms}}',
  },
  cabins: {
    id: 'app.AurelisAccommodations.cabins',
    defaultMessage: '{count, plural, one {# cabin} other {# cabins}}',
  },
  passengers: {
    id: 'app.AurelisAccommodations.passengers',
    defaultMessage: '{count, plural, one {# passenger} other {# passengers}}',
  },
  villaNotAvailableTitle: {
    id: 'AurelisLandingPage.villaNotAvailableTitle',
    defaultMessage: 'Not Available',
  },
  villaNotAvailableText: {
    id: 'AurelisLandingPage.villaNotAvailableText',
    defaultMessage:
      'Sorry, currently it is not possible to book the villa. You will be informed by the Aurelis as soon as the villa is available again.',
  },
} satisfies Record<string, MessageDescriptor>

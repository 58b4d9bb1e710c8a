/*
 * Gathers into one plain object what is to be drawn under each picture name, and leaves the
 * drawing itself to whoever imports the object. The entries of the club and the hotel come first,
 * so a key further down with the same name replaces theirs without any warning. An entry written
 * here takes its drawing from exactly one of `phosphor`, `source` and `svg`. The `svg` drawings
 * are finished strings, built once while this module loads. They paint with currentColor, which
 * lets one drawing serve several entries: the hotel pin stands here twice and differs only in its
 * colour.
 */
import { clubIcons } from './club.mjs'
import { colours } from './colours.mjs'
import { hotelIcons } from './hotelIcons.mjs'
import { logo, logoWithName } from './logo.mjs'
import { hotelPin, placePin } from './pins.mjs'

/**
 * A name that `colours` lacks would come out as undefined without an error, and its entries would
 * then look like the ones that leave their colour to the app's tint. `greenQn` and `greenyBlue`
 * hold the same value, '#40B5A8', but are separate keys, so changing one in the palette recolours
 * only the entries that use that name. Colours outside the palette, such as '#24B478', stand as
 * literals in their entries and do not follow a change there.
 */
const { darkGold, darkGreen, gold, greenQn, greenyBlue, grey, red, white } = colours

/**
 * The small pictures, by their name in assets/images. `size` is the width on the screen in points.
 *
 * `phosphor` names an icon of the Phosphor set. Its weight follows from the size, so that all lines
 * are about equally thick; what is too small for lines is `solid`. `source` names a drawing of our
 * own in assets/sources.
 *
 * Icons that the app tints have no colour here; they are drawn in the colour of text.
 */
export const icons = {
  ...clubIcons,
  ...hotelIcons,
  close: { phosphor: 'x', size: 20, colour: white },
  checkmark: { phosphor: 'check', size: 16 },
  info: { phosphor: 'info', size: 12 },
  toast_success: { phosphor: 'check-circle', size: 32, colour: white },
  toast_error: { phosphor: 'warning-circle', size: 32, colour: red },

  'bottomNavigation/search': { phosphor: 'magnifying-glass', size: 24 },
  'bottomNavigation/bookings': { phosphor: 'suitcase-rolling', size: 24 },
  'bottomNavigation/account': { phosphor: 'user', size: 24 },
  'bottomNavigation/more': { phosphor: 'dots-three-outline', size: 24 },

  // The banner of the home page
  'home/logo': { svg: logoWithName(), size: 150, colour: white },
  'home/hotel': { phosphor: 'bed', size: 22, colour: white },
  'home/transport': { phosphor: 'airplane-tilt', size: 22, colour: white },

  // The search form and its pickers
  location_pin: { phosphor: 'map-pin', size: 20 },
  calendar: { phosphor: 'calendar-blank', size: 20 },
  avatar: { phosphor: 'user', size: 20 },
  'qz-icon-add': { phosphor: 'plus-circle', size: 20, colour: greenyBlue },
  'qz-icon-delete': { phosphor: 'trash', size: 20, colour: greenyBlue },

  // Suggested destinations
  qz_icon_search_hotel: { phosphor: 'bed', size: 18 },
  qz_icon_search_location: { phosphor: 'map-pin', size: 18 },
  qz_icon_search_landmark: { phosphor: 'bank', size: 18 },
  qz_icon_search_airport: { phosphor: 'airplane-tilt', size: 18 },
  qz_icon_search_train: { phosphor: 'train', size: 18 },
  qz_icon_searchmagnifier: { phosphor: 'magnifying-glass', size: 18 },
  'powered-by-google': { source: 'powered-by-google', size: 134 },

  // On maps
  'map/pin_active': { svg: hotelPin, size: 32, colour: darkGreen },
  'map/pin_inactive': { svg: hotelPin, size: 32, colour: greenyBlue },
  'map/qz-icon-pinmap': { svg: placePin, size: 32, colour: red },

  // Beside prices and names
  // Five in a row, of which the app shows as many as it needs
  star: { source: 'stars', size: 63, colour: gold },
  'qz-icon-crown-aurelis': { phosphor: 'crown-simple', solid: true, size: 20, colour: darkGold },
  'qz-icon-tessarin': { phosphor: 'ticket', solid: true, size: 20, colour: darkGreen },
  'qz-icon-nivolets': { source: 'nivolet', size: 20, colour: greenQn },
  kelmora_logo: { source: 'kelmora_logo', size: 140, colour: greenQn },

  // Rooms and offers
  person_full: { phosphor: 'user', solid: true, size: 16 },
  bed: { phosphor: 'bed', size: 20 },
  'information-green': { phosphor: 'info', size: 16, colour: '#24B478' },
  'information-gold': { phosphor: 'info', size: 16, colour: darkGold },
  'no-rooms': { phosphor: 'door', size: 64, colour: grey },

  // The ways to pay
  payment_mastercard: { source: 'payment_mastercard', size: 36 },
  payment_visa: { source: 'payment_visa', size: 36 },
  payment_amex: { source: 'payment_amex', size: 36 },
  paypal: { phosphor: 'paypal-logo', solid: true, size: 24, colour: '#003087' },
  // Bookings
  'qz-icon-arrow': { phosphor: 'caret-down', size: 16 },
  'qz-icon-refresh': { phosphor: 'arrow-clockwise', size: 20, colour: greenyBlue },
  'qz-icon-warning-big': { phosphor: 'warning-circle', size: 32, colour: darkGold },
  'qz-icon-hotel-white-big': { phosphor: 'bed', solid: true, size: 40, colour: white },
  'qz-icon-transport-white-big': {
    phosphor: 'airplane-tilt',
    solid: true,
    size: 40,
    colour: white,
  },
  'transport/qz-icon-flight-badge': { phosphor: 'airplane-tilt', size: 24, colour: greenyBlue },
  'transport/qz-icon-train-badge': { phosphor: 'train', size: 24, colour: greenyBlue },
  'transport/qz-icon-ferry-badge': { phosphor: 'boat', size: 24, colour: greenyBlue },
  'transport/qz-icon-bus-badge': { phosphor: 'bus', size: 24, colour: greenyBlue },
  'transport/qz-icon-departure-flight': { phosphor: 'airplane-takeoff', size: 20 },
  'transport/qz-icon-arrival-flight': { phosphor: 'airplane-landing', size: 20 },
  'transport/qz-icon-departure-transport': { phosphor: 'arrow-circle-right', size: 20 },
  'transport/qz-icon-arrival-transport': { phosphor: 'map-pin', size: 20 },
  'transport/qz-icon-bullet': { phosphor: 'circle', solid: true, size: 8, colour: grey },

  // The checkout
  warning: { phosphor: 'warning', size: 24, colour: red },
  reception: { phosphor: 'call-bell', size: 16 },
  earlycheckin: { phosphor: 'sun-horizon', size: 16 },
  arrivaltime: { phosphor: 'clock', size: 16 },

  // Logging in
  rebatica_logo: { source: 'rebatica_logo', size: 36, colour: white },
  mail_sent: { phosphor: 'envelope-simple-open', size: 64, colour: greenyBlue },
  logo_faded: { svg: logo(), size: 220, colour: greenyBlue },
  'aurelis/aurelis-sm': { phosphor: 'crown-simple', solid: true, size: 20, colour: darkGold },

  // Support and the company's pages
  'qz-icon-facebook': { phosphor: 'facebook-logo', size: 28 },
  'qz-icon-instagram': { phosphor: 'instagram-logo', size: 28 },
  'qz-icon-linkedin': { phosphor: 'linkedin-logo', size: 28 },
  'contact/callback': { phosphor: 'phone-call', size: 32, colour: greenyBlue },
  'contact/email': { phosphor: 'envelope-simple', size: 32, colour: greenyBlue },
  'online-support': { phosphor: 'headset', size: 120, colour: greenyBlue },
  qz_icon_cashback_1: { phosphor: 'buildings', size: 56, colour: greenyBlue },
  qz_icon_cashback_2: { phosphor: 'hand-coins', size: 56, colour: greenyBlue },
  qz_icon_cashback_3: { phosphor: 'medal', size: 56, colour: greenyBlue },
  qz_icon_cashback_4: { phosphor: 'gift', size: 56, colour: greenyBlue },
  qz_icon_cashback_5: { phosphor: 'wallet', size: 56, colour: greenyBlue },
  'careers/np-flexibility': { phosphor: 'clock', size: 70, colour: greenyBlue },
  'careers/np-snack': { phosphor: 'orange', size: 70, colour: greenyBlue },
  'careers/np-fitness': { phosphor: 'barbell', size: 70, colour: greenyBlue },
  'careers/np-student': { phosphor: 'student', size: 70, colour: greenyBlue },

  // In place of missing pictures
  qz_icon_placeholder: { svg: logo(), size: 100 },
  'transport/qz-icon-thankyou-flight': { phosphor: 'airplane-tilt', size: 64, colour: grey },
  'transport/qz-icon-thankyou-bus': { phosphor: 'bus', size: 64, colour: grey },
  'transport/qz-icon-thankyou-ferry': { phosphor: 'boat', size: 64, colour: grey },
  'transport/qz-icon-thankyou-train': { phosphor: 'train', size: 64, colour: grey },
  'transport/qz-icon-thankyou-combined-4': {
    phosphor: ['airplane-tilt', 'train', 'bus', 'boat'],
    size: 64,
    colour: grey,
  },
}

import { afterSaleAnswers } from './resolvers/afterSale'
import { accountAnswers } from './resolvers/account'
import { appAnswers } from './resolvers/app'
import { availabilityAnswers } from './resolvers/checkout/availability'
import { bookingEngineAnswers } from './resolvers/bookingEngine'
import { checkoutAnswers } from './resolvers/checkout/checkouts'
import { conditionAnswers } from './resolvers/checkout/conditions'
import { paymentAnswers } from './resolvers/checkout/payments'
import { dealAnswers } from './resolvers/deals'
import { clubFlightAnswers } from './resolvers/clubFlights'
import { homeAnswers } from './resolvers/home'
import { hotelDetailsAnswers } from './resolvers/hotelDetails'
import { staticPageAnswers } from './resolvers/staticPages'
import { pricedRoomsAnswers } from './resolvers/rooms/pricedRooms'
import { roomAvailabilityAnswers } from './resolvers/rooms/roomAvailability'
import { searchResultAnswers } from './resolvers/search/searchResults'
import { suggestionAnswers } from './resolvers/suggestions'
import { supportAnswers } from './resolvers/support'
import { userAnswers } from './resolvers/user'
import { joinAnswers } from './joinAnswers'

/** The fields of all features, for queries and for mutations. */
export const answers = joinAnswers([
  afterSaleAnswers,
  accountAnswers,
  appAnswers,
  availabilityAnswers,
  bookingEngineAnswers,
  checkoutAnswers,
  clubFlightAnswers,
  conditionAnswers,
  dealAnswers,
  homeAnswers,
  hotelDetailsAnswers,
  paymentAnswers,
  pricedRoomsAnswers,
  roomAvailabilityAnswers,
  staticPageAnswers,
  searchResultAnswers,
  suggestionAnswers,
  supportAnswers,
  userAnswers,
])

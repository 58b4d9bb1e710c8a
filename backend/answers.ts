import { appAnswers } from './resolvers/app'
import { conditionAnswers } from './resolvers/checkout/conditions'
import { homeAnswers } from './resolvers/home'
import { hotelDetailsAnswers } from './resolvers/hotelDetails'
import { roomAvailabilityAnswers } from './resolvers/roomAvailability'
import { staticPageAnswers } from './resolvers/staticPages'
import { suggestionAnswers } from './resolvers/suggestions'
import { userAnswers } from './resolvers/user'
import { joinAnswers } from './joinAnswers'

/** The fields of all features, for queries and for mutations. */
export const answers = joinAnswers([
  appAnswers,
  conditionAnswers,
  homeAnswers,
  hotelDetailsAnswers,
  roomAvailabilityAnswers,
  staticPageAnswers,
  suggestionAnswers,
  userAnswers,
])

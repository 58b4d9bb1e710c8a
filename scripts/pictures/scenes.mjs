import { canvas } from './scenes/brush.mjs'
import { coinsOnTheTide } from './scenes/coinsOnTheTide.mjs'
import { goldenRiver } from './scenes/goldenRiver.mjs'
import { hotelByTheSea } from './scenes/hotelByTheSea.mjs'
import { starsOverTheLake } from './scenes/starsOverTheLake.mjs'

/**
 * The full-screen pictures, by their name in assets/images: one voyage from evening to morning.
 *
 * A phone shows the middle of the width, a tablet on its side the middle of the height; white text
 * stands on the lower part. So what matters lies between 340 and 1200 across and between 480 and
 * 1150 down, and below that it is dark.
 */
export const scenes = {
  'background/onboarding/slide_1': canvas(hotelByTheSea()),
  'background/onboarding/slide_2': canvas(coinsOnTheTide()),
  'background/onboarding/slide_3': canvas(starsOverTheLake()),
  'background/onboarding/slide_4': canvas(goldenRiver()),
}

/** A list that has not moved for this long, in milliseconds, is at rest. */
const restTime = 250

let hasMoved = false

/** To be called whenever the list of bookings scrolls. */
export function noteListMotion() {
  hasMoved = true
}

/** Work that nobody waits for would make a moving list stutter. */
export async function untilListRests() {
  while (hasMoved) {
    hasMoved = false
    await new Promise((resolve) => setTimeout(resolve, restTime))
  }
}

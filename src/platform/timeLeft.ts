/** What is left of a pause that has begun then, in milliseconds. The phone's clock can be set back meanwhile. */
export const timeLeft = (pause: number, start: number) =>
  Math.min(pause, Math.max(0, start + pause - Date.now()))

/** What is left of a pause, in milliseconds. The device's clock can be set back since its start. */
export const timeLeft = (pause: number, start: number) =>
  Math.min(pause, Math.max(0, start + pause - Date.now()))

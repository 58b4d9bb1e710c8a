/** In milliseconds. */
const pause = 300

/**
 * A busy device can refuse for a moment, so it is asked a second time. What is written must still be right
 * by then.
 */
export const patiently = <Answer>(ask: () => Promise<Answer>): Promise<Answer> =>
  ask().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, pause))
    return ask()
  })

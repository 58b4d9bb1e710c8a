/** In milliseconds. */
const pause = 300

/** A device that is busy can refuse to read for a moment. What it holds would then seem lost. */
export const readPatiently = <Value>(read: () => Promise<Value>): Promise<Value> =>
  read().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, pause))
    return read()
  })

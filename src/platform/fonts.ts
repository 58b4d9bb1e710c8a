/**
 * On phones the build has packed the fonts into the app (the plugin expo-font in app.config.ts), and
 * the system reads one when a text first needs it.
 */
export function loadFonts() {}

/** Never fails: without its font a text shows in the system's. */
export async function loadCyrillicFonts() {}

/**
 * On phones the build has packed the fonts into the app (the plugin expo-font in app.config.ts), and
 * the system reads one when a text first needs it.
 */
export function loadFonts() {}

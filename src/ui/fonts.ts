/** On phones the build has packed the fonts into the app (the plugin expo-font in app.config.ts). */
export function loadFonts() {}

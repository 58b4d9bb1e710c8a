/** In a browser the page's own colour stands in for a splash screen, and gives way by itself. */
export function hideSplash() {}

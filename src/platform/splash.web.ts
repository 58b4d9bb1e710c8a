/** The page shows its own splash until the app takes over. */
export function hideSplash() {
  document.getElementById('splash')?.remove()
}

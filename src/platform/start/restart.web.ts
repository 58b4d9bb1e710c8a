/** At the root: the page's own address may be a link, which would open once more. */
export function restartApp() {
  location.replace('/')
}

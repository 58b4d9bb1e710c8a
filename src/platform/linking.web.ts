import { config } from '#/config'

let isOpened = false

/**
 * A browser opens a link by loading the page anew. The page's own address stands for the same one at
 * the public host, wherever the app is served from.
 */
export function listenToLinks(open: (link: string) => void) {
  if (!isOpened) open(`https://${config.LINK_HOST}${location.pathname}${location.search}`)
  isOpened = true
  return () => {}
}

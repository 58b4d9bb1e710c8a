import { type ReactNode } from 'react'

/** What the web view of the phones and the frame of the browser have in common. */
export interface WebViewProps {
  /** The first page. Anything but a web address (http or https) shows nothing. */
  address: string
  /** What screen readers call it. */
  title: string
  /**
   * Told of every address that is about to load, at times more than once. With "stop" it does not
   * load, and the page before it stays.
   */
  onNavigate?: (address: string) => 'stop' | void
  /** A page has loaded. One that failed is not told of. */
  onLoadEnd?: (address: string) => void
  /** A page has failed to load. Only on phones: to a browser its own error page is a page. */
  onLoadFailure?: () => void
  /**
   * Told of the page that has sent a form, and without one when the next page has come. An answer
   * that brings no page is not told of.
   */
  onSending?: (page?: string) => void
  /** Keeps no cookies and no stored data when it closes. Android does so when the next one opens. */
  isPrivate?: boolean
  /** Whether a link can lead to another app, such as a bank's. Only on phones. */
  opensApps?: boolean
  /** Runs after each page has loaded. Only on phones: a browser lets no script into a frame. */
  script?: string
  /** Covers the first page until it has loaded. */
  loading?: ReactNode
  /** Stands in place of a page that failed to load. Only on phones: a browser has its own. */
  failure: ReactNode
  showsScrollIndicator?: boolean
}

export function isWebAddress(address: string) {
  return /^https?:\/\//i.test(address)
}

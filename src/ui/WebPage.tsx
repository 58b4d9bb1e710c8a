import { useState } from 'react'
import { WebView } from '#/platform/webView/WebView'
import { type WebViewProps } from '#/platform/webView/webViewProps'
import { LoadingIndicator } from './LoadingIndicator'
import { ErrorMessage } from './notices/ErrorMessage'

/** Another maker's page. One that fails to load can be tried again, and begins at its first address. */
export function WebPage(props: Omit<WebViewProps, 'loading' | 'failure'>) {
  const [visit, setVisit] = useState(0)
  return (
    <WebView
      {...props}
      key={visit}
      loading={<LoadingIndicator />}
      failure={<ErrorMessage onTryAgain={() => setVisit(visit + 1)} />}
    />
  )
}

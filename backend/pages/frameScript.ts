/** With this header a form is sent by the script, and a redirect is answered in it, not carried out. */
export const redirectHeader = 'x-redirect'

/**
 * Runs in every page, and does nothing outside a browser's frame. There it does for the app what a
 * phone's web view does: it tells the page's address, asks before it goes on within this site, and says
 * when it sends a form (the app's side is src/platform/webView/WebView.web.tsx). Each page replaces the one
 * before, because a frame shares its history with the app, whose back button would otherwise walk
 * through these pages.
 */
export const frameScript = `
if (parent !== window) {
  const tell = (kind, address) => parent.postMessage({ kind, address }, '*')
  const setBusy = (isBusy) => (document.body.ariaBusy = isBusy ? 'true' : null)
  const goTo = (address) => {
    const target = new URL(address, location.href)
    if (target.origin === location.origin) tell('leaving', target.href)
    else location.replace(target)
  }
  tell('arrived', location.href)

  addEventListener('message', ({ source, data }) => {
    if (source === parent && data?.kind === 'stay') setBusy(false)
  })
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]:not([target])')
    if (!link) return
    event.preventDefault()
    goTo(link.href)
  })
  addEventListener('submit', async (event) => {
    event.preventDefault()
    if (document.body.ariaBusy) return
    const form = event.target
    const action = new URL(form.getAttribute('action') ?? '', location.href)
    const body = new URLSearchParams(new FormData(form, event.submitter))
    if (form.getAttribute('method')?.toLowerCase() !== 'post') {
      action.search = body
      return goTo(action)
    }
    setBusy(true)
    tell('sending', location.href)
    try {
      const answer = await fetch(action, { method: 'POST', body, headers: { '${redirectHeader}': 'tell' } })
      const next = answer.headers.get('${redirectHeader}')
      if (next) return goTo(next)
      const shown = new DOMParser().parseFromString(await answer.text(), 'text/html')
      document.body.replaceWith(shown.body)
      history.replaceState(null, '', action)
    } catch {
      setBusy(false)
    }
    tell('arrived', location.href)
  })
}
`

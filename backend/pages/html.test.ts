/*
 * Checks the escaping with a name that holds all five replaced signs, in a quoted attribute and in
 * nested markup.
 */
import { html } from './html'

test('values are escaped, markup within markup is not, and what is absent shows nothing', () => {
  const name = `"><script>'&`
  const escaped = '&#34;&#62;&#60;script&#62;&#39;&#38;'
  const parts = [html`<b>${name}</b>`, 0, false as const, undefined]
  expect(html`<p title="${name}">${parts}</p>`.markup).toBe(
    `<p title="${escaped}"><b>${escaped}</b>0</p>`,
  )
})

/** The authors of the pages mean a line break where they type one, except between two tags. */
export function normaliseHtml(html: string) {
  return html.replaceAll('>\n<', '><').replaceAll('\n', '<br>')
}

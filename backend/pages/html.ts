/** Text that is markup already, and is not escaped again. */
export class Html {
  constructor(readonly markup: string) {}
}

/** What is false or absent shows nothing. */
type Content = Html | string | number | false | undefined | Content[]

/** Markup with the values escaped, in text and in quoted attributes alike. */
export function html(parts: TemplateStringsArray, ...values: Content[]): Html {
  return new Html(parts.map((part, index) => part + markupOf(values[index])).join(''))
}

function markupOf(content: Content): string {
  if (content instanceof Html) return content.markup
  if (Array.isArray(content)) return content.map(markupOf).join('')
  if (content === undefined || content === false) return ''
  return String(content).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`)
}
